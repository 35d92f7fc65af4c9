/// <summary>The zones of all heroes.</summary>
public sealed class ZoneDatabaseManager
{
    public required ZonesOfHero[] zones;

    /// <summary>A note for designers; the game doesn't read it.</summary>
    [Established] public bool zoneShow;

    /// <summary>A hero without zones gets those of the first one.</summary>
    public ZonesDatabase GetDatabaseOfHero(HeroType hero) => (Array.Find(zones, z => z.hero == hero) ?? zones[0]).database;

    public sealed class ZonesOfHero
    {
        public required HeroType hero;
        public required ZonesDatabase database;
    }
}

/// <summary>The zones through which one hero can come.</summary>
public sealed class ZonesDatabase
{
    /// <summary>Chapters of a story. The last one has no zone: reaching it ends the story.</summary>
    public int amountZonesInMission = 1;
    public required ZoneConfigResources prologResources, saveZoneResources;

    /// <summary>Chapter by chapter.</summary>
    public List<ZoneConfigResources> zonesResources = [];

    /// <summary>Reached by name only.</summary>
    public List<ZoneConfigResources> poolResources = [];

    public ZoneConfigResources? GetZoneOfName(string name)
    {
        foreach (var zone in (IEnumerable<ZoneConfigResources>)[.. zonesResources, .. poolResources, prologResources, saveZoneResources])
            if (zone.name == name) return zone;
        Log.Error("Not find " + name + " zone in pool database");
        return null;
    }

    public static bool IsLockZone(ZoneConfigResources zone) => GameAchievemntsController.data.GetIntValue(zone.name) != 1;

    public static void UnlockZone(ZoneConfigResources zone) => GameAchievemntsController.data.SetIntValue(zone.name, 1);
}
