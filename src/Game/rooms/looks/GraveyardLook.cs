/// <summary>The iron gates of a graveyard.</summary>
internal static class GraveyardLook
{
    [Template("Doors/Graveyard/Top")] private static SceneObject Top() => DoorOf<GraveyardNewTopDoor>(DoorLayout.Top);
    [Template("Doors/Graveyard/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Graveyard/Side")] private static SceneObject Side() => DoorOf<GraveyardLeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Graveyard", layout, "Doors/Iron");
}
