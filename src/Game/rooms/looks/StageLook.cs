using static DecorTemplates;
using static PropTemplates;

/// <summary>The furniture, lamps and curtained doors of the theatre.</summary>
internal static class StageLook
{
    public static readonly Lights NarrowSpot = new(3, new(255, 226, 180), .9f);

    private static readonly Lights
        Lime = new(3.9f, new(255, 222, 170), 1.1f),
        Bulbs = new(4.2f, new(255, 196, 130), 1, Below: Lights.OnWall),
        Safety = new(3.8f, new(120, 255, 190), .7f, Below: Lights.OnWall);

    [Template("Props/Rigging")] private static SceneObject Rigging() => Stand("Rigging", Tall, PostShadow);
    [Template("Props/Flats")] private static SceneObject Flats() => Heap("Flats", Tall);
    [Template("Props/Seats")] private static SceneObject Seats() => Heap("Seats", Low);
    [Template("Props/Footlight")] private static SceneObject Footlight() => Stand("Footlight", Low, SmallShadow).With(Lime with { Flicker = Lights.Breath });

    [Template("Decor/SafetyLamp")] private static SceneObject SafetyLamp() => OnWall("Decor/SafetyLamp").With(Safety);
    [Template("Decor/Batten")] private static SceneObject Batten() => OnWall("Decor/Batten").With(Bulbs);
    [Template("Decor/SmallSpot")] private static SceneObject SmallSpot() => Lie("Decor/SmallSpot").With(Lime);
    [Template("Decor/BeamSpot")] private static SceneObject BeamSpot() => Lie("Decor/BeamSpot").With(Lime);
    [Template("Decor/PinSpot")] private static SceneObject PinSpot() => Lie("Decor/PinSpot").With(Lime);
    [Template("Objects/Spot")] private static SceneObject Spot() => OnFloor("Objects/Spot").With(Lime);
    [Template("Objects/Aisle")] private static SceneObject Aisle() => Trail("Objects/Aisle", FloorType.Carpet);

    /// <summary>It is not painted into the floor, so that it can go out.</summary>
    [Template("Objects/Auditorium/Spot")] private static SceneObject UshersSpot() => Show("Objects/Spot", "FloorStains").With(Lime);

    [Template("Doors/Stage/Top")] private static SceneObject Top() => DoorOf<TopDoor>(DoorLayout.Top);
    [Template("Doors/Stage/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Stage/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    /// <summary>It needs a straight upper wall of ten tiles.</summary>
    [Template("Doors/Nyarlathotep/Top")]
    private static SceneObject Great() => DoorOf<NyarlathotepTopDoor>(DoorLayout.Top).Framed("Doors/Stage/Pylon");

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Stage", layout, "Doors/Curtain");
}
