namespace Engine;

/// <summary>All sprites by name, with their sizes and pivots. Looking them up loads no texture.</summary>
public static class Sprites
{
    public const string IndexName = "sprites";
    private const string InterfacePage = "Interface";

    public static readonly string[] MainPages = ["Scene", InterfacePage];
    [SurvivesReset] private static readonly FolderCache<Catalogue> catalogue = new(() => new(Load()));

    /// <summary>Where the forge lists all sprites.</summary>
    public static string indexFile => Path.Combine(Resources.madeFolder, "Pictures", IndexName);

    /// <summary>The forge's index of each atlas.</summary>
    public static SheetData[] sheets => all.sheets;

    private static Catalogue all => catalogue.Of(Resources.madeFolder);

    /// <summary>The pages that nearly every frame draws from. The others are loaded when first drawn.</summary>
    public static IEnumerable<SheetData> mainSheets => sheets.Where(sheet => MainPages.Contains(sheet.page));

    /// <summary>Returns null when there is no such sprite.</summary>
    public static SpriteData? Find(string name) => all.spriteOf.GetValueOrDefault(name);

    /// <summary>Like <see cref="Find"/>, but a missing sprite is logged as an error. An empty name means no sprite.</summary>
    public static SpriteData? Get(string name)
    {
        var found = Find(name);
        if (found == null && name != "") Log.Error($"There is no picture {name}");
        return found;
    }

    /// <summary>Like <see cref="Get"/>, but a name that is on both main pages gives the interface's sprite.</summary>
    public static SpriteData? GetForInterface(string name) =>
        Array.Find(sheets, static sheet => sheet.page == InterfacePage)?.sprites.GetValueOrDefault(name) ?? Get(name);

    /// <summary>Like <see cref="FindLook"/>, but a missing look is logged as an error.</summary>
    public static LookData? GetLook(string name)
    {
        var found = FindLook(name);
        if (found == null) Log.Error($"There is no look {name}");
        return found;
    }

    public static LookData? FindLook(string name) => all.lookOf.GetValueOrDefault(name);

    private static SheetData[] Load()
    {
        if (!File.Exists(indexFile))
        {
            Log.Error($"There are no pictures in {Resources.madeFolder}: build the project once");
            return [];
        }
        var found = SheetFile.Read(indexFile);
        foreach (var sheet in found)
            foreach (var sprite in sheet.sprites.Values)
            {
                sprite.sheet = sheet;
                if (sprite.halo is { } halo) sprite.haloData = sheet.sprites[halo];
            }
        return [.. found];
    }

    /// <summary>The names of all pages together. Where the interface repeats a name, the scene's sprite is found.</summary>
    private sealed class Catalogue
    {
        public readonly SheetData[] sheets;
        public readonly Dictionary<string, SpriteData> spriteOf = [];
        public readonly Dictionary<string, LookData> lookOf = [];

        public Catalogue(SheetData[] sheets)
        {
            this.sheets = sheets;
            spriteOf.EnsureCapacity(sheets.Sum(sheet => sheet.sprites.Count));
            foreach (var sheet in sheets.OrderBy(sheet => sheet.page == InterfacePage))
            {
                foreach (var (name, sprite) in sheet.sprites) spriteOf.TryAdd(name, sprite);
                foreach (var (name, look) in sheet.looks) lookOf.TryAdd(name, look);
            }
        }
    }
}
