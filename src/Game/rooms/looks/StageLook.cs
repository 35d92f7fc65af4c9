/// <summary>The curtained doors of the theatre.</summary>
internal static class StageLook
{
    [Template("Doors/Stage/Top")] private static SceneObject Top() => DoorOf<TopDoor>(DoorLayout.Top);
    [Template("Doors/Stage/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Stage/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    /// <summary>It needs a straight upper wall of ten tiles.</summary>
    [Template("Doors/Nyarlathotep/Top")]
    private static SceneObject Great() => DoorOf<NyarlathotepTopDoor>(DoorLayout.Top).Framed("Doors/Stage/Pylon");

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Stage", layout, "Doors/Curtain");
}
