/// <summary>The doors of the harbour.</summary>
internal static class QuayLook
{
    [Template("Doors/Innsmouth/Top")] private static SceneObject Top() => DoorOf<InnsmouthTopDoor>(DoorLayout.Top);
    [Template("Doors/Innsmouth/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Innsmouth/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);
    [Template("Doors/Innsmouth/Wall")] private static SceneObject Alley() => new InnsmuthWall().Plan("Doors/Innsmouth/Alley", each: new(32, 26));

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Innsmouth", layout, "Doors/Wood");
}
