using static DecorTemplates;
using static PropTemplates;

/// <summary>The furniture, lamps, rugs and doors of a mansion.</summary>
internal static class HouseLook
{
    [Template("Props/Column")] private static SceneObject Column() => Stand("Column", Tall, PostShadow);
    [Template("Props/Bookshelf")] private static SceneObject Bookshelf() => Row("Bookshelf", Tall, top: .9f);
    [Template("Props/Table")] private static SceneObject Table() => Row("Table", Low, top: .4f);

    [Template("Props/SaleroomPost")] private static SceneObject Lot() => AnyOf("Saleroom", "Dog", "Teeth", "Covered");

    [Template("Props/Candelabra")]
    private static SceneObject LitCandelabra()
    {
        var stand = Stand("Candelabra_Off", Low, SmallShadow);
        var glow = stand.Child("Glow").With(Lights.Candelabra);
        PropPicture.Show(glow, "Props/Candelabra", "Player");
        glow.SetActive(false);
        stand.Add(new Candelabra { isActive = true, mainSprite = stand.Get<SpriteView>()!, animator = glow.Get<Animator>()!, glow = glow });
        return stand;
    }

    [Template("Decor/Sconce")] private static SceneObject Sconce() => OnWall("Props/Sconce").With(Lights.Sconce);
    [Template("Decor/Hearth")] private static SceneObject Hearth() => OnWall("Decor/Hearth").With(Lights.Hearth).Crackling();
    [Template("Decor/Window")] private static SceneObject Window() => OnWall("Decor/Window").With(Lights.Window);

    [Template("Objects/Carpet")] private static SceneObject Carpet() => Lie("Objects/Carpet", mirror: 0).Underfoot(FloorType.Carpet);
    [Template("Objects/CarpetGreen")] private static SceneObject CarpetGreen() => Lie("Objects/CarpetGreen", mirror: 0).Underfoot(FloorType.Carpet);
    [Template("Objects/Rug")] private static SceneObject Rug() => Trail("Objects/Rug", FloorType.Carpet);

    [Template("Doors/House/Top")] private static SceneObject Top() => DoorOf<TopDoor>(DoorLayout.Top);
    [Template("Doors/House/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/House/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("House", layout, "Doors/Wood");
}
