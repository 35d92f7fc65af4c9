using System.Text.Json;

namespace Localization;

/// <summary>
/// Numbers the texts that stand in the files of things. All files are looked through once, in the order of their paths, so that a text has the same
/// id in every run, whatever is loaded first. Equal texts share an id.
/// </summary>
internal static class LocalTextTable
{
    private const int FirstId = 100000;
    private const string Mark = "\"en\"";
    [SurvivesReset] private static readonly FolderCache<Dictionary<Translations, int>> scanned = new(Scan);
    private static Dictionary<Translations, int>? ids;

    private static Dictionary<Translations, int> Ids => ids ??= new(scanned.Of(Resources.contentFolder));

    public static IEnumerable<(int Id, Translations Text)> All => Ids.Select(entry => (entry.Value, entry.Key));

    public static int IdOf(Translations text)
    {
        if (Ids.TryGetValue(text, out int id)) return id;
        id = Add(Ids, text);
        LocalizationManager.AddText(id, text);
        return id;
    }

    private static Dictionary<Translations, int> Scan()
    {
        var found = new Dictionary<Translations, int>();
        foreach (var path in Resources.Files(""))
        {
            if (path.StartsWith(LocalizationDatabaseBase.Folder, StringComparison.Ordinal) || Resources.Text(path + ".json") is not { } text) continue;
            if (!text.Contains(Mark, StringComparison.Ordinal)) continue;
            try
            {
                using var document = JsonDocument.Parse(text, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
                Collect(document.RootElement, found);
            }
            catch (JsonException) { /* whoever loads the file reports it with its place */ }
        }
        return found;
    }

    private static void Collect(JsonElement element, Dictionary<Translations, int> found)
    {
        if (element.ValueKind == JsonValueKind.Array)
            foreach (var entry in element.EnumerateArray()) Collect(entry, found);
        if (element.ValueKind != JsonValueKind.Object) return;
        if (element.TryGetProperty("en", out var english) && english.ValueKind == JsonValueKind.String)
        {
            if (element.EnumerateObject().All(p => p.Value.ValueKind == JsonValueKind.String))
                Add(found, element.Deserialize<Translations>(StrictJson.Options)!);
            return;
        }
        foreach (var field in element.EnumerateObject()) Collect(field.Value, found);
    }

    private static int Add(Dictionary<Translations, int> to, Translations text)
    {
        if (!to.TryGetValue(text, out int id)) to[text] = id = FirstId + to.Count;
        return id;
    }

    [Reset]
    private static void Reset() => ids = null;
}
