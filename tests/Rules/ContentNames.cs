/// <summary>What the content folder holds, for tests that run once for each. A new file is tested without being listed.</summary>
internal static class ContentNames
{
    /// <summary>All zones but the tools' own, whose names begin with an underscore.</summary>
    public static IEnumerable<string> Zones => NamesIn(ZoneConfig.zonesPatch).Where(name => !name.StartsWith('_'));

    public static IEnumerable<string> GodZones => Zones.Where(name => name.StartsWith("God_", StringComparison.Ordinal));

    /// <summary>The zones that lead to a final room: all but the hubs, the gods' arenas and Platform Six.</summary>
    public static IEnumerable<string> ZonesWithAnEnd
    {
        get
        {
            Marked.Include(typeof(Game).Assembly);
            return [.. Zones.Except([.. GodZones, "PlatformSix"]).Where(name => Resources.Load<ZoneConfig>(ZoneConfig.PathOf(name))?.isSaveZone != true)];
        }
    }

    /// <summary>The first hero whose story can lead to a zone.</summary>
    public static HeroType HeroOf(string zone)
    {
        Marked.Include(typeof(Game).Assembly);
        return ZonesManager.databaseManager!.zones.First(story => story.database.zonesResources.Concat(story.database.poolResources)
            .Append(story.database.prologResources).Any(entry => entry.name == zone)).hero;
    }

    /// <summary>The styles that a room can borrow.</summary>
    public static IEnumerable<string> Looks => NamesIn("Rooms").Where(name => !name.Contains('/'));

    private static IEnumerable<string> NamesIn(string folder) => Resources.Files(folder).Select(path => path[(folder.Length + 1)..]);
}
