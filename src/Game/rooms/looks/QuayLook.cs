using static DecorTemplates;
using static PropTemplates;

/// <summary>The gear, lamps, boats and doors of the harbour.</summary>
internal static class QuayLook
{
    private const float BelowWallLamp = 1.15f, BelowDeckLamp = .05f;                   // units to where a lamp's image on the wet ground begins
    private const float OffThePier = 2.15f, Swing = .12f;                               // units

    private static readonly Lights
        Oil = new(4.2f, new(255, 176, 92), 1.15f, Lights.Breath / 2),
        Water = new(4, new(110, 235, 205), .85f, Below: Lights.OnWall);

    [Template("Props/Mooring")] private static SceneObject Mooring() => Stand("Mooring", Tall, PostShadow);
    [Template("Props/Casks")] private static SceneObject Casks() => Heap("Casks", Tall);
    [Template("Props/Nets")] private static SceneObject Nets() => Heap("Nets", Low);
    [Template("Props/Lantern")] private static SceneObject Lantern() => Stand("Lantern", Low, SmallShadow).With(Oil);
    [Template("Objects/Ropes")] private static SceneObject Ropes() => Trail("Objects/Ropes", FloorType.Carpet);
    [Template("Objects/Hatch")] private static SceneObject Hatch() => Lie("Objects/Hatch", mirror: 0).Underfoot(FloorType.Wood);
    [Template("Objects/Boats/Dory")] private static SceneObject Dory() => Boat("Dory", speed: .9f);
    [Template("Objects/Boats/Smack")] private static SceneObject Smack() => Boat("Smack", speed: .7f);

    [Template("Decor/ShipLantern")]
    private static SceneObject ShipLantern() => Glinting(OnWall("Decor/ShipLantern"), "gold", BelowWallLamp).With(Oil with { Below = Lights.OnWall });

    [Template("Decor/Porthole")] private static SceneObject Porthole() => Glinting(OnWall("Decor/Porthole"), "sea", BelowWallLamp).With(Water);
    [Template("Decor/DeckLantern")] private static SceneObject DeckLantern() => Glinting(Upright("Decor/DeckLantern"), "gold", BelowDeckLamp).With(Oil);

    [Template("Doors/Innsmouth/Top")] private static SceneObject Top() => DoorOf<InnsmouthTopDoor>(DoorLayout.Top);
    [Template("Doors/Innsmouth/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Innsmouth/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);
    [Template("Doors/Innsmouth/Wall")] private static SceneObject Alley() => new InnsmuthWall().Plan("Doors/Innsmouth/Alley", each: new(32, 26));

    private static SceneObject Glinting(SceneObject lamp, string colour, float below)
    {
        PropPicture.Show(lamp.Child("Glint", glint => glint.localPosition = new(0, -below)), "Decor/Glint/" + colour, "LargeFloorObjs");
        return lamp;
    }

    /// <summary>Its letter stands on a lower edge of the floor; the boat swings in the water below.</summary>
    /// <param name="speed">Radians a second.</param>
    private static SceneObject Boat(string name, float speed)
    {
        var berth = new SceneObject(name);
        berth.Add<RoomItem>();
        var boat = berth.Child("Boat", hull => hull.localPosition = new(0, -OffThePier)).With(Oil);
        PropPicture.Show(boat, "Objects/Boats/" + name, "LargeFloorObjs");
        boat.Add(new SimpleAnimation { width = Swing, speed = speed });
        return berth;
    }

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Innsmouth", layout, "Doors/Wood");
}
