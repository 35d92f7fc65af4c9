using static DecorTemplates;
using static PropTemplates;

/// <summary>The rocks, growths, pools and doors of caves.</summary>
internal static class CaveLook
{
    private const float Water = .75f;                               // how much it mirrors

    [Template("Props/Stalagmite")] private static SceneObject Stalagmite() => Stand("Stalagmite", Tall, PostShadow);
    [Template("Props/Boulder")] private static SceneObject Boulder() => Heap("Boulder", Tall);
    [Template("Props/Rubble")] private static SceneObject Rubble() => Heap("Rubble", Low);
    [Template("Props/Glowcap")] private static SceneObject Glowcap() => Stand("Glowcap", Low, SmallShadow).With(Lights.Glowcap);

    [Template("Decor/Crystals")] private static SceneObject Crystals() => OnWall("Decor/Cave/Wall/Crystals").With(Lights.Crystals);
    [Template("Decor/Fungus")] private static SceneObject Fungus() => OnWall("Decor/Cave/Wall/Fungus").With(Lights.Fungus);
    [Template("Decor/Lichen")] private static SceneObject Lichen() => OnFloor("Decor/Lichen").With(Lights.Lichen);
    [Template("Objects/WetTrail")] private static SceneObject WetTrail() => Lie("Objects/WetTrail").Underfoot(FloorType.Water);
    [Template("Objects/Pool")] private static SceneObject Pool() => Lie("Objects/Pool", Water).Underfoot(FloorType.Water);

    [Template("Doors/Rlyeh/Top")] private static SceneObject Top() => DoorOf<RlyehTopDoor>(DoorLayout.Top);
    [Template("Doors/Rlyeh/Bottom")] private static SceneObject Bottom() => DoorOf<RlyehBottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Rlyeh/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Rlyeh", layout, "Doors/Stone");
}
