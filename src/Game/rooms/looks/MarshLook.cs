using static DecorTemplates;
using static PropTemplates;

/// <summary>The growths, lights and front doors of the sunken streets.</summary>
internal static class MarshLook
{
    private static readonly Lights
        Gas = new(3.9f, new(130, 255, 205), .85f, Lights.Breath),
        Parlour = new(4.4f, new(255, 184, 100), 1.1f, Below: Lights.OnWall),
        GlowWorms = new(3.8f, new(200, 255, 120), .8f),
        Hurricane = new(3.6f, new(255, 170, 90), .85f),
        Castle = new(3.6f, new(255, 226, 170), .75f);

    [Template("Props/Stump")] private static SceneObject Stump() => Stand("Stump", Tall, PostShadow);
    [Template("Props/Roots")] private static SceneObject Roots() => Heap("Roots", Tall);
    [Template("Props/SunkenDoor")] private static SceneObject SunkenDoor() => Heap("SunkenDoor", Low);
    [Template("Props/Wisp")] private static SceneObject Wisp() => Stand("Wisp", Low, SmallShadow).With(Gas);
    [Template("Objects/Duckboards")] private static SceneObject Duckboards() => Trail("Objects/Duckboards", FloorType.Wood);
    [Template("Objects/Bog")] private static SceneObject Bog() => Water("Objects/Bog");

    [Template("Decor/LitWindow")] private static SceneObject LitWindow() => OnWall("Decor/LitWindow").With(Parlour);
    [Template("Decor/LitDoor")] private static SceneObject LitDoor() => OnWall("Decor/LitDoor").With(Parlour);
    [Template("Decor/StormLamp")] private static SceneObject StormLamp() => OnWall("Decor/StormLamp").With(Parlour);
    [Template("Decor/ParlourSconce")] private static SceneObject ParlourSconce() => OnWall("Decor/ParlourSconce").With(Parlour);
    [Template("Decor/TramLamp")] private static SceneObject TramLamp() => OnWall("Decor/TramLamp").With(Parlour);
    [Template("Decor/Bulbs")] private static SceneObject Bulbs() => OnWall("Decor/Bulbs").With(Parlour);

    [Template("Decor/Wisp")] private static SceneObject StrayWisp() => OnFloor("Decor/Wisp").With(Gas);
    [Template("Decor/GlowWorms")] private static SceneObject Worms() => OnFloor("Decor/GlowWorms").With(GlowWorms);
    [Template("Decor/Saucer")] private static SceneObject Saucer() => Upright("Decor/Saucer").With(Lights.Candles);
    [Template("Decor/HandLamp")] private static SceneObject HandLamp() => Upright("Decor/HandLamp").With(Hurricane);
    [Template("Decor/SandStreet")] private static SceneObject SandStreet() => Upright("Decor/SandStreet").With(Castle);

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
