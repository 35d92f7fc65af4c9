/// <summary>The doors of the city in the ice.</summary>
internal static class IceCityLook
{
    [Template("Doors/IceCity/Top")] private static SceneObject Top() => DoorOf<IceCityTopDoor>(DoorLayout.Top).Framed("Doors/IceCity/Gable");
    [Template("Doors/IceCity/Bottom")] private static SceneObject Bottom() => DoorOf<IceCityBottomDoor>(DoorLayout.Bottom);
    [Template("Doors/IceCity/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("IceCity", layout, "Doors/Stone");
}
