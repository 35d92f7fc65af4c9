using System.Text.Json;

namespace Engine;

/// <summary>All sprites by name, with their sizes and pivots. Looking them up loads no texture.</summary>
public static class Sprites
{
    private const string InterfacePage = "Interface";

    public static readonly string[] MainPages = ["Scene", InterfacePage];
    private static readonly JsonSerializerOptions MadeByForge = new() { IncludeFields = true };
    [SurvivesReset] private static readonly FolderCache<SheetData[]> sheets = new(Load);

    /// <summary>The forge's index of each atlas, the scene's first.</summary>
    public static SheetData[] Sheets => sheets.Of(Resources.MadeFolder);

    /// <summary>The pages that nearly every frame draws from. The others hold large pictures and are loaded when first drawn.</summary>
    public static IEnumerable<SheetData> MainSheets => Sheets.Where(sheet => MainPages.Contains(sheet.page));

    /// <summary>Returns null when there is no such sprite.</summary>
    public static SpriteData? Find(string name)
    {
        foreach (var sheet in Sheets) if (sheet.sprites.TryGetValue(name, out var found)) return found;
        return null;
    }

    /// <summary>Like <see cref="Find"/>, but a missing sprite is logged as an error. An empty name means no sprite.</summary>
    public static SpriteData? Get(string name)
    {
        var found = Find(name);
        if (found == null && name != "") Log.Error($"There is no picture {name}");
        return found;
    }

    /// <summary>Like <see cref="Get"/>, but a name that is on both main pages gives the interface's sprite.</summary>
    public static SpriteData? GetForInterface(string name) =>
        Array.Find(Sheets, static sheet => sheet.page == InterfacePage)?.sprites.GetValueOrDefault(name) ?? Get(name);

    /// <summary>Like <see cref="FindLook"/>, but a missing look is logged as an error.</summary>
    public static LookData? GetLook(string name)
    {
        var found = FindLook(name);
        if (found == null) Log.Error($"There is no look {name}");
        return found;
    }

    public static LookData? FindLook(string name)
    {
        foreach (var sheet in Sheets) if (sheet.looks.TryGetValue(name, out var found)) return found;
        return null;
    }

    private static SheetData[] Load()
    {
        var found = new List<SheetData>();
        string folder = Path.Combine(Resources.MadeFolder, "Pictures");
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [];
        foreach (var file in MainPages.Select(page => Path.Combine(folder, page + ".json")).Union(files.Order(StringComparer.Ordinal)))
        {
            if (!File.Exists(file)) continue;
            var sheet = Read(file);
            foreach (var sprite in sheet.sprites.Values)
            {
                sprite.Sheet = sheet;
                if (sprite.halo is { } halo) sprite.Halo = sheet.sprites[halo];
            }
            found.Add(sheet);
        }
        if (found.Count == 0) Log.Error($"There are no pictures in {Resources.MadeFolder}: build the project once");
        return [.. found];
    }

    private static SheetData Read(string file)
    {
        try { return JsonSerializer.Deserialize<SheetData>(File.ReadAllBytes(file), MadeByForge) ?? throw new ContentException(file, "is empty"); }
        catch (JsonException fault) { throw new ContentException(file, "is damaged", fault); }
    }
}
