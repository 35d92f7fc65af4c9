/*
 * Times the frame in which a full inventory opens against an ordinary frame of play, both drawn
 * and waited for. Run starts the game on the inventory screen and counts garbage while it is open,
 * then closes and reopens it 15 times, and closes it for good before it times play.
 */
using Desktop;
using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>What a full inventory costs when it opens, and while it is open.</summary>
internal sealed class InventoryBench(SceneRenderer renderer, RenderTarget2D target, Finish end)
{
    private const int WarmUp = 60, Rounds = 200, Openings = 15;
    private const float FrameSeconds = 1 / 60f;

    public void Run()
    {
        World.Reset();
        Ui.window = target.Bounds.Size;
        Game.Start(new() { screen = UIInventoryPlayer.Screen });
        while (!ScreenSample.isAskedOpen) World.Step(FrameSeconds);
        for (int i = 0; i < WarmUp; i++) Frame();
        // The wait for the graphics card may allocate too, so the same number of waits alone is
        // subtracted.
        long garbage = Measure.Garbage(Rounds, Frame) - Measure.Garbage(Rounds, () => end.Wait(target));
        double opening = Measure.Median([.. Enumerable.Range(0, Openings).Select(_ => CloseAndOpen())]);
        ItemWindows.BackToPlay();
        double play = Measure.InTurn(WarmUp, Rounds, Frame)[0];
        System.Console.WriteLine(
            $"a full inventory opens in one frame: {Measure.Beside(opening, play, "ms", "a frame of play")} (at most 2); open, {garbage} bytes a frame (0)");
        World.Reset();
    }

    private double CloseAndOpen()
    {
        ItemWindows.BackToPlay();
        for (int i = 0; i < WarmUp; i++) World.Step(FrameSeconds);
        Hands.Press(Key.I);
        double time = Measure.Time(Frame);
        // A clock that stands still is the sign of an open inventory; without this check a late
        // opening would pass as a cheap one.
        if (Clock.scale > 0) throw new InvalidOperationException("The inventory has not opened in the frame of its key");
        return time;
    }

    private void Frame()
    {
        World.Step(FrameSeconds);
        renderer.Draw(target);
        end.Wait(target);
    }
}
