using static PropTemplates;

/// <summary>The stones, hedges, lamps and iron gates of a graveyard.</summary>
internal static class GraveyardLook
{
    private const string Pieces = "Props/Graveyard/";

    [Template("Props/Monument")] private static SceneObject Monument() => AnyOf("Obelisk", "HighCross", "Angel");
    [Template("Props/Hedge")] private static SceneObject Hedge() => Joined("Hedge", Tall);
    [Template("Props/GraveLamp")] private static SceneObject GraveLamp() => Template.Get(Pieces + "Lamp").Plan();
    [Template("Objects/Gravel")] private static SceneObject Gravel() => Ground("Gravel", FloorType.Stone);
    [Template("Objects/FreshEarth")] private static SceneObject FreshEarth() => Ground("Earth", FloorType.Earth);
    [Template("Decor/GateLamp")] private static SceneObject GateLamp() => DecorTemplates.OnWall("Decor/GateLamp").With(Lights.Sconce);

    [Template("Doors/Graveyard/Top")] private static SceneObject Top() => DoorOf<GraveyardNewTopDoor>(DoorLayout.Top);
    [Template("Doors/Graveyard/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Graveyard/Side")] private static SceneObject Side() => DoorOf<GraveyardLeftRightDoor>(DoorLayout.Side);
    [Template("Doors/Graveyard/Wall")] private static SceneObject Breach() => new GraveyardWall().Plan("Doors/Graveyard/Breach", each: new(24, 24));

    [Template("Props/Grave")]
    private static SceneObject Grave() => AnyOf("Cross", "Cross", "Leaning", "Wheel", "Round", "Pointed", "Fresh").Add<JoinedPiece>().Object;

    /// <summary>Stands as the first of these pieces does, and looks like any of them.</summary>
    private static SceneObject AnyOf(params string[] names) =>
        Template.Get(Pieces + names[0]).Plan().Add(new SpriteRandom { sprites = [.. names.Select(name => $"{Pieces}{name} 1")] }).Object;

    private static SceneObject Ground(string name, FloorType steps) => Template.Get("Objects/Graveyard/" + name).Plan().Underfoot(steps);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Graveyard", layout, "Doors/Iron");
}
