using System.Text.Json;

namespace Engine;

/// <summary>Integers and strings by key, stored between runs.</summary>
public static class Preferences
{
    private const string FileName = "Preferences.json";
    private static Dictionary<string, string>? loaded;

    private static Dictionary<string, string> entries =>
        loaded == null || Storage.IsUnread(FileName) && Storage.CanRead(FileName) ? loaded = Load() : loaded;

    public static bool Has(string key) => entries.ContainsKey(key);

    public static string GetText(string key) => entries.GetValueOrDefault(key) ?? "";

    public static int GetInt(string key, int otherwise = 0) =>
        entries.TryGetValue(key, out var text) && int.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out int number) ? number : otherwise;

    public static void SetInt(string key, int number) => SetText(key, number.ToString(System.Globalization.CultureInfo.InvariantCulture));

    public static void SetText(string key, string text)
    {
        if (entries.TryGetValue(key, out var old) && old == text) return;
        entries[key] = text;
        Save();
    }

    private static void Save() => Storage.Write(FileName, JsonSerializer.Serialize(entries, StrictJson.Options));

    private static Dictionary<string, string> Load()
    {
        if (Storage.Read(FileName) is not { Length: > 0 } text) return [];
        try { return JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? []; }
        catch (JsonException fault)
        {
            Log.Exception(fault);
            Storage.SetAside(FileName);
            return [];
        }
    }

    [Reset]
    private static void Reset() => loaded = null;
}
