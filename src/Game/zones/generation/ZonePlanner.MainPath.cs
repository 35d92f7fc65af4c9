/*
 * Searches for the chain of rooms one attempt at a time, through an iterator kept in
 * mainPathSearch, so a caller can spread the work over frames and leave the rest to PlanMainPath.
 * An attempt adds a common room behind the previous one and takes a snapshot, or rolls the state
 * back when no door has a place for one. Once the common rooms suffice, the next attempt tries the
 * final room. If the search ends without it, PlanMainPath attaches it by force, or a
 * ZonePlanException gives up the zone.
 */
using System.Collections;

namespace ZoneGeneration;

/// <summary>Plans the main path, the chain of rooms that the player must cross, by backtracking.</summary>
public sealed partial class ZonePlanner
{
    private const int MostAttempts = 100000, MostRollbacks = 10000;

    /// <summary>
    /// Planned and Rollback both let the search go on; only BreakPath ends it.
    /// </summary>
    private enum MainPathRoomPlanStatus { Planned = 0, Rollback = 1, BreakPath = 2 }

    /// <summary>
    /// Kept after the search is over, so that further calls return false instead of planning a
    /// second first room.
    /// </summary>
    private IEnumerator? mainPathSearch;

    /// <summary>
    /// The count is a lower bound: the path grows beyond pathRoomsCount while an obligatory room is
    /// still missing.
    /// </summary>
    private bool isMainPathComplete => state.mainPathCommonRoomsCount >= pathRoomsCount && state.IsMainPathObligRoomsBuilt();

    /// <summary>Plans the first room, then makes one attempt a call. The first of the <see cref="Steps"/> does whatever is left.</summary>
    /// <returns>False when the search is over.</returns>
    public bool TryAdvanceMainPath() => finalRoomConfigs.Length > 0 && (mainPathSearch ??= PlanMainPathRooms()).MoveNext();

    private void PlanMainPath()
    {
        while (TryAdvanceMainPath()) { }
        if (!state.hasFinalRoom) ForciblyAttachFinalRoom();
        Log.Info($"Planned {state.mainPathCommonRoomsCount} main path rooms. Took {Seconds(watch)}");
        Log.Info($"There were {state.rollbackCounter} rollbacks ({state.largeRollbackCounter} large)");
        state.DeleteSnapshots();
        state.DeleteAllTempCorridors();
        watch.Restart();                                            // for the rooms beside the path
    }

    private RoomConfig GetRandomFristRoomConfig() => GetRoomConfigsOfType(RoomType.First) is { Length: > 0 } configs
        ? configs[RandomHelper.Index(configs.Length)]
        : throw new ZonePlanException("No enabled first room configurations found in current zone config");

    private RoomDisposition PlanFirstRoom()
    {
        var first = state.AddRoom(default, GetRandomFristRoomConfig(), RoomAssignment.MainPath);
        // A corridor with nothing but its starting door keeps space ahead of a door that must get
        // a room later.
        foreach (var area in first.config.GetObligatoryDoors()) state.AddCorridor(new(new DoorDisposition(area, first.pos, first)));
        return first;
    }

    private IEnumerator PlanMainPathRooms()
    {
        // The watch runs on between calls, so the logged time includes frames that pass during a
        // search spread over several.
        watch.Restart();
        var previous = PlanFirstRoom();
        // With no path rooms wanted or on offer the first room stands alone, and PlanMainPath then
        // attaches the final room to it.
        if (state.mainPathRoomConfigSet.mainPathRoomCount == 0 || pathRoomsCount <= 0) yield break;
        state.TakeSnapshot();
        for (int attempt = 0; attempt <= MostAttempts; attempt++)
        {
            // Yielding before the attempt lets the first call end with just the first room. A
            // final room planned in one call is noticed in the next, which returns false.
            yield return null;
            if (isMainPathComplete && state.hasFinalRoom || TryPlanMainPathRoom(ref previous) == MainPathRoomPlanStatus.BreakPath) yield break;
        }
        Log.Error("More than 100000 iterations: breaking loop");
    }

    private MainPathRoomPlanStatus TryPlanMainPathRoom(ref RoomDisposition previous)
    {
        // Read once, before planning changes the state: the common room that completes the path
        // must still get its snapshot, and its obligatory doors must wait until the final room
        // stands.
        bool isComplete = isMainPathComplete, breakPath = false;
        if ((isComplete ? PlanFinalRoom(previous, noRollbacks: false) : PlanCommonRoomOfMainPath(previous, out breakPath)) is { } planned)
        {
            // The path chooses its door first, and only then are the other demands of the room
            // behind it met. This precedes the snapshot, so a rollback to it keeps them.
            FillObligatoryDoors(previous);
            previous = planned;
            if (isComplete) FillObligatoryDoors(planned);
            else state.TakeSnapshot();
            return MainPathRoomPlanStatus.Planned;
        }
        if (breakPath) return MainPathRoomPlanStatus.BreakPath;
        if (state.rollbackCounter > MostRollbacks) Log.Info("More than 10000 rollbacks. Breaking path.");
        else if (!state.RollBack()) Log.Info("No further rollback is possible. Breaking path.");
        else
        {
            // The caller's room may no longer be part of the restored state, so the search goes on
            // from the one the state names.
            previous = state.lastMainPathRoom!;
            return MainPathRoomPlanStatus.Rollback;
        }
        return MainPathRoomPlanStatus.BreakPath;
    }

    private RoomDisposition? PlanCommonRoomOfMainPath(RoomDisposition previous, out bool breakPath)
    {
        var configs = state.mainPathRoomConfigSet.GetCurLayerMainPathRooms();
        breakPath = configs.Length == 0;
        if (breakPath)
            Log.Error(
                "No rooms available! This is not normal and indicates some error. "
                + "RoomConfigSet should have planned the correct number of rooms taken for every layer. Breaking main path.");
        // Two records are asked: the state's unused doors and the marks on the room itself. A
        // marked door is passed over even if the state calls it unused.
        foreach (var door in SelectUnusedDoorsSortedByPriority(previous).Where(d => !previous.IsDoorUsed(d)))
        {
            if (FindPlace(configs, previous, door) is not { } place) continue;
            previous.MarkDoorAsUsed(door);
            if (place.Config.layer == 0) state.planned0LayerRoomsCounter++;
            state.mainPathRoomConfigSet.MarkMainPathRoomAsUsed(place.Config);
            return Place(place, RoomAssignment.MainPath, state.mainPathRoomConfigSet.curLayer);
        }
        return null;
    }

    private RoomDisposition? PlanFinalRoom(RoomDisposition previous, bool noRollbacks)
    {
        if (finalRoomConfigs.Length == 0) throw new ZonePlanException("No final room configuration available");
        // With noRollbacks the marks are ignored, so a forced attachment can also take a door that
        // the search had marked.
        foreach (var door in SelectUnusedDoorsSortedByPriority(previous).Where(d => noRollbacks || !previous.IsDoorUsed(d)))
        {
            if (FindPlace(finalRoomConfigs, previous, door) is not { } place) continue;
            previous.MarkDoorAsUsed(door);
            return Place(place, RoomAssignment.MainPath);
        }
        return null;
    }

    /// <summary>Attaches the final room as deep in the zone as it fits.</summary>
    private void ForciblyAttachFinalRoom()
    {
        // AsEnumerable selects the LINQ Reverse, which leaves the order of state.rooms untouched.
        foreach (var room in state.rooms.AsEnumerable().Reverse().Where(r => r.config.type != RoomType.Secret).ToArray())
            if (PlanFinalRoom(room, noRollbacks: true) != null) return;
        throw new ZonePlanException("Final room cannot be attached! Quitting.");
    }
}
