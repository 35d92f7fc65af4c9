/// <summary>Tells a designer which of his rooms have no frame.</summary>
public sealed class NoBorderDetectHelper
{
    public RoomConfig[] rooms = [];

    public void CheckBorder()
    {
        foreach (var room in rooms.Where(r => !r.buildFrame && !r.invisibleFrame)) Log.Info($"Room {room.roomName} ({room.asset}) has no border");
        Log.Info($"All rooms have been checked ({rooms.Length})");
    }
}
