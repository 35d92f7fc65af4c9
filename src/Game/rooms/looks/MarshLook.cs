/// <summary>The front doors of a sunken street.</summary>
internal static class MarshLook
{
    [Template("Doors/Jungle/Bottom")] private static SceneObject Bottom() => DoorOf<JungleBottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Jungle/Side")] private static SceneObject Side() => DoorOf<JungleLeftRightDoor>(DoorLayout.Side);

    [Template("Doors/Jungle/Top")]
    private static SceneObject Top()
    {
        var door = DoorOf<JungleTopDoor>(DoorLayout.Top);
        var stairs = door.Child("Stairs", steps => steps.localPosition = DoorLayout.Top.Foot);
        PropPicture.Show(stairs, "Doors/Jungle/Stairs", "LargeFloorObjs");
        stairs.SetActive(false);
        door.Get<JungleTopDoor>()!.stairs = stairs;
        return door;
    }

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Jungle", layout, "Doors/Wood");
}
