namespace Forge;

/// <summary>A side from which a biped is drawn, with the small turns that keep its face and its tool in sight. All are radians.</summary>
/// <param name="Face">Turns the head towards the viewer.</param>
/// <param name="ToolYaw">Turns the tool into the plane of the picture, where it has its full length.</param>
/// <param name="ToolPitch">Lowers a level tool that would point at the viewer.</param>
/// <param name="Spread">Holds the tool's arm away from the body.</param>
public sealed record Staging(string Name, float Yaw, float Face = 0, float ToolYaw = 0, float ToolPitch = 0, float Spread = 0)
{
    public static readonly Staging
        Foe = new("", .85f, Face: -.35f, ToolYaw: .65f),
        Side = new("Side", .95f, Face: -.2f, ToolYaw: .58f),
        Down = new("Down", Facing.Down, ToolYaw: .1f, ToolPitch: .7f, Spread: .25f),
        Up = new("Up", Facing.Up, ToolYaw: .12f, ToolPitch: -.9f, Spread: .42f);
}
