using static DecorTemplates;
using static PropTemplates;

/// <summary>The furniture, lamps and doors of vaults and catacombs.</summary>
internal static class CryptLook
{
    [Template("Props/Pillar")] private static SceneObject Pillar() => Stand("Pillar", Tall, PostShadow);
    [Template("Props/BoneShelf")] private static SceneObject BoneShelf() => Row("BoneShelf", Tall, top: .9f);
    [Template("Props/Tomb")] private static SceneObject Tomb() => Row("Tomb", Low, top: .42f);
    [Template("Props/Brazier")] private static SceneObject Brazier() => Stand("Brazier", Low, SmallShadow).With(Lights.Brazier).Crackling();

    [Template("Decor/Torch")] private static SceneObject Torch() => OnWall("Props/Torch").With(Lights.Torch);
    [Template("Objects/Mosaic")] private static SceneObject Mosaic() => Lie("Objects/Mosaic");

    [Template("Doors/Catacombs/Top")] private static SceneObject Top() => DoorOf<CatacombsTopDoor>(DoorLayout.Top);
    [Template("Doors/Catacombs/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Catacombs/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Catacombs", layout, "Doors/Wood");
}
