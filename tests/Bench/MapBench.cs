/*
 * Finds the zone with the most rooms, reveals its whole map, and measures what the map costs in
 * the corner and when it opens. Frames with and without the corner map are timed in pairs, and the
 * median with it also serves as the frame of play against which an opening is set. Each Begin
 * resets the world, so the singletons have to be read anew after it.
 */
using Desktop;
using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>The map of the largest zone with everything revealed: opening it on paper, and keeping it in the corner.</summary>
internal sealed class MapBench(SceneRenderer renderer, RenderTarget2D target, Finish end)
{
    private const int WarmUp = 60, Rounds = 250, Openings = 15, Settling = 4, Timed = 6;
    private const float FrameSeconds = 1 / 60f;
    private static readonly string[] Zones = ["Quay_Detective_1", "Marsh_Detective_2", "Ward_Detective_3", "Crypt_Detective_4", "Deep_Detective_5"];

    public void Run()
    {
        // MaxBy starts all five zones to count their rooms and leaves the last one running, so the
        // largest is begun again on the next line.
        string largest = Zones.MaxBy(Begin)!;
        int rooms = Begin(largest);
        MiniMap.Instance!.ShowAll(true, debugMode: false);
        for (int i = 0; i < WarmUp; i++) Frame();
        // Each round times both kinds, so that a slow spell of the machine falls on both and
        // hardly shifts their ratio.
        var pairs = Enumerable.Range(0, Rounds).Select(_ => (without: SteadyFrame(withMap: false), with: SteadyFrame(withMap: true))).ToList();
        double[] times = [Measure.Median([.. pairs.Select(pair => pair.without)]), Measure.Median([.. pairs.Select(pair => pair.with)])];
        long garbageWithout = Measure.Garbage(Rounds, () => Frame(withMap: false));
        // Whatever playing, drawing and waiting allocate by themselves is in both figures and
        // cancels out.
        long garbage = Measure.Garbage(Rounds, () => Frame(withMap: true)) - garbageWithout;
        // The array keeps the order of the openings: the first is reported by itself, and one dear
        // value hardly moves the median of 15.
        double[] openings = [.. Enumerable.Range(0, Openings).Select(_ => OpenAndClose())];
        string opening = Measure.Beside(Measure.Median(openings), times[1], "ms", "a frame of play");
        System.Console.WriteLine($"the map of {largest} ({rooms} rooms) opens in one frame: {opening} (at most 2); first time {openings[0]:0} ms");
        string corner = Measure.Beside(times[1], times[0], "ms", "without it");
        System.Console.WriteLine($"a frame with the corner map: {corner} (at most 1.05); {garbage} bytes more garbage (0)");
        World.Reset();
    }

    /// <summary>Returns the number of rooms.</summary>
    private int Begin(string zone)
    {
        World.Reset();
        Ui.window = target.Bounds.Size;
        Game.Start(new() { zone = zone, seed = 1 });
        while (GamePlayStateManager.Inst is not { isInitialize: true }) World.Step(FrameSeconds);
        return ZoneManager.Instance!.roomCatalog.Count;
    }

    private double OpenAndClose()
    {
        Hands.Press(Key.Tab);
        double time = Measure.Time(Frame);
        if (!MiniMap.Instance!.IsShowing) throw new InvalidOperationException("The map has not opened in the frame of its key");
        MiniMap.Instance.Close();
        for (int i = 0; i < WarmUp; i++) World.Step(FrameSeconds);
        return time;
    }

    /// <summary>The mean of some later frames: switching the map on costs what no frame of play pays, and not all frames cost the same.</summary>
    private double SteadyFrame(bool withMap)
    {
        // Four frames after the switch go untimed, then six are timed as one and divided by six.
        // The inner Frame leaves the map as these four have set it.
        for (int i = 0; i < Settling; i++) Frame(withMap);
        return Measure.Time(() => { for (int i = 0; i < Timed; i++) Frame(); }) / Timed;
    }

    private void Frame(bool withMap)
    {
        MiniMap.Instance!.enabled = withMap;
        MicroMap.Instance!.Object.SetActive(withMap);
        Frame();
    }

    private void Frame()
    {
        World.Step(FrameSeconds);
        renderer.Draw(target);
        end.Wait(target);
    }
}
