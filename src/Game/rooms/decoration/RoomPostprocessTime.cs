/// <summary>Milliseconds that decorating has taken, over all rooms so far.</summary>
public sealed class RoomPostprocessTime
{
    public long paintings, stains, floorObjs;

    public override string ToString() => $"paintings {paintings / 1000f} s, stains {stains / 1000f} s, floor objects {floorObjs / 1000f} s";
}
