using static PropTemplates;

/// <summary>The stones, hedges, lamps and iron gates of a graveyard.</summary>
internal static class GraveyardLook
{
    private const float HedgeShadow = .38f;                         // units; a wider one would show beside its ragged edge

    [Template("Props/Monument")] private static SceneObject Monument() => AnyOf("Graveyard", "Obelisk", "HighCross", "Angel");
    [Template("Props/GraveLamp")] private static SceneObject GraveLamp() => Template.Get("Props/Graveyard/Lamp").Plan();
    [Template("Objects/Gravel")] private static SceneObject Gravel() => Ground("Gravel", FloorType.Stone);
    [Template("Objects/FreshEarth")] private static SceneObject FreshEarth() => Ground("Earth", FloorType.Earth);
    [Template("Decor/GateLamp")] private static SceneObject GateLamp() => DecorTemplates.OnWall("Decor/GateLamp").With(Lights.Sconce);

    [Template("Doors/Graveyard/Top")] private static SceneObject Top() => DoorOf<GraveyardNewTopDoor>(DoorLayout.Top);
    [Template("Doors/Graveyard/Bottom")] private static SceneObject Bottom() => DoorOf<BottomDoor>(DoorLayout.Bottom);
    [Template("Doors/Graveyard/Side")] private static SceneObject Side() => DoorOf<GraveyardLeftRightDoor>(DoorLayout.Side);
    [Template("Doors/Graveyard/Wall")] private static SceneObject Breach() => new GraveyardWall().Plan("Doors/Graveyard/Breach", each: new(24, 24));

    [Template("Props/Hedge")]
    private static SceneObject Hedge()
    {
        var hedge = Joined("Hedge", Tall);
        hedge.Get<GroundShadow>()!.radius = HedgeShadow;
        return hedge;
    }

    [Template("Props/Grave")]
    private static SceneObject Grave() => AnyOf("Graveyard", "Cross", "Cross", "Leaning", "Wheel", "Round", "Pointed", "Fresh").Add<JoinedPiece>().Object;

    private static SceneObject Ground(string name, FloorType steps) => Template.Get("Objects/Graveyard/" + name).Plan().Underfoot(steps);

    private static SceneObject DoorOf<T>(DoorLayout layout) where T : Door, new() => DoorTemplates.Build<T>("Graveyard", layout, "Doors/Iron");
}
