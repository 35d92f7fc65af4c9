/// <summary>A side door behind a drift of sand. The light comes from the left, so a hidden door keeps only the drift that is shaded for its side.</summary>
public sealed class DesertLeftRightDoor : LeftRightDoor
{
    public override void Init(DoorProps p)
    {
        base.Init(p);
        Object.Find(IsLeft ? "Secret/ShadowRight" : "Secret/ShadowLeft")?.SetActive(false);
    }

    /// <summary>Four columns that lead out; the second is a row longer at both ends.</summary>
    public override RoomCoord[] GetFullTileset() => SideRows((0, 3), (-1, 4), (0, 3), (0, 3));
}
