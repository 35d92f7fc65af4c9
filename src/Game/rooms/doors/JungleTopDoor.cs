/// <summary>A front door with steps before it. They show only in a room that is surrounded with floor, and not while the door is secret.</summary>
public sealed class JungleTopDoor : TopDoor
{
    public SceneObject? stairs;

    public override RoomCoord[] GetFullTileset() => Lanes(-1, 3, 5);

    public override void Close(DoorState closedState)
    {
        base.Close(closedState);
        ShowStairs(true);
    }

    public override void MakeSecret()
    {
        base.MakeSecret();
        ShowStairs(false);
    }

    public override void OpenDoor()
    {
        base.OpenDoor();
        ShowStairs(true);
    }

    private void ShowStairs(bool isShown)
    {
        if (props.room.config.surroundWithFloor) stairs?.SetActive(isShown);
    }
}
