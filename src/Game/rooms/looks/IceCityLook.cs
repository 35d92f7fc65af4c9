using static DecorTemplates;
using static PropTemplates;

/// <summary>The furniture, lamps and doors of the city in the ice.</summary>
internal static class IceCityLook
{
    private const float PondMirror = .65f;                          // any more would count as water
    private static readonly Lights Globe = new(4.2f, new(140, 210, 255), 1), Sunken = new(3.8f, new(120, 220, 255), .8f);

    [Template("Props/IceBlocks")] private static SceneObject IceBlocks() => Heap("IceBlocks", Tall);
    [Template("Props/Sledge")] private static SceneObject Sledge() => Heap("Sledge", Low);
    [Template("Props/SundaesTall")] private static SceneObject Sundaes() => AnyOf("Sundaes", "Tubs", "Tubs", "Cones", "Glasses");
    [Template("Props/SundaesLow")] private static SceneObject Guests() => AnyOf("Sundaes", "Table", "Stools", "Barrow");
    [Template("Props/AnglingTall")] private static SceneObject Tackle() => AnyOf("Angling", "Windbreak", "Rods", "Catch");
    [Template("Props/AnglingLow")] private static SceneObject Anglers() => AnyOf("Angling", "Hole", "Stool", "Haul");
    [Template("Props/MewsTall")] private static SceneObject Harness() => AnyOf("Mews", "Bales", "Sledges", "Tack");
    [Template("Props/MewsLow")] private static SceneObject Post() => AnyOf("Mews", "Trough", "Mail", "Runner");
    [Template("Props/LidoTall")] private static SceneObject Cabins() => AnyOf("Lido", "Cabin", "GreenCabin", "Parasol");
    [Template("Props/LidoLow")] private static SceneObject Bathers() => AnyOf("Lido", "Chair", "Castle", "Bather");
    [Template("Props/HatsTall")] private static SceneObject Hats() => AnyOf("Hats", "Shelves", "Shelves", "Blocks", "Foxes");
    [Template("Props/HatsLow")] private static SceneObject Gloves() => AnyOf("Hats", "Galoshes", "Gloves", "Sticks");
    [Template("Props/BarberTall")] private static SceneObject Bottles() => AnyOf("Barber", "Tonics", "Towels", "Pole");
    [Template("Props/BarberLow")] private static SceneObject Chairs() => AnyOf("Barber", "Chair", "Chair", "Basin", "Sweepings");
    [Template("Props/SnowflakesTall")] private static SceneObject Patterns() => AnyOf("Snowflakes", "Garlands", "Paper", "Trays");
    [Template("Props/SnowflakesLow")] private static SceneObject Cutters() => AnyOf("Snowflakes", "Bench", "Heap", "Press");
    [Template("Props/ConcertTall")] private static SceneObject Strings() => AnyOf("Concert", "Harp", "Bass", "Chimes");
    [Template("Props/ConcertLow")] private static SceneObject Players() => AnyOf("Concert", "Drum", "Seat", "Notes");

    [Template("Props/ColdGlobe")] private static SceneObject ColdGlobe() => Stand("ColdGlobe", Low, SmallShadow).With(Globe);

    [Template("Props/IcePillar")]
    private static SceneObject IcePillar()
    {
        var pillar = Stand("IcePillar", Tall, PostShadow);
        pillar.Add<SpecularEnvironmentObject>();
        return pillar;
    }

    [Template("Decor/WallGlobe")] private static SceneObject WallGlobe() => OnWall("Decor/WallGlobe").With(Globe with { Below = Lights.OnWall });
    [Template("Decor/SunkenGlobe")] private static SceneObject SunkenGlobe() => Lie("Decor/SunkenGlobe").With(Sunken);
    [Template("Objects/SledgeTrack")] private static SceneObject SledgeTrack() => Trail("Objects/SledgeTrack", FloorType.Earth);
    [Template("Objects/Pond")] private static SceneObject Pond() => Lie("Objects/Pond", PondMirror);
    [Template("Objects/SundaesMosaic")] private static SceneObject Mosaic() => Lie("Objects/Sundaes/Mosaic 1");
    [Template("Objects/AnglingDeep")] private static SceneObject Deep() => Lie("Objects/Angling/Deep 1");
    [Template("Objects/MewsTracks")] private static SceneObject Tracks() => Lie("Objects/Mews/Tracks 1");
    [Template("Objects/LidoSea")] private static SceneObject Sea() => Lie("Objects/Lido/Sea 1");
    [Template("Objects/HatsLargest")] private static SceneObject LargestHat() => Lie("Objects/Hats/Largest 1");
    [Template("Objects/BarberCut")] private static SceneObject Cut() => Lie("Objects/Barber/Cut 1");
    [Template("Objects/SnowflakesUnfinished")] private static SceneObject Unfinished() => Lie("Objects/Snowflakes/Unfinished 1");
    [Template("Objects/ConcertStage")] private static SceneObject Bandstand() => Lie("Objects/Concert/Stage 1").Underfoot(FloorType.Wood);

    [Template("Doors/IceCity/Top")] private static SceneObject Top() => DoorOf<IceCityTopDoor>(DoorLayout.Top).Framed("Doors/IceCity/Gable");
    [Template("Doors/IceCity/Bottom")] private static SceneObject Bottom() => DoorOf<IceCityBottomDoor>(DoorLayout.Bottom);
    [Template("Doors/IceCity/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("IceCity", layout, "Doors/Stone");
}
