namespace ZoneGeneration;

/// <summary>Rooms beside the main path: what doors demand, side rooms, quiet rooms and secrets.</summary>
public sealed partial class ZonePlanner
{
    private const int MostRepeats = 10, MostSecretTries = 20, DeepestChain = 32;

    private enum ExtraRoomAttachMode { MatchLayer = 0, ZeroLayer = 1, AnyLayer = 2 }

    /// <summary>One way to look for side rooms: on which rooms, of which sort, and whether quiet rooms are counted.</summary>
    private readonly record struct Pass(RoomExclusion Parents, ExtraRoomAttachMode Mode);

    private static readonly Pass[] passes =
    [
        new(RoomExclusion.Extra, ExtraRoomAttachMode.MatchLayer),
        new(RoomExclusion.None, ExtraRoomAttachMode.MatchLayer),
        new(RoomExclusion.ZeroLayer, ExtraRoomAttachMode.ZeroLayer),
        new(RoomExclusion.None, ExtraRoomAttachMode.ZeroLayer),
        new(RoomExclusion.None, ExtraRoomAttachMode.AnyLayer),
    ];

    // ---- doors that require a room

    /// <summary>Hangs a room behind each door that must have one, and behind the doors of those rooms.</summary>
    private void FillObligatoryDoors(RoomDisposition room, int depth = 0)
    {
        if (depth > DeepestChain) throw new ZonePlanException($"Rooms demand each other without end, the last one {room.config.roomName}");
        foreach (var area in state.GetUnusedObligatoryDoors(room))
        {
            var attached = area.obligRoom != null ? AttachRoom(room, area, area.obligRoom)
                : area.obligState == DoorState.Secret ? AttachSecretRoom(room, area)
                : AttachExtraRoom(room, area, ExtraRoomAttachMode.MatchLayer, mustBeTerminal: true);
            if (attached != null) FillObligatoryDoors(attached, depth + 1);
            else Log.Warning($"Cannot use obligatory door ({area.orientation}) by attaching extra room to \"{room.config.roomName}\"");
        }
    }

    private RoomDisposition? AttachRoom(RoomDisposition parent, DoorArea door, RoomConfig attached)
    {
        if (attached.noDuplicates && state.IsRoomPlanned(attached)) return null;
        return FindPlace([attached], parent, door) is { } place ? Place(place, RoomAssignment.Special, attached.layer) : null;
    }

    private RoomDisposition? AttachExtraRoom(RoomDisposition parent, DoorArea door, ExtraRoomAttachMode mode, bool mustBeTerminal)
    {
        var pool = state.mainPathRoomConfigSet;
        var configs = mode switch
        {
            ExtraRoomAttachMode.MatchLayer => pool.GetExtraRooms(parent),
            ExtraRoomAttachMode.ZeroLayer => pool.GetZeroLayerRooms(),
            ExtraRoomAttachMode.AnyLayer => pool.GetAnyLayerRooms(),
        };
        bool IsWanted(FreePlace place) => !mustBeTerminal || !IsTempCorridors(place.Kept);
        if (FindPlace(configs, parent, door, IsWanted) is not { } place) return null;

        bool isAnyLayer = mode == ExtraRoomAttachMode.AnyLayer, isSecret = place.Config.type == RoomType.Secret;
        if (isAnyLayer) pool.MarkAnyLayerRoomAsUsed(place.Config);
        else pool.MarkNonMainPathRoomAsUsed(place.Config);
        if (isSecret) state.plannedSecretRoomsCounter++;
        else
        {
            state.plannedExtraRoomsCounter++;
            if (isAnyLayer || place.Config.layer == 0) state.planned0LayerRoomsCounter++;
        }
        return Place(place, isSecret ? RoomAssignment.Secret : RoomAssignment.Extra, isAnyLayer ? 0 : place.Config.layer);
    }

    private static bool IsTempCorridors(IEnumerable<CorridorDisposition> corridors) => corridors.Any(c => c.assignment == CorridorAssignment.Temporal);

    private RoomDisposition? AttachSecretRoom(RoomDisposition parent, DoorArea door)
    {
        if (state.secretRoomConfigSet is not { } pool || FindPlace(pool.GetSecretRooms(parent), parent, door) is not { } place) return null;
        pool.MarkNonMainPathRoomAsUsed(place.Config);
        var room = Place(place, RoomAssignment.Secret);
        FillObligatoryDoors(room);
        state.plannedSecretRoomsCounter++;
        return room;
    }

    // ---- side rooms

    private bool IsQuietRoomMissing => state.planned0LayerRoomsCounter < zeroLayerRoomsCount || !state.IsExtraObligRoomsBuilt();

    private void PlanExtraRooms()
    {
        int quiet = Math.Max(0, zeroLayerRoomsCount - state.planned0LayerRoomsCounter);
        int needed = Math.Max(quiet, Math.Max(extraRoomsCount - state.plannedExtraRoomsCounter, state.CountQuietObligRoomsNotBuilt()));
        if (needed <= 0) return;
        Log.Info($"Need to plan {extraRoomsCount} extra rooms, and the remaining {quiet} 0-layer rooms, which means we need {needed} extra rooms in total");
        var pool = state.mainPathRoomConfigSet;
        pool.AddRoomsToZeroLayer(state.GetSecretObligRoomsNotBuilt());
        PlanZeroLayerExtraRooms();
        for (int pass = 0; pass < 3; pass++) PlanRemainingExtraRooms(pass);
        Repeat(3);
        if (!Repeat(4))
            Log.Error(
                "PlanExtraRooms: Max Number Of Tries Exceeded. Planned count of 0-layer rooms reached: "
                + (state.planned0LayerRoomsCounter >= zeroLayerRoomsCount)
                + $". All 0-layer obligatory rooms built: {state.IsExtraObligRoomsBuilt()}. 0-layer rooms available: {pool.AvailZeroLevelRoomCount() > 0}");
        if (state.planned0LayerRoomsCounter < pool.oblig0LayerRoomCount && state.planned0LayerRoomsCounter < zeroLayerRoomsCount)
            Log.Error($"Unable to build all the obligatory 0-layer rooms specified in zone settings. {state.planned0LayerRoomsCounter} built.");
        else if (state.planned0LayerRoomsCounter < zeroLayerRoomsCount)
            Log.Warning($"Unable to build the specified number of 0-layer extra rooms using zone settings. {state.planned0LayerRoomsCounter} built");
        Log.Info($"Planned {state.plannedExtraRoomsCounter} extra rooms in total");
    }

    /// <summary>Runs a pass until no quiet room is missing or none is left. False when that took too long.</summary>
    private bool Repeat(int pass)
    {
        for (int run = 0; run < MostRepeats; run++)
        {
            PlanRemainingExtraRooms(pass);
            if (!IsQuietRoomMissing || state.mainPathRoomConfigSet.AvailZeroLevelRoomCount() == 0) return true;
        }
        return false;
    }

    /// <summary>Attaches quiet rooms to the deepest rooms of the path, so that they come just before the end.</summary>
    private void PlanZeroLayerExtraRooms()
    {
        int needed = zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        if (needed <= 0 || state.GetRoomsSortedByLayer() is not { Length: > 0 } deepestFirst) return;
        int planned = AttachToEach(deepestFirst, needed, (room, door) =>
            state.IsAttachedZeroLayerCommonRooms(room) ? null : AttachExtraRoom(room, door, ExtraRoomAttachMode.ZeroLayer, mustBeTerminal: false));
        Log.Info($"Planning 0-layer extra rooms. {planned} planned");
    }

    private void PlanRemainingExtraRooms(int index)
    {
        var pass = index >= 0 && index < passes.Length ? passes[index] : throw new ZonePlanException("Wrong pass number");
        int missing = pass.Mode == ExtraRoomAttachMode.MatchLayer
            ? extraRoomsCount - state.plannedExtraRoomsCounter
            : zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        int needed = Math.Max(missing, state.CountExtraObligRoomsNotBuilt());
        if (needed <= 0) return;
        int planned = AttachToEach(state.GetRooms(pass.Parents), needed, (room, door) => AttachExtraRoom(room, door, pass.Mode, mustBeTerminal: false));
        Log.Info($"Planning remaining extra rooms, pass {index}. Planned {planned} rooms");
    }

    /// <summary>At most one new room for each old one, until there are enough.</summary>
    private int AttachToEach(IEnumerable<RoomDisposition> parents, int needed, Func<RoomDisposition, DoorArea, RoomDisposition?> attach)
    {
        int planned = 0;
        foreach (var parent in parents)
        {
            if (planned >= needed) break;
            if (AttachToAnyDoor(parent, attach) is not { } room) continue;
            FillObligatoryDoors(room);
            planned++;
        }
        return planned;
    }

    private RoomDisposition? AttachToAnyDoor(RoomDisposition parent, Func<RoomDisposition, DoorArea, RoomDisposition?> attach) =>
        SelectUnusedDoorsSortedByPriority(parent).Select(door => attach(parent, door)).FirstOrDefault(room => room != null);

    // ---- secrets

    private int CountSecretRoomsToBuild() => Math.Max(secretRoomsCount - state.plannedSecretRoomsCounter, state.CountSecretObligRoomsNotBuilt());

    private void PlanSecretRoomsPass0()
    {
        int needed = CountSecretRoomsToBuild();
        if (needed <= 0) return;
        Log.Info($"Need to plan {needed} secret rooms of total {secretRoomsCount}.");
        Log.Info($"Planning secret rooms. Pass 0. Planned {TryPlanSecretRooms()} rooms.");
    }

    /// <summary>Adds side rooms to hang secrets on, as long as there are secrets to hang.</summary>
    private void PlanSecretRoomsPass1()
    {
        if (CountSecretRoomsToBuild() > 0)
        {
            int planned = 0;
            for (int i = 0; i < MostSecretTries && CountSecretRoomsToBuild() > 0; i++)
            {
                if (i > 0 && !(state.secretRoomConfigSet is { HasRooms: true } && PlanHelperExtraRoom())) break;
                planned += TryPlanSecretRooms();
            }
            Log.Info($"Planning secret rooms. Pass 1. Planned {planned} rooms.");
        }
        if (CountSecretRoomsToBuild() is > 0 and var left) Log.Error($"Not all secret rooms could be built. {left} remaining.");
        else Log.Info($"The desired number of secret rooms ({secretRoomsCount}) built.");
    }

    private void ReportExtraAndSecretRooms() => Log.Info($"Finished planning extra and secret rooms. Took {Seconds(watch)}");

    private int TryPlanSecretRooms()
    {
        int needed = CountSecretRoomsToBuild(), planned = 0;
        if (needed <= 0) return 0;
        foreach (var parent in state.GetRooms(RoomExclusion.SecretAttached | RoomExclusion.NoDuplicates))
        {
            if (AttachToAnyDoor(parent, AttachSecretRoom) == null) continue;
            planned++;
            if (state.plannedSecretRoomsCounter >= needed) break;
        }
        return planned;
    }

    private bool PlanHelperExtraRoom() =>
        AttachToEach(state.GetRooms(RoomExclusion.None), 1,
            (room, door) => AttachExtraRoom(room, door, ExtraRoomAttachMode.AnyLayer, mustBeTerminal: false)) > 0;

    private void ObligRoomsCheck()
    {
        RoomConfig[] wanted = [.. zone.rooms.Where(IsRoomObligatoryAndAddedToZone)], missing = [.. wanted.Where(r => !state.IsRoomPlanned(r))];
        if (missing.Length > 0)
            throw new ZonePlanException(
                $"Some obligatory rooms for zone '{zone.name}' could not be built. Seed {randomSeed}. List of missing rooms: {ListRoomNames(missing)}");
        Log.Info($"All obligatory rooms ({wanted.Length}) successfully built" + (wanted.Length == 0 ? "." : ": " + ListRoomNames(wanted)));
    }

    private static string ListRoomNames(IEnumerable<RoomConfig> configs) => string.Join(", ", configs.Select(r => r.roomName));
}
