using ZoneGeneration;

/// <summary>How the main path is shared out among layers, and that planning can be taken back.</summary>
public sealed class RoomConfigSetTests : ZoneContent
{
    private static RoomConfig[] Rooms(params int[] perLayer) =>
        [.. perLayer.SelectMany((count, i) => Enumerable.Range(0, count).Select(n => new RoomConfig { roomName = $"{i + 1}.{n}", layer = i + 1 }))];

    /// <param name="expected">The rooms on each layer, for cases that don't depend on the order of random draws.</param>
    [TestCase(new[] { 2, 1, 4 }, 10, new[] { 3, 1, 6 })]
    [TestCase(new[] { 3, 4, 2 }, 3, new[] { 1, 1, 1 })]
    [TestCase(new[] { 3, 4, 2 }, 5, new[] { 2, 2, 1 })]
    [TestCase(new[] { 3, 4, 2 }, 7, new[] { 2, 3, 2 })]
    [TestCase(new[] { 1, 1 }, 1, new[] { 0, 1 })]
    [TestCase(new[] { 1, 1, 1, 1 }, 2, new[] { 1, 0, 0, 1 })]
    public void Layers_share_the_path(int[] rooms, int desired, int[] expected)
    {
        var plans = Enumerable.Range(0, 40).Select(seed => Plan(Rooms(rooms), desired, seed)).ToArray();
        Assert.That(plans, Has.Some.EqualTo(expected));
        Assert.That(plans.Select(p => p.Sum()), Is.All.EqualTo(desired));
    }

    [Test]
    public void Obligatory_rooms_lengthen_the_path()
    {
        var rooms = Rooms(1, 1);
        rooms[1].spawnPriority = 1;
        Assert.That(Plan(rooms, 0, seed: 1), Is.EqualTo(new[] { 0, 1 }));
    }

    private static int[] Plan(RoomConfig[] rooms, int desired, int seed)
    {
        using var scope = GameRandom.Scope(new(seed));
        var set = new RoomConfigSet(rooms, 0);
        set.GetOptimalMainPathRoomCountForLayers(desired);
        return [.. set.Planned.Where(l => l.Key > 0).OrderBy(l => l.Key).Select(l => l.Value)];
    }

    /// <param name="largePart">With 0 all rollbacks are small.</param>
    [TestCase(3), TestCase(0)]
    public void After_any_way_back_the_plan_is_that_of_its_last_snapshot(int largePart)
    {
        using var scope = GameRandom.Scope(new(5));
        var zone = Zone("Marsh_Detective_2");
        var state = new ZoneGenerationState(zone.rooms, 5, 1, new() { largeRollbackPart = largePart, maxSmallRollbacksBeforeLarge = 5 });
        var plans = new List<string>();
        for (int i = 0; i < 200; i++)
        {
            if (plans.Count > 0 && RandomHelper.Dice(45))
            {
                bool isBack = state.RollBack();
                Assert.That(isBack, Is.EqualTo(plans.Count > 1));
                if (!isBack) continue;
                plans.RemoveRange(state.rooms.Count, plans.Count - state.rooms.Count);
                Assert.That(Text(), Is.EqualTo(plans[^1]));
                continue;
            }
            var room = state.mainPathRoomConfigSet.GetCurLayerMainPathRooms() is [var next, ..] ? next : zone.rooms[0];
            state.mainPathRoomConfigSet.MarkMainPathRoomAsUsed(room);
            state.AddRoom(new(i * 30, 0), room, RoomAssignment.MainPath);
            state.planned0LayerRoomsCounter++;
            state.TakeSnapshot();
            plans.Add(Text());
        }
        Assert.That(state.largeRollbackCounter > 0, Is.EqualTo(largePart > 0));

        string Text() =>
            string.Join(", ", state.rooms.Select(r => r.ToString()).Concat(state.mainPathRoomConfigSet.GetZeroLayerRooms().Select(r => r.roomName)))
                + state.planned0LayerRoomsCounter;
    }
}
