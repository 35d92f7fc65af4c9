namespace ZoneGeneration;

/// <summary>The way back when the main path has run into a corner.</summary>
public sealed partial class ZoneGenerationState
{
    private readonly List<ZoneGenerationSnapshot> snapshots = [];
    private int beforeRollbackRoomAddCounter, beforeLargeRollBackCounter;

    public int rollbackCounter { get; private set; }
    public int largeRollbackCounter { get; private set; }

    public void TakeSnapshot() => snapshots.Add(new(
        [.. rooms], [.. corridors], mainPathRoomConfigSet.TakeSnapshot(), secretRoomConfigSet?.TakeSnapshot(),
        planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter));

    public void DeleteSnapshots() => snapshots.Clear();

    /// <summary>One room back; after many such steps in a row a third of the path. False when nothing is left to take back.</summary>
    public bool RollBack()
    {
        beforeRollbackRoomAddCounter = 0;
        return beforeLargeRollBackCounter < settings.maxSmallRollbacksBeforeLarge ? PerformSmallRollback() : PerformLargeRollback();
    }

    private bool PerformSmallRollback()
    {
        if (snapshots.Count < 2) return false;
        beforeLargeRollBackCounter++;
        TakeBack(1);
        return true;
    }

    private bool PerformLargeRollback()
    {
        int part = snapshots.Count / settings.largeRollbackPart;
        if (part == 0) return PerformSmallRollback();
        beforeLargeRollBackCounter = 0;
        largeRollbackCounter++;
        TakeBack(part);
        return true;
    }

    private void TakeBack(int steps)
    {
        rollbackCounter++;
        snapshots.RemoveRange(snapshots.Count - steps, steps);
        RestoreSnapshot(snapshots[^1]);
    }

    private void RestoreSnapshot(ZoneGenerationSnapshot from)
    {
        rooms = [.. from.Rooms];
        corridors = [.. from.Corridors];
        mainPathRoomConfigSet.RestoreSnapshot(from.MainPath);
        if (from.Secret != null) secretRoomConfigSet!.RestoreSnapshot(from.Secret);
        planned0LayerRoomsCounter = from.ZeroLayer;
        plannedExtraRoomsCounter = from.Extra;
        plannedSecretRoomsCounter = from.SecretRooms;
    }

    /// <summary>Copies of the lists; the rooms in them are shared, so what a room has tried is never forgotten.</summary>
    private sealed record ZoneGenerationSnapshot(
        RoomDisposition[] Rooms, CorridorDisposition[] Corridors, RoomConfigSet.Snapshot MainPath,
        RoomConfigSet.Snapshot? Secret, int ZeroLayer, int Extra, int SecretRooms);
}
