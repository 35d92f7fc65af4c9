/*
 * Holds the growing plan of a zone as two lists, the placed rooms and the corridors between them,
 * and answers questions about it. The constructor sorts the obligatory rooms into check lists and
 * fills the sets that candidates are drawn from; callers then add rooms and corridors one at a
 * time. Nearly all queries are worked out from the two lists when asked, so nothing has to be
 * brought up to date after an addition. The space checks of this class read the same lists, and
 * its snapshots copy them together with the room sets and counters, so that a rollback returns all
 * of these to one earlier moment.
 */
namespace ZoneGeneration;

/// <summary>What is planned of a zone so far: its rooms, the corridors between them, and which rooms may still come.</summary>
public sealed partial class ZoneGenerationState
{
    /// <summary>
    /// Passing this number, not reaching it, ends a run of small rollbacks: the 101st main path
    /// room does.
    /// </summary>
    private const int RoomsThatProveProgress = 100;                 // added since the last rollback

    /// <summary>
    /// Fixed after construction and not part of a snapshot. Whether one of these rooms is planned
    /// is looked up in the rooms list, so a rollback makes it count as missing again.
    /// </summary>
    private readonly RoomConfig[] mainPathObligRooms, extraObligRooms, secretObligRooms;

    public readonly PlanSettings settings;

    /// <summary>In the order of planning; the first room comes first.</summary>
    public List<RoomDisposition> rooms = [];
    /// <summary>
    /// A rollback puts new lists into both fields, so a reference to the old list goes stale across
    /// RollBack.
    /// </summary>
    public List<CorridorDisposition> corridors = [];
    public readonly RoomConfigSet mainPathRoomConfigSet;

    /// <summary>Null when the zone has no secret rooms.</summary>
    public readonly RoomConfigSet? secretRoomConfigSet;

    /// <summary>The room that stands already when a zone is rebuilt.</summary>
    public RoomConfig? preservedRoomConfig { get; init; }

    /// <summary>
    /// Snapshots save and restore all three. Another counter that changes during planning needs a
    /// place in the snapshot too, or a rollback would leave it ahead of the rooms.
    /// </summary>
    public int planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter;

    /// <param name="pathRoomsCount">Common rooms wanted on the main path.</param>
    public ZoneGenerationState(IReadOnlyCollection<RoomConfig> zoneRooms, int pathRoomsCount, int zeroLayerRooms, PlanSettings? settings = null)
    {
        this.settings = settings ?? new();
        RoomConfig[] Obligatory(Func<RoomConfig, bool> where) => [.. zoneRooms.Where(r => r.IsObligatory && where(r))];
        mainPathObligRooms = Obligatory(r => r.layer > 0);
        // The pattern covers both types, so layer 0 is demanded of common and secret rooms alike.
        // An obligatory secret room of layer 0 is therefore in this list and in the secret one.
        extraObligRooms = Obligatory(r => r.layer == 0 && r.type is RoomType.Common or RoomType.Secret);
        secretObligRooms = Obligatory(r => r.type == RoomType.Secret);

        RoomConfig[] Enabled(RoomType type) => [.. zoneRooms.Where(r => r.type == type && !r.isDisabled)];
        mainPathRoomConfigSet = new(Enabled(RoomType.Common), zeroLayerRooms) { debugPrint = this.settings.debugPrint };
        mainPathRoomConfigSet.GetOptimalMainPathRoomCountForLayers(pathRoomsCount);
        // The 0 keeps the set from warning about missing layer 0 rooms, since none are asked for
        // here.
        if (Enabled(RoomType.Secret) is { Length: > 0 } secret) secretRoomConfigSet = new(secret, 0);
    }

    /// <summary>
    /// The new room's assignedLayer is 0 until someone sets it, and until then
    /// GetRoomsSortedByLayer passes it over.
    /// </summary>
    public RoomDisposition AddRoom(RoomCoord pos, RoomConfig config, RoomAssignment assignment)
    {
        config.Check();
        var room = new RoomDisposition(pos, config, assignment);
        rooms.Add(room);
        // Only main path rooms count as progress, and RollBack sets the counter back to 0.
        if (assignment == RoomAssignment.MainPath) beforeRollbackRoomAddCounter++;
        if (beforeRollbackRoomAddCounter > RoomsThatProveProgress) beforeLargeRollBackCounter = 0;
        return room;
    }

    /// <summary>Takes the place of the space that was kept before the same door.</summary>
    public void AddCorridor(CorridorDisposition corridor)
    {
        // At most one kept space is removed, and only a temporal one: a lasting corridor at the
        // same door stays.
        int kept = corridors.FindIndex(c => c.assignment == CorridorAssignment.Temporal && c.prevRoomDoor.IsSameDoor(corridor.prevRoomDoor));
        if (kept >= 0) corridors.RemoveAt(kept);
        corridors.Add(corridor);
    }

    /// <summary>
    /// Unlike AddCorridor, this leaves the space kept before the same doors in place.
    /// </summary>
    public void AddSpecialCorridors(IEnumerable<CorridorDisposition> kept) => corridors.AddRange(kept);

    [Established] public CorridorDisposition? GetNotBuiltCorridor() => corridors.FindLast(c => !c.built);

    [Established]
    public void DeleteTempCorridors(RoomDisposition room) =>
        corridors.RemoveAll(c => c.assignment == CorridorAssignment.Temporal && c.prevRoomDoor.roomDisposition == room);

    /// <summary>
    /// Snapshots taken earlier still hold these corridors, so a rollback brings them back.
    /// </summary>
    public void DeleteAllTempCorridors() => corridors.RemoveAll(c => c.assignment == CorridorAssignment.Temporal);

    // ---- rooms

    public Room? firstRoom => rooms.Count == 0 ? null : rooms[0].room;
    public RoomDisposition? finalRoom => rooms.Find(r => r.config.type == RoomType.Final);
    public bool hasFinalRoom => finalRoom != null;
    /// <summary>
    /// Relies on the list being in planning order; after a rollback it is the last main path room
    /// of the restored plan.
    /// </summary>
    public RoomDisposition? lastMainPathRoom => rooms.FindLast(r => r.assignment == RoomAssignment.MainPath);
    public int mainPathCommonRoomsCount => rooms.Count(r => r.assignment == RoomAssignment.MainPath && r.config.type == RoomType.Common);

    public RoomDisposition? GetRoomDispositionByConfig(RoomConfig config) => rooms.Find(r => r.config == config);

    /// <summary>The room that was kept stands for all that bear its name.</summary>
    public bool IsRoomPlanned(RoomConfig config) =>
        GetRoomDispositionByConfig(config) != null || config.roomName == preservedRoomConfig?.roomName && IsPreservedRoomPlaced();

    /// <summary>
    /// Looks the config up directly. Going through IsRoomPlanned would never end for a preserved
    /// room that is not placed, as that method calls this one.
    /// </summary>
    public bool IsPreservedRoomPlaced() => preservedRoomConfig != null && GetRoomDispositionByConfig(preservedRoomConfig) != null;
    public bool IsMainPathObligRoomsBuilt() => mainPathObligRooms.All(IsRoomPlanned);
    public bool IsExtraObligRoomsBuilt() => extraObligRooms.All(IsRoomPlanned);
    /// <summary>
    /// Includes secret rooms of layer 0, which CountSecretObligRoomsNotBuilt counts as well, so
    /// adding the two results counts such a room twice.
    /// </summary>
    public int CountExtraObligRoomsNotBuilt() => extraObligRooms.Count(r => !IsRoomPlanned(r));
    public int CountQuietObligRoomsNotBuilt() => extraObligRooms.Count(r => r.type == RoomType.Common && !IsRoomPlanned(r));
    public int CountSecretObligRoomsNotBuilt() => secretObligRooms.Count(r => !IsRoomPlanned(r));
    public RoomConfig[] GetSecretObligRoomsNotBuilt() => [.. secretObligRooms.Where(r => !IsRoomPlanned(r))];

    public bool IsAttachedSecretRooms(RoomDisposition parent) => IsAttached(parent, r => r.type == RoomType.Secret);
    public bool IsAttachedZeroLayerCommonRooms(RoomDisposition parent) => IsAttached(parent, r => r.layer == 0 && r.type == RoomType.Common);

    /// <summary>The rectangle around the floors of all rooms; empty when there are none.</summary>
    public MinMaxCoord FindTotalMinRect()
    {
        if (rooms.Count == 0) return default;
        var all = rooms[0].tiles;
        foreach (var room in rooms) all = all.With(room.tiles);
        return all;
    }

    /// <summary>Rooms that none of the exclusions fits, shuffled.</summary>
    public RoomDisposition[] GetRooms(RoomExclusion exclude, bool includeSecret = false)
    {
        // One fitting exclusion is enough. Secret rooms are left out even with None, unless
        // includeSecret is set. ZeroLayer goes by the assigned stage and not by the config's
        // layer. Extra with Final leaves the main path without its final room; Extra with MainPath
        // leaves nothing.
        bool IsExcluded(RoomDisposition r) =>
            !includeSecret && r.config.type == RoomType.Secret ||
            exclude.HasFlag(RoomExclusion.Extra) && r.assignment != RoomAssignment.MainPath ||
            exclude.HasFlag(RoomExclusion.ZeroLayer) && r.assignedLayer == 0 ||
            exclude.HasFlag(RoomExclusion.SecretAttached) && IsAttachedSecretRooms(r) ||
            exclude.HasFlag(RoomExclusion.NoDuplicates) && r.config.noDuplicates ||
            exclude.HasFlag(RoomExclusion.Final) && r.config.type == RoomType.Final ||
            exclude.HasFlag(RoomExclusion.MainPath) && r.assignment == RoomAssignment.MainPath;
        // The shuffle works on a copy, because firstRoom and lastMainPathRoom need the planning
        // order of the list itself.
        RoomDisposition[] found = [.. rooms.Where(r => !IsExcluded(r))];
        ArrayHelper.ShuffleList(found);
        return found;
    }

    /// <summary>Common rooms of the main path, the last stage first, each stage shuffled.</summary>
    public RoomDisposition[] GetRoomsSortedByLayer()
    {
        // Each stage becomes an array here, so that the shuffle below lasts; a lazy query would
        // group the rooms anew. Stages 1, 1, 2, 3 come out as 3, 2 and then both rooms of 1 in
        // random order.
        var layers = rooms.Where(r => r.assignment == RoomAssignment.MainPath && r.config.type == RoomType.Common && r.assignedLayer != 0)
            .GroupBy(r => r.assignedLayer).Select(layer => (layer.Key, Rooms: layer.ToArray())).ToArray();
        foreach (var (_, layer) in layers) layer.Shuffle();
        return [.. layers.OrderByDescending(l => l.Key).SelectMany(l => l.Rooms)];
    }

    // ---- doors

    /// <summary>Corridors that end at the preserved room take the doors that it has.</summary>
    public void ConnectPreservedDoorsToRoom(Room room)
    {
        foreach (var end in corridors.SelectMany(c => c.doors)) if (end.area.door is { } door && door.props.room == room) end.door = door;
    }

    /// <summary>Areas where a door may still come, decorative ones aside.</summary>
    public DoorArea[] GetUnusedDoorAreas(RoomDisposition room) => [.. room.config.doorAreas.Where(a => !a.isDecorative && !IsUsed(room, a))];

    /// <summary>
    /// Unlike the unused areas, these may include decorative ones.
    /// </summary>
    public DoorArea[] GetUsedDoorAreas(RoomDisposition room) => [.. room.config.doorAreas.Where(a => IsUsed(room, a))];

    public DoorArea[] GetUnusedObligatoryDoors(RoomDisposition room) => [.. GetUnusedDoorAreas(room).Where(a => a.IsDemanding)];

    /// <summary>A free area of a room that a corridor runs into with its whole width.</summary>
    [Established]
    public DoorArea? GetTouchedFreeDoorArea(RoomDisposition room, CorridorDisposition corridor)
    {
        // Only the last leg can run into the room, so a bent corridor is judged by its second one.
        var (way, tiles) = corridor.IsBent ? (corridor.secondElbowOrientation, corridor.rect2) : (corridor.orientation, corridor.GetMinMaxRectCoord(this));
        var (side, low, high) = ((DoorOrientation)way, new RoomCoord(tiles.xMin, tiles.yMin), new RoomCoord(tiles.xMax, tiles.yMax));
        // The leg's far edge must lie on the door's line: the high edge when it runs towards
        // rising coordinates, otherwise the low one. Across, it must stay within the door: with a
        // door from 4 to 8, a leg from 5 to 7 fits and one from 3 to 7 does not.
        return Array.Find(GetUnusedDoorAreas(room), area => area.MatchCorridorOrientation(way) && new DoorDisposition(area, room.pos) is var door &&
            door.line == side.Out(side.Sign() > 0 ? high : low) && door.from <= side.Along(low) && side.Along(high) <= door.to);
    }

    /// <summary>
    /// Room and area are both compared, since rooms placed from the same config share its areas.
    /// Either end of a corridor takes its area, but a corridor that is no way leaves it free.
    /// </summary>
    private bool IsUsed(RoomDisposition room, DoorArea area) =>
        corridors.Exists(c => c.IsWay && c.doors.Any(d => d.roomDisposition == room && d.area == area));

    /// <summary>
    /// Looks from the parent outwards only: the room it hangs on does not count as attached. A
    /// straight corridor from the parent must already have its new room, or this throws.
    /// </summary>
    private bool IsAttached(RoomDisposition parent, Func<RoomConfig, bool> isWanted) =>
        corridors.Exists(c =>
            c.assignment == CorridorAssignment.Straight && c.prevRoomDoor.roomDisposition == parent && isWanted(c.newRoomDoor!.roomDisposition!.config));
}

/// <summary>
/// Each value is a bit of its own, so exclusions are joined with |, and a new one needs the next
/// power of two, 64.
/// </summary>
[Flags]
public enum RoomExclusion { None = 0, Extra = 1, ZeroLayer = 2, SecretAttached = 4, NoDuplicates = 8, Final = 16, MainPath = 32 }
