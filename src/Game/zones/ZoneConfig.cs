using Localization;

/// <summary>What a zone consists of. The name of its file is the zone's name everywhere.</summary>
public sealed class ZoneConfig : INamedAsset
{
    public const string zonesPatch = "Zones";
    [TextId] private const int UsualName = 2;

    public string name { get; set; } = "";

    // Name, text and photograph are those of its entry in the catalogue
    public LocalText localizationZoneName => Entry?.idLocName ?? new(UsualName);
    [Established] public LocalText descriptionZone => Entry?.idLocDescription ?? default;
    [Established] public string ico => Entry?.ico ?? "";

    /// <summary>A hub; its songs come in no order.</summary>
    public bool isSaveZone;

    // Both ends are inclusive, and rounded down
    public required MinMaxHelperF pathRoomsRange, extraRoomsRange, secretRoomsRange;

    /// <summary>Quiet rooms wanted.</summary>
    public int zeroLayerRooms;

    /// <summary>Names of pieces of music.</summary>
    public string[] songs = [];

    /// <summary>Weather or water, heard in all its rooms.</summary>
    public SoundClip? ambience;

    /// <summary>Template of the way out; it stands in the final room.</summary>
    public string exit = "";

    public required RoomConfig[] rooms;

    /// <summary>One of them is drawn for the zone.</summary>
    public List<ZoneMonstersList> zonePossibleMonsters = [];

    // Notes for designers; the game doesn't read them
    [Established] public List<RoomMonstersList> roomMonsterConfigs = [];
    [Established] public bool updatePercentChests;

    // What all chests hold together
    public MinMaxHelperI moneyAmount, intelligenceAmount;
    public ZoneChestProps zoneChestProps = new();

    /// <summary>Sellers offer what is on sale in this chapter; if it is left out, what is on sale to the end.</summary>
    public int shopChapter = int.MaxValue;

    private ZoneConfigResources? Entry => Resources.Named<ZoneConfigResources>(name);

    public static string PathOf(string zoneName) => $"{zonesPatch}/{zoneName}";

    /// <summary>For designers: brings the shares of the chest kinds back to 100.</summary>
    [Established] public void UpdatePercentChests() => zoneChestProps.OnValidate();

    public int RandPathRoomsCount => DrawCount(pathRoomsRange);
    public int RandExtraRoomsCount => DrawCount(extraRoomsRange);
    public int RandSecretRoomsCount => DrawCount(secretRoomsRange);

    /// <summary>The rooms that obligatory doors add to the list.</summary>
    public IEnumerable<RoomConfig> NamedRooms => rooms.SelectMany(r => r.doorAreas).Select(a => a.obligRoom).OfType<RoomConfig>().Distinct();

    /// <summary>The next song of the order that all zones with as many songs share; null without songs.</summary>
    public string? RandSong
    {
        get
        {
            if (songs.Length == 0) return null;
            if (isSaveZone) return songs[RandomHelper.Index(songs.Length)];
            var order = ScheduledMusic.Load();
            if (order == null || order.SongCount != songs.Length) order = ScheduleMusic(lastOldSongIdx: -1);
            else if (order.NoMoreSongs) order = ScheduleMusic(order.LastSong);
            int song = order.GetCurSongIdx();
            order.Save();
            return songs[song];
        }
    }

    private static int DrawCount(MinMaxHelperF range) => new MinMaxHelperI((int)range.min, (int)range.max).Draw();

    /// <summary>A new order that doesn't begin with the song that the old one ended with.</summary>
    private ScheduledMusic ScheduleMusic(int lastOldSongIdx) => new(songs.Length, lastOldSongIdx);
}

/// <summary>A range of whole numbers.</summary>
public record struct MinMaxHelperI(int min, int max)
{
    /// <summary>Both ends are inclusive. It draws even when they are equal, so that a changed range changes nothing else in a zone.</summary>
    public readonly int Draw() => GameRandom.Current.Int(min, max + 1);
}
