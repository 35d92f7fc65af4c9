using System.Diagnostics;
using Engine;
using ZoneGeneration;

namespace Bench;

/// <summary>How long zones take to plan and rooms to build, and what a built zone holds in memory.</summary>
public static class ZoneBench
{
    private const int Seeds = 1000, LargeZone = 15;
    private const float Frame = 1 / 60f;
    private const string EmptyScene = "ZoneBench";

    [Scene(EmptyScene)]
    private static void BuildNothing() { }

    public static void Run()
    {
        World.Reset();
        Marked.Include(typeof(ZoneBench).Assembly);
        Game.Start(new() { scene = EmptyScene });
        World.Step(Frame);
        var zone = Resources.Load<ZoneConfig>("Zones/Marsh_Detective_2")!;
        (zone.pathRoomsRange, zone.extraRoomsRange) = (new(7, 7), new(4, 4));       // 15 rooms and more
        ZonePlanner.Plan(zone, -1);

        double[] plans = [.. Enumerable.Range(0, Seeds).Select(seed => Time(() => ZonePlanner.Plan(zone, seed))).Order()];
        int rooms = ZonePlanner.Plan(zone, 0).rooms.Count;
        System.Console.WriteLine($"Zones: {rooms} rooms (wanted {LargeZone}) planned in {plans[Seeds / 2]:0.00} ms, the slowest of {Seeds} seeds in {plans[^1]:0.0} ms");

        Build(zone, seed: 1);                                       // the first time everything is compiled and read
        long before = GC.GetTotalMemory(forceFullCollection: true);
        var frames = Build(zone, seed: 2);
        double memory = (GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6;
        System.Console.WriteLine($"Building it: {frames.Count} frames, {frames[frames.Count / 2]:0.0} ms in the middle, {frames[^1]:0.0} ms at most; {memory:0.0} MB of memory");
        World.Reset();
    }

    /// <summary>Milliseconds of each frame, the longest last.</summary>
    private static List<double> Build(ZoneConfig zone, int seed)
    {
        var whole = SceneObject.Make("Zone");
        whole.Add<ZoneManager>();
        bool isDone = false;
        whole.Add<ZoneGenerator>(g => (g.useSeed, g.seed) = (true, seed)).BuildZone(zone, () => isDone = true, () => throw new InvalidOperationException("The zone can't be built"));
        var frames = new List<double>();
        while (!isDone) frames.Add(Time(() => World.Step(Frame)));
        frames.Sort();
        return frames;
    }

    private static double Time(Action what)
    {
        long start = Stopwatch.GetTimestamp();
        what();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
