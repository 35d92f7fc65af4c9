using System.Diagnostics;

namespace ZoneGeneration;

/// <summary>A zone that can't be planned from this seed.</summary>
public sealed class ZonePlanException(string message) : Exception(message);

/// <summary>
/// Plans a zone: which rooms stand where, and the corridors between them. It is plain arithmetic on tiles and needs no scene.
/// All its draws come from the current random stream.
/// </summary>
public sealed partial class ZonePlanner
{
    private readonly ZoneConfig zone;
    private readonly RoomConfig? preservedRoomConfig;
    private readonly RoomConfig[] roomConfigs, finalRoomConfigs;
    private readonly int randomSeed, pathRoomsCount, extraRoomsCount, secretRoomsCount, zeroLayerRoomsCount;
    private readonly Stopwatch watch = new();

    public readonly ZoneGenerationState state;

    /// <param name="randomSeed">The seed, used only in messages.</param>
    /// <param name="isAdded">Filters the zone's rooms; null allows all.</param>
    /// <param name="preserved">A room that stands already; it takes the place of its namesakes.</param>
    public ZonePlanner(ZoneConfig zone, int randomSeed, Func<RoomConfig, bool>? isAdded = null, RoomConfig? preserved = null, PlanSettings? settings = null)
    {
        this.zone = zone;
        this.randomSeed = randomSeed;
        preservedRoomConfig = preserved;
        roomConfigs =
        [
            .. zone.rooms.Where(room => isAdded?.Invoke(room) != false && room.roomName != preserved?.roomName).Prepend(preserved).OfType<RoomConfig>(),
        ];
        pathRoomsCount = zone.RandPathRoomsCount;
        extraRoomsCount = zone.RandExtraRoomsCount;
        secretRoomsCount = zone.RandSecretRoomsCount;
        if (preserved?.type == RoomType.Common && pathRoomsCount + extraRoomsCount == 0) pathRoomsCount = 1;
        if (preserved?.type == RoomType.Secret) secretRoomsCount = Math.Max(1, secretRoomsCount);
        finalRoomConfigs = GetRoomConfigsOfType(RoomType.Final);
        finalRoomConfigs.Shuffle();
        state = InitZoneGenerationState(settings);
        zeroLayerRoomsCount = Math.Max(zone.zeroLayerRooms, state.mainPathRoomConfigSet.oblig0LayerRoomCount);
        Steps = (finalRoomConfigs.Length > 0, preserved) switch
        {
            (true, null) =>
                [PlanMainPath, PlanSecretRoomsPass0, PlanExtraRooms, PlanSecretRoomsPass1, ObligRoomsCheck, ReportExtraAndSecretRooms, ConnectExtraRooms],
            (true, _) => [PlanMainPath, PlanSecretRoomsPass0, PlanExtraRooms, PlanSecretRoomsPass1, ConnectExtraRooms, PlacePreservedRoom],
            (false, null) => [PlanFirstRoomOnly],
            (false, _) => [PlanFirstRoomOnly, PlacePreservedRoom],
        };
    }

    /// <summary>The planning steps in order; frames may pass between two steps.</summary>
    public IReadOnlyList<Action> Steps { get; }

    /// <summary>Plans a zone at once.</summary>
    public static ZoneGenerationState Plan(ZoneConfig zone, int seed, PlanSettings? settings = null)
    {
        using var scope = GameRandom.Scope(new(seed));
        var planner = new ZonePlanner(zone, seed, settings: settings);
        foreach (var step in planner.Steps) step();
        return planner.state;
    }

    private ZoneGenerationState InitZoneGenerationState(PlanSettings? settings) =>
        new(roomConfigs, pathRoomsCount, zone.zeroLayerRooms, settings) { preservedRoomConfig = preservedRoomConfig };

    private bool IsRoomObligatoryAndAddedToZone(RoomConfig config) => config.IsObligatory && roomConfigs.Contains(config);

    /// <summary>A zone has one first and one final room: the preserved one leaves no choice.</summary>
    private RoomConfig[] GetRoomConfigsOfType(RoomType type) =>
        preservedRoomConfig?.type == type ? [preservedRoomConfig] : [.. roomConfigs.Where(r => r.type == type && !r.isDisabled)];

    /// <summary>A zone without a final room is its first room, with what that demands; a rebuilt one adds only the room that was kept.</summary>
    private void PlanFirstRoomOnly()
    {
        if (zone.rooms.Length > 1)
            Log.Warning(
                "Zones having no final room configuration can consist only of the first room. Additional rooms listed in configuration will not be built.");
        var first = PlanFirstRoom();
        if (preservedRoomConfig == null) FillObligatoryDoors(first);
        state.DeleteAllTempCorridors();
    }

    /// <summary>Formats a time as seconds with three decimals, for the log.</summary>
    private static string Seconds(Stopwatch watch) => $"{watch.ElapsedMilliseconds / 1000f} s";
}
