/// <summary>Shows hits and effects on a unit's sprite and around it.</summary>
public sealed class FXEventSystem : Component
{
    public void ShowGroundStain(Vector2 hitPoint, Room room) { }
}
