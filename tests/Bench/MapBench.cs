using Desktop;
using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>The map of the largest zone with everything revealed: opening it on paper, and keeping it in the corner.</summary>
internal sealed class MapBench(SceneRenderer renderer, RenderTarget2D target, Finish end)
{
    private const int WarmUp = 60, Rounds = 300, Openings = 15;
    private const float FrameSeconds = 1 / 60f;
    private static readonly string[] Zones = ["Quay_Detective_1", "Marsh_Detective_2", "Ward_Detective_3", "Crypt_Detective_4", "Deep_Detective_5"];

    public void Run()
    {
        string largest = Zones.MaxBy(Begin)!;
        int rooms = Begin(largest);
        MiniMap.Instance!.ShowAll(true, debugMode: false);
        for (int i = 0; i < WarmUp; i++) Frame();
        double[] openings = [.. Enumerable.Range(0, Openings).Select(_ => OpenAndClose())];
        System.Console.WriteLine($"the map of {largest} ({rooms} rooms), from the key to its first picture: {openings[0]:0.0} ms the first time, "
            + $"then {Measure.Median(openings):0.0} ms (at most two frames, 33 ms)");

        var times = Measure.InTurn(WarmUp, Rounds, () => Frame(withMap: true), () => Frame(withMap: false));
        long garbage = Measure.Garbage(Rounds, () => Frame(withMap: true)) - Measure.Garbage(Rounds, () => Frame(withMap: false));
        double cost = times[0] - times[1];
        System.Console.WriteLine(
            $"the corner map: {cost:0.00} ms beside {times[1]:0.00} ms without it, {cost / (FrameSeconds * 1000):P1} of a frame at 60 a second (at most 3 %), "
            + $"{garbage} bytes of garbage (0)");
        World.Reset();
    }

    /// <summary>Returns the number of rooms.</summary>
    private int Begin(string zone)
    {
        World.Reset();
        Ui.Window = target.Bounds.Size;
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
