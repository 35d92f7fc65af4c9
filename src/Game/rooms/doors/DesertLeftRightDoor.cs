/// <summary>A side door behind a drift of sand. The light comes from the left, so a hidden door keeps only the drift that is shaded for its side.</summary>
public sealed class DesertLeftRightDoor : LeftRightDoor
{
    public override void Init(DoorProps p)
    {
        base.Init(p);
        Object.Find(IsLeft ? "Secret/ShadowRight" : "Secret/ShadowLeft")?.SetActive(false);
    }

    /// <summary>Four columns that lead out; the second is a row longer at both ends.</summary>
    public override RoomCoord[] GetFullTileset() => props.orientation is DoorOrientation.Left or DoorOrientation.Right
        ? [.. Column(0, 0, 3), .. Column(1, -1, 4), .. Column(2, 0, 3), .. Column(3, 0, 3)]
        : throw new InvalidOperationException("Wrong door orientation");

    private RoomCoord[] Column(int outwards, int yMin, int yMax)
    {
        int x = IsLeft ? -1 - outwards : outwards;
        return Tiles(x, x + 1, yMin, yMax);
    }
}
