using static DecorTemplates;
using static PropTemplates;

/// <summary>The rocks, growths, pools and doors of caves.</summary>
internal static class CaveLook
{
    private const int Spires = 3;                                   // pictures to choose from

    [Template("Props/Boulder")] private static SceneObject Boulder() => Heap("Boulder", Tall);
    [Template("Props/Rubble")] private static SceneObject Rubble() => Heap("Rubble", Low);
    [Template("Props/Glowcap")] private static SceneObject Glowcap() => Stand("Glowcap", Low, SmallShadow).With(Lights.Glowcap);

    [Template("Decor/Crystals")] private static SceneObject Crystals() => OnWall("Decor/Cave/Wall/Crystals").With(Lights.Crystals);
    [Template("Decor/Fungus")] private static SceneObject Fungus() => OnWall("Decor/Cave/Wall/Fungus").With(Lights.Fungus);
    [Template("Decor/Lichen")] private static SceneObject Lichen() => OnFloor("Decor/Lichen").With(Lights.Lichen);
    [Template("Objects/WetTrail")] private static SceneObject WetTrail() => Lie("Objects/WetTrail").Underfoot(FloorType.Water);
    [Template("Objects/Pool")] private static SceneObject Pool() => Water("Objects/Pool");
    [Template("Objects/PoolRound")] private static SceneObject PoolRound() => Water("Objects/PoolRound");
    [Template("Objects/PoolTwins")] private static SceneObject PoolTwins() => Water("Objects/PoolTwins");
    [Template("Objects/PoolTailed")] private static SceneObject PoolTailed() => Water("Objects/PoolTailed");

    [Template("Doors/Rlyeh/Top")] private static SceneObject Top() => DoorOf<RlyehTopDoor>(DoorLayout.Top);
    [Template("Doors/Rlyeh/Bottom")] private static SceneObject Bottom() => DoorOf<RlyehBottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Rlyeh/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    [Template("Props/Stalagmite")]
    private static SceneObject Stalagmite()
    {
        var post = Stand("Stalagmite 1", Tall, PostShadow);
        post.name = "Stalagmite";
        post.Add<PropRandomSprite>(r => r.sprites = PropPicture.Frames("Props/Stalagmite", Spires));
        return post;
    }

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Rlyeh", layout, "Doors/Stone");
}
