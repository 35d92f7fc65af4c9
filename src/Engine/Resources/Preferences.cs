using System.Text.Json;

namespace Engine;

/// <summary>Integers and strings by key, stored between runs.</summary>
public static class Preferences
{
    private const string FileName = "Preferences.json";
    private static Dictionary<string, string>? entries;

    private static Dictionary<string, string> Entries => entries ??= Load();

    public static bool Has(string key) => Entries.ContainsKey(key);

    public static string GetText(string key, string otherwise = "") => Entries.GetValueOrDefault(key) ?? otherwise;

    public static int GetInt(string key, int otherwise = 0) =>
        Entries.TryGetValue(key, out var text) && int.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out int number) ? number : otherwise;

    public static void SetInt(string key, int number) => SetText(key, number.ToString(System.Globalization.CultureInfo.InvariantCulture));

    public static void SetText(string key, string text)
    {
        if (Entries.TryGetValue(key, out var old) && old == text) return;
        Entries[key] = text;
        Save();
    }

    public static void Remove(string key)
    {
        if (Entries.Remove(key)) Save();
    }

    private static void Save() => Storage.Write(FileName, JsonSerializer.Serialize(Entries, StrictJson.Options));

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
    private static void Reset() => entries = null;
}
