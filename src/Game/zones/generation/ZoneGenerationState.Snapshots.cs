namespace ZoneGeneration;

/// <summary>Snapshots for backtracking when the main path can't be continued.</summary>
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

    /// <summary>Takes one room back, or a third of the path after many such steps in a row. Returns false when nothing is left to take back.</summary>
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
        int part = settings.largeRollbackPart == 0 ? 0 : snapshots.Count / settings.largeRollbackPart;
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

    /// <summary>Copies of the lists. The rooms in them are shared, so a room's tried doors survive a rollback.</summary>
    private sealed record ZoneGenerationSnapshot(
        RoomDisposition[] Rooms, CorridorDisposition[] Corridors, RoomConfigSet.Snapshot MainPath,
        RoomConfigSet.Snapshot? Secret, int ZeroLayer, int Extra, int SecretRooms);
}
