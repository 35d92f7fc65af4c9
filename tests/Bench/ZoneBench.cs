using System.Diagnostics;
using Engine;
using ZoneGeneration;

namespace Bench;

/// <summary>How long a large zone takes to plan and to build, what it holds in memory, and what the way from room to room costs.</summary>
public static class ZoneBench
{
    private const string Zone = "Marsh_Detective_2";
    private const int Seeds = 1000;
    private const float Frame = 1 / 60f;

    public static void Run()
    {
        var folder = Storage.folder = Directory.CreateTempSubdirectory("bench").FullName;
        Plan();
        Build(seed: 1);                                             // the first time everything is compiled
        ChangeRooms();
        World.Reset();
        long before = GC.GetTotalMemory(forceFullCollection: true);
        var frames = Build(seed: 2);
        double memory = (GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6;
        System.Console.WriteLine($"building a zone of {ZoneManager.Instance!.roomCatalog.Count} rooms: {frames.Length} frames, "
            + $"{Measure.Median(frames):0.0} ms in the middle, {frames.Max():0.0} ms at most; {memory:0.0} MB with all its content");
        var changes = ChangeRooms();
        System.Console.WriteLine(
            $"a room change without its fades, enemies woken: {Measure.Median(changes):0.0} ms in the middle, {changes.Max():0.0} ms at most");
        World.Reset();
        FirstPlayableFrame(folder);
        Directory.Delete(folder, recursive: true);
    }

    private static ZoneConfig Begin(int seed)
    {
        Marked.Include(typeof(Game).Assembly);
        World.Reset();
        Game.Start(new() { zone = Zone, seed = seed });
        World.Step(Frame);
        var zone = ZoneManager.Instance!.debugZone!;
        // 15 rooms and more
        zone.pathRoomsRange = new(7, 7);
        zone.extraRoomsRange = new(4, 4);
        return zone;
    }

    private static void Plan()
    {
        var zone = Begin(seed: 0);
        int rooms = ZonePlanner.Plan(zone, -1).rooms.Count;
        double[] plans = [.. Enumerable.Range(0, Seeds).Select(seed => Measure.Time(() => ZonePlanner.Plan(zone, seed)))];
        System.Console.WriteLine($"planning a zone of {rooms} rooms: {Measure.Median(plans):0.00} ms, the slowest of {Seeds} seeds {plans.Max():0.0} ms");
    }

    /// <summary>Milliseconds of each frame that builds or decorates a room.</summary>
    private static double[] Build(int seed)
    {
        Begin(seed);
        while (ZoneManager.Instance!.roomCatalog.Count == 0) World.Step(Frame);
        var frames = new List<double>();
        while (!GamePlayStateManager.Inst!.isInitialize) frames.Add(Measure.Time(() => World.Step(Frame)));
        return [.. frames.SkipLast(1)];                             // the last one fills the zone and begins play
    }

    /// <summary>Milliseconds of the arrival in each room, and of its first frame.</summary>
    private static double[] ChangeRooms()
    {
        var zone = ZoneManager.Instance!;
        return [.. zone.roomCatalog.Skip(1).Select(room => room.doors[0]).Select(door => Measure.Time(() =>
        {
            zone.EnterRoom(door.props.room, door.GetPlayerPosition(), door.GetPlayerDirection(), door);
            zone.CallChangeRoom();
            World.Step(Frame);
        }))];
    }

    /// <summary>The real program, until it has built the first zone and drawn it.</summary>
    private static void FirstPlayableFrame(string folder)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "WhatSleepsBelow.dll");
        string[] switches = [program, "--zone", "Mansion_Detective_prolog", "--at", "0.5", "--save", folder, "--shot", Path.Combine(folder, "first.png")];
        var command = new ProcessStartInfo("dotnet", switches) { RedirectStandardOutput = true };
        double time = Measure.Time(() =>
        {
            using var run = Process.Start(command)!;
            run.StandardOutput.ReadToEnd();
        });
        System.Console.WriteLine($"from start to the first playable frame: {time / 1000:0.0} s");
    }
}
