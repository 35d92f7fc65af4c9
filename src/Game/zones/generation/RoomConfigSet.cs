namespace ZoneGeneration;

/// <summary>
/// Rooms of a zone by layer, handed out in a fixed order. The main path passes the positive layers from the lowest to the highest;
/// rooms of layer 0 fit anywhere. A used room goes to the back of its list, a unique one leaves it.
/// </summary>
public sealed partial class RoomConfigSet
{
    private const int AnyLayer = 0;

    private readonly SortedDictionary<int, List<RoomConfig>> rooms = [];
    private readonly Dictionary<int, int> usedRoomCount = [], usedObligRoomCount = [];
    private readonly Dictionary<int, int> obligRoomCount = [], plannedRoomCount = [];

    /// <summary>The positive layers in ascending order.</summary>
    private readonly int[] layers;
    private int curLayerIdx;

    /// <summary>Rooms of all layers, made when they are first asked for.</summary>
    private List<RoomConfig>? anyLayerRooms;

    public RoomConfigSet(IReadOnlyCollection<RoomConfig> configs, int desiredZeroLayerRoomCount)
    {
        rooms[AnyLayer] = [];
        foreach (var room in configs)
        {
            if (!rooms.TryGetValue(room.layer, out var list)) rooms[room.layer] = list = [];
            list.Add(room);
        }
        foreach (int layer in rooms.Keys.ToArray())
        {
            rooms[layer].Shuffle();
            rooms[layer] = [.. rooms[layer].OrderByDescending(r => r.spawnPriority)];
            obligRoomCount[layer] = rooms[layer].Count(r => r.IsObligatory);
            usedRoomCount[layer] = usedObligRoomCount[layer] = plannedRoomCount[layer] = 0;
        }
        layers = [.. rooms.Keys.Where(l => l > AnyLayer)];
        if (desiredZeroLayerRoomCount > 0 && rooms[AnyLayer].Count == 0)
            Log.Warning($"Desired {desiredZeroLayerRoomCount} 0-layer rooms, no 0-layer configs available for zone");
    }

    /// <summary>The layer that the main path is filling.</summary>
    public int curLayer => layers.Length == 0 ? AnyLayer : layers[curLayerIdx];

    public int oblig0LayerRoomCount => layers.Length == 0 ? 0 : obligRoomCount[AnyLayer];

    /// <summary>Without any there is no main path.</summary>
    public int mainPathRoomCount => layers.Length == 0 ? rooms[AnyLayer].Count : layers.Sum(l => rooms[l].Count);

    public bool HasRooms => rooms.Values.Any(list => list.Count > 0);

    public int AvailZeroLevelRoomCount() => rooms[AnyLayer].Count;

    // ---- candidates

    /// <summary>For the next room of the main path; none when all layers are done.</summary>
    public RoomConfig[] GetCurLayerMainPathRooms()
    {
        if (layers.Length == 0) return GetZeroLayerRooms();
        return SetCurLayerIdx() ? [.. rooms[curLayer], .. rooms[AnyLayer]] : [];
    }

    /// <summary>For a room beside another: of its layer or the nearest one.</summary>
    public RoomConfig[] GetExtraRooms(RoomDisposition parentRoom)
    {
        int layer = parentRoom.config.layer;
        if (layer == AnyLayer || !rooms.TryGetValue(layer, out var list) || list.Count == 0) layer = GetClosestNonZeroLayer(layer);
        return [.. rooms[layer]];
    }

    public RoomConfig[] GetZeroLayerRooms() => [.. rooms[AnyLayer]];

    public RoomConfig[] GetAnyLayerRooms() => [.. anyLayerRooms ??= [.. rooms[AnyLayer], .. layers.SelectMany(l => rooms[l])]];

    /// <summary>Secret rooms hang on rooms of their own layer or below.</summary>
    public RoomConfig[] GetSecretRooms(RoomDisposition parentRoom)
    {
        var found = new List<RoomConfig>();
        foreach (int layer in layers.Where(l => l >= parentRoom.config.layer))
        {
            var list = rooms[layer].ToArray();
            ArrayHelper.ShuffleList(list);
            found.AddRange(list);
        }
        return [.. found, .. rooms[AnyLayer]];
    }

    /// <summary>On a tie the lower one; 0 when there is none.</summary>
    private int GetClosestNonZeroLayer(int layer) => layers.OrderBy(l => Math.Abs(l - layer)).FirstOrDefault();

    // ---- use

    public void MarkMainPathRoomAsUsed(RoomConfig room)
    {
        MarkNonMainPathRoomAsUsed(room);
        usedRoomCount[room.layer]++;
        if (layers.Length > 0 && room.layer != curLayer) usedRoomCount[curLayer]++;
    }

    public void MarkNonMainPathRoomAsUsed(RoomConfig room)
    {
        if (room.IsObligatory) usedObligRoomCount[room.layer] = usedObligRoomCount.GetValueOrDefault(room.layer) + 1;
        PutBack(rooms[rooms.ContainsKey(room.layer) ? room.layer : AnyLayer], room);
    }

    public void MarkAnyLayerRoomAsUsed(RoomConfig room)
    {
        MarkNonMainPathRoomAsUsed(room);
        PutBack(anyLayerRooms!, room);
    }

    /// <summary>Adds rooms that are offered before all others.</summary>
    public void AddRoomsToZeroLayer(RoomConfig[] newRooms)
    {
        rooms[AnyLayer].InsertRange(0, newRooms);
        obligRoomCount[AnyLayer] += newRooms.Count(r => r.IsObligatory);
    }

    private static void PutBack(List<RoomConfig> list, RoomConfig room)
    {
        list.Remove(room);
        if (!room.isUnique) list.Add(room);
    }

    private bool IsObligRoomsLeft(int layer) => usedObligRoomCount[layer] < obligRoomCount[layer];

    /// <summary>Moves on to the first layer that still wants rooms; false behind the last.</summary>
    private bool SetCurLayerIdx()
    {
        for (; ; curLayerIdx++)
        {
            if (IsObligRoomsLeft(curLayer)) return true;
            if (usedRoomCount[curLayer] < plannedRoomCount[curLayer] && rooms[curLayer].Count + rooms[AnyLayer].Count > 0) return true;
            if (curLayerIdx == layers.Length - 1) return false;
        }
    }

    // ---- snapshots

    public Snapshot TakeSnapshot() => new(rooms.ToDictionary(l => l.Key, l => l.Value.ToArray()), new(usedRoomCount), new(usedObligRoomCount), curLayerIdx);

    public void RestoreSnapshot(Snapshot from)
    {
        foreach (var (layer, list) in from.Rooms) rooms[layer] = [.. list];
        foreach (var (layer, count) in from.Used) usedRoomCount[layer] = count;
        foreach (var (layer, count) in from.UsedObligatory) usedObligRoomCount[layer] = count;
        curLayerIdx = from.Layer;
    }

    /// <summary>A snapshot, which may be restored many times.</summary>
    public sealed record Snapshot(Dictionary<int, RoomConfig[]> Rooms, Dictionary<int, int> Used, Dictionary<int, int> UsedObligatory, int Layer);
}
