namespace ZoneGeneration;

/// <summary>How many rooms of the main path each layer gets.</summary>
public sealed partial class RoomConfigSet
{
    public IReadOnlyDictionary<int, int> Planned => plannedRoomCount;

    /// <summary>When set, planning lists the rooms of each layer in the log.</summary>
    public bool debugPrint { get; init; }

    public void GetOptimalMainPathRoomCountForLayers(int desriedRoomCount)
    {
        if (layers.Length == 0) return;
        int desired = Math.Max(desriedRoomCount, layers.Sum(l => obligRoomCount[l]));
        if (desired > layers.Length) PlanByShares(desired);
        else PlanSingleRooms(desired);
        PrintPlan();
    }

    private void PrintPlan() => Log.Info("Planned room count for each layer: " + string.Join(", ", layers.Select(l => plannedRoomCount[l])));

    private void PrintRooms()
    {
        foreach (var (layer, list) in rooms) Log.Info($"Rooms for layer {layer}: {string.Join(", ", list.Select(room => room.roomName))}");
    }

    /// <summary>Each layer in proportion to the rooms it has to offer.</summary>
    private void PlanByShares(int desired)
    {
        foreach (int layer in layers) plannedRoomCount[layer] = Math.Max(rooms[layer].Count, obligRoomCount[layer]);
        int total = layers.Sum(l => plannedRoomCount[l]);
        if (total != desired) total = Stretch(total, desired);
        if (total != desired) total = AddOneByOne(total, desired);
        if (debugPrint) PrintRooms();
        Log.Info("Need more rooms than room configs available. Planned room count: " + total);
    }

    private int Stretch(int total, int desired)
    {
        float growth = (desired - total) / (float)total, carry = 0;
        bool isGrowing = desired > total;
        foreach (int layer in GetRandLayers(layers))
        {
            int before = plannedRoomCount[layer];
            carry += before * growth;
            int after = Math.Max(1, (int)MathF.Round(before + carry));
            if (after != before) carry = 0;
            plannedRoomCount[layer] = Math.Max(after, obligRoomCount[layer]);
            total += plannedRoomCount[layer] - before;
            if (isGrowing ? total >= desired : total <= desired) break;
        }
        return total;
    }

    /// <summary>Adds or removes at most one room per layer; any remaining difference is left.</summary>
    private int AddOneByOne(int total, int desired)
    {
        int step = Math.Sign(desired - total);
        foreach (int layer in GetRandLayers(layers))
        {
            if (step < 0 && plannedRoomCount[layer] <= Math.Max(1, obligRoomCount[layer])) continue;
            plannedRoomCount[layer] += step;
            total += step;
            if (total == desired) break;
        }
        return total;
    }

    /// <summary>A short path has a room of the first and the last layer, and of some between.</summary>
    private void PlanSingleRooms(int desired)
    {
        var between = GetRandLayers(GetMiddleLayers(desired));
        if (desired >= 3) plannedRoomCount[layers[0]] = plannedRoomCount[layers[^1]] = 1;
        foreach (int layer in layers) plannedRoomCount[layer] = Math.Max(plannedRoomCount[layer], obligRoomCount[layer]);
        int total = layers.Sum(l => plannedRoomCount[l]);
        foreach (int layer in between)
        {
            if (total >= desired) break;
            plannedRoomCount[layer]++;
            total++;
        }
        Log.Info("Need less or equal rooms than room configs available. Planned room count: " + total);
    }

    private int[] GetMiddleLayers(int desired) => desired switch
    {
        _ when layers.Length == 0 => throw new ZonePlanException("No non-zero layers"),
        1 => [layers[^1]],
        2 => [layers[0], layers[^1]],
        _ => layers.Length > 2 ? layers[1..^1] : layers,
    };

    private static int[] GetRandLayers(int[] some)
    {
        int[] order = [.. some];
        order.Shuffle();
        return order;
    }
}
