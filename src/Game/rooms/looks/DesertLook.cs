/// <summary>The slabs that close the chambers under the sand.</summary>
internal static class DesertLook
{
    [Template("Doors/Desert/Top")] private static SceneObject Top() => DoorOf<TopDoor>(DoorLayout.Top);
    [Template("Doors/Desert/Bottom")] private static SceneObject Bottom() => DoorOf<DesertBottomDoor>(DoorLayout.Bottom);

    [Template("Doors/Desert/Side")]
    private static SceneObject Side()
    {
        var door = DoorOf<DesertLeftRightDoor>(DoorLayout.Side);
        foreach (string drift in (string[])["ShadowLeft", "ShadowRight"]) PropPicture.Show(door.Find("Secret")!.Child(drift), "Doors/Desert/" + drift, "Floor");
        return door;
    }

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Desert", layout, "Doors/Stone");
}
