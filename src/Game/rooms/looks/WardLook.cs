using static DecorTemplates;
using static PropTemplates;

/// <summary>The furniture, lamps and swing doors of a hospital.</summary>
internal static class WardLook
{
    private static readonly Lights
        Gas = new(3.75f, new(190, 255, 220), .95f, Lights.Breath / 2),
        Electric = new(4.2f, new(255, 232, 180), .8f, Below: Lights.OnWall);

    [Template("Props/Pipes")] private static SceneObject Pipes() => Stand("Pipes", Tall, PostShadow);
    [Template("Props/Cabinet")] private static SceneObject Cabinet() => Heap("Cabinet", Tall);
    [Template("Props/Bed")] private static SceneObject Bed() => Heap("Bed", Low, "Props/Hamper", "Props/Ward/Trolley 1", "Props/Ward/Wheelchair 1");
    [Template("Props/GasLamp")] private static SceneObject GasLamp() => Stand("GasLamp", Low, SmallShadow).With(Gas);

    [Template("Decor/Bulb")] private static SceneObject Bulb() => Blinking(OnWall, "Decor/Bulb", Electric);
    [Template("Decor/DeskLamp")] private static SceneObject DeskLamp() => Blinking(Upright, "Decor/DeskLamp", Electric with { Below = 0 });
    [Template("Objects/Gully")] private static SceneObject Gully() => Lie("Objects/Gully").Underfoot(FloorType.Metal);
    [Template("Objects/Runner")] private static SceneObject Runner() => Trail("Objects/Runner", FloorType.Carpet);

    [Template("Doors/Ward/Top")] private static SceneObject Top() => DoorOf<TopDoor>(DoorLayout.Top);
    [Template("Doors/Ward/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Ward/Side")] private static SceneObject Side() => DoorOf<LeftRightDoor>(DoorLayout.Side);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Ward", layout, "Doors/Wood");

    private static SceneObject Blinking(Func<string, SceneObject> show, string picture, Lights light)
    {
        var bulb = show(picture + "_Lit").With(light);
        bulb.Add(new RandomTimeTrigger { triggerTime = new(2, 9) });
        bulb.Add(new BlinkingBulb { litSprite = picture + "_Lit", darkSprite = picture });
        return bulb;
    }
}
