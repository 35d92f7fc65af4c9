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
    private readonly RoomConfig[] finalRoomConfigs;
    private readonly int pathRoomsCount, extraRoomsCount, secretRoomsCount, zeroLayerRoomsCount;
    private readonly Stopwatch watch = new();

    public readonly ZoneGenerationState state;

    public ZonePlanner(ZoneConfig zone)
    {
        this.zone = zone;
        (pathRoomsCount, extraRoomsCount, secretRoomsCount) = (zone.RandPathRoomsCount, zone.RandExtraRoomsCount, zone.RandSecretRoomsCount);
        finalRoomConfigs = GetRoomConfigsOfType(RoomType.Final);
        finalRoomConfigs.Shuffle();
        state = new(zone.rooms, pathRoomsCount, zone.zeroLayerRooms);
        zeroLayerRoomsCount = Math.Max(zone.zeroLayerRooms, state.mainPathRoomConfigSet.oblig0LayerRoomCount);
        Steps = finalRoomConfigs.Length > 0
            ? [PlanMainPath, PlanSecretRoomsPass0, PlanExtraRooms, PlanSecretRoomsPass1, ObligRoomsCheck, ConnectExtraRooms]
            : [PlanFirstRoomOnly];
    }

    /// <summary>What is to be done, in this order; time may pass between two steps.</summary>
    public IReadOnlyList<Action> Steps { get; }

    /// <summary>Plans a zone at once.</summary>
    public static ZoneGenerationState Plan(ZoneConfig zone, int seed)
    {
        using var scope = GameRandom.Scope(new(seed));
        var planner = new ZonePlanner(zone);
        foreach (var step in planner.Steps) step();
        return planner.state;
    }

    private RoomConfig[] GetRoomConfigsOfType(RoomType type) => [.. zone.rooms.Where(r => r.type == type && !r.isDisabled)];

    /// <summary>A zone without a final room is its first room, with what hangs on it.</summary>
    private void PlanFirstRoomOnly()
    {
        if (zone.rooms.Length > 1)
            Log.Warning("Zones having no final room configuration can consist only of the first room. Additional rooms listed in configuration will not be built.");
        FillObligatoryDoors(PlanFirstRoom());
        state.DeleteAllTempCorridors();
    }

    /// <summary>Whole seconds and their thousandths, as the log tells them.</summary>
    private static string Seconds(Stopwatch watch) => $"{watch.ElapsedMilliseconds / 1000f} s";
}
