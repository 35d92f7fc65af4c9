using static DecorTemplates;
using static PropTemplates;

/// <summary>The furniture, lamps and doors of the city in the ice.</summary>
internal static class IceCityLook
{
    private const float PondMirror = .65f;                          // any more would count as water
    private static readonly Lights Globe = new(4.2f, new(140, 210, 255), 1), Small = new(3.8f, new(120, 220, 255), .8f);

    [Template("Props/IceBlocks")] private static SceneObject IceBlocks() => Heap("IceBlocks", Tall);
    [Template("Props/Sledge")] private static SceneObject Sledge() => Heap("Sledge", Low);
    [Template("Props/ColdGlobe")] private static SceneObject ColdGlobe() => Stand("ColdGlobe", Low, SmallShadow).With(Globe);

    [Template("Props/IcePillar")]
    private static SceneObject IcePillar()
    {
        var pillar = Stand("IcePillar", Tall, PostShadow);
        pillar.Add<SpecularEnvironmentObject>();
        return pillar;
    }

    [Template("Decor/WallGlobe")] private static SceneObject WallGlobe() => OnWall("Decor/WallGlobe").With(Globe with { Below = Lights.OnWall });
    [Template("Decor/LowGlobe")] private static SceneObject LowGlobe() => Upright("Decor/LowGlobe").With(Small);
    [Template("Objects/SledgeTrack")] private static SceneObject SledgeTrack() => Trail("Objects/SledgeTrack", FloorType.Earth);
    [Template("Objects/Pond")] private static SceneObject Pond() => Lie("Objects/Pond", PondMirror);

    [Template("Doors/IceCity/Top")] private static SceneObject Top() => DoorOf<IceCityTopDoor>(DoorLayout.Top).Framed("Doors/IceCity/Gable");
    [Template("Doors/IceCity/Bottom")] private static SceneObject Bottom() => DoorOf<IceCityBottomDoor>(DoorLayout.Bottom);
    [Template("Doors/IceCity/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("IceCity", layout, "Doors/Stone");
}
