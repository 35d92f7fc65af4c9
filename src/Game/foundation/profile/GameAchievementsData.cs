using System.Globalization;

namespace GameAchievements;

/// <summary>Flags that belong to no story, as texts by key. Of equal keys the first one counts.</summary>
public sealed class GameAchievementsData
{
    public List<GameAchievementsItem> items = [];

    /// <summary>0 for a missing key or a text that is no number.</summary>
    public int GetIntValue(string key) => Find(key)?.GetIntValue ?? 0;

    public string GetStringValue(string key) => Find(key)?.GetStringValue ?? "";

    public void SetIntValue(string key, int value) => SetStringValue(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetStringValue(string key, string value)
    {
        if (Find(key) is { } item) item.Value = value;
        else items.Add(new() { Key = key, Value = value });
    }

    public GameAchievementsData Clone() => new() { items = items.ConvertAll(item => new GameAchievementsItem { Key = item.Key, Value = item.Value }) };

    private GameAchievementsItem? Find(string key) => items.Find(item => item.Key == key);
}

public sealed class GameAchievementsItem
{
    public string Key = "", Value = "";

    public int GetIntValue => int.TryParse(Value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;

    public string GetStringValue => Value;
}
