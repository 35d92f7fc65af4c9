/// <summary>The zones of the hero whose story is played.</summary>
public static class ZonesManager
{
    public const string databasePatch = "ZonesDatabase/ZoneDatabaseManager";
    private static ZoneDatabaseManager? manager;
    private static ZonesDatabase? inUse;

    public static ZoneDatabaseManager? databaseManager => manager ??= Load();

    public static ZonesDatabase? database => inUse ??= databaseManager?.GetDatabaseOfHero(HeroType.Detective);

    public static ZoneConfigResources? getSaveZone => database?.saveZoneResources;

    public static void InitZoneDatabase(HeroType hero) => inUse = databaseManager?.GetDatabaseOfHero(hero);

    public static ZoneConfigResources? GetZoneOfName(string name) => database?.GetZoneOfName(name);

    /// <summary>-1 is the prologue; null for a chapter that has no zone.</summary>
    public static ZoneConfigResources? GetZoneOfChapter(int chapter)
    {
        if (chapter == ZonesList.Prologue) return database?.prologResources;
        if (chapter >= 0 && chapter < database?.zonesResources.Count) return database.zonesResources[chapter];
        Log.Error($"Chapter {chapter} has no zone");
        return null;
    }

    public static ZoneConfigResources? GetPrologZone(HeroType hero) => database?.prologResources;

    /// <summary>Names of the chapter zones that every story of this hero passes.</summary>
    public static string[] GetBaseZonesOfHero(HeroType hero) =>
        databaseManager?.GetDatabaseOfHero(hero) is { } zones ? [.. zones.zonesResources.Take(zones.amountZonesInMission - 1).Select(z => z.name)] : [];

    /// <summary>A prologue or a chapter: neither the hub nor an arena.</summary>
    public static bool IsCommonZone(string zoneName) =>
        database is { } zones && (zones.prologResources.name == zoneName || zones.zonesResources.Exists(z => z.name == zoneName));

    private static ZoneDatabaseManager? Load()
    {
        var loaded = Resources.Load<ZoneDatabaseManager>(databasePatch);
        if (loaded == null) Log.Error("Not find ZoneDatabase asset");
        return loaded;
    }

    [Reset]
    private static void Reset()
    {
        manager = null;
        inUse = null;
    }
}
