/// <summary>Milliseconds that decorating has taken, over all rooms so far.</summary>
public sealed class RoomPostprocessTime
{
    public long paintings, stains, floorObjs;

    public void Report()
    {
        Log.Info($"{paintings / 1000f} s for paintings;");
        Log.Info($"{stains / 1000f} s for stains;");
        Log.Info($"{floorObjs / 1000f} s for floor objects.");
    }
}
