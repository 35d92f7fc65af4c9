/*
 * Runs the measures that need a graphics device, in a window that does them all in its first
 * Update and then exits. The renderer, the off-screen target and the Finish are made once there
 * and lent to each measure, which Chosen runs by name. DrawCrowd sets the renderer against a bare
 * sprite batch with the same sprites, and Zone splits a frame of the real game into playing and
 * drawing. Storage points to a temporary folder from before the window opens until it has closed.
 */
using Desktop;
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>What drawing costs, and a whole frame of the game.</summary>
public static class PictureBench
{
    private const int Sprites = 2000, WarmUp = 60, Rounds = 200;
    private const float FrameSeconds = 1 / 60f;
    private static readonly Point Screen = new(1280, 720);
    private static readonly string[] Layers = ["Floor", "FloorStains", "Walls", "Player"];

    public static void Run()
    {
        Storage.folder = Directory.CreateTempSubdirectory("bench").FullName;
        using (var window = new Window()) window.Run();
        Directory.Delete(Storage.folder, recursive: true);
    }

    /// <summary>Lends its graphics device to the measures, then closes.</summary>
    private sealed class Window : Microsoft.Xna.Framework.Game
    {
        private bool isDone;

        public Window() => _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = Screen.X, PreferredBackBufferHeight = Screen.Y };

        protected override void Update(GameTime time)
        {
            // Exit lets the current tick finish and Update may be called again, so the flag is set
            // before the work begins and keeps it from running twice.
            if (isDone) return;
            isDone = true;
            global::Game.Start(new());
            using var target = new RenderTarget2D(GraphicsDevice, Screen.X, Screen.Y);
            var renderer = new SceneRenderer(GraphicsDevice);
            using var end = new Finish(GraphicsDevice);
            Chosen.Run("crowd", () => DrawCrowd(renderer, target, end));
            Chosen.Run("garbage", () => Zone(renderer, target, end));
            Chosen.Run("rooms", new RoomBench(renderer, target, end).Run);
            Chosen.Run("gods", new RoomBench(renderer, target, end).RunGods);
            Chosen.Run("map", new MapBench(renderer, target, end).Run);
            Chosen.Run("inventory", new InventoryBench(renderer, target, end).Run);
            Exit();
        }
    }

    private static void DrawCrowd(SceneRenderer renderer, RenderTarget2D target, Finish end)
    {
        World.Reset();
        Lighting.ambient = Color.White;
        // The camera has to exist before the next line, which reads it through CameraView.main.
        SceneObject.Make("Camera").Add<CameraView>();
        var frame = CameraView.main!.FrameOn(Screen);
        using var bare = new BareBatch(renderer.Device, frame, Sprites);
        // Scaling and shifting a place into the frame before ToWorld aims each object at the spot
        // of its bare counterpart. The layers are dealt out in turn: sprite 5 goes to FloorStains.
        foreach (var (i, place) in bare.Places.Index())
            SceneObject.Make("Barrel", at: CameraView.main.ToWorld(place * frame.scale + frame.offset))
                .Add(new SpriteView(BareBatch.Sprite, Layers[i % Layers.Length]));
        // Both sides wait for the graphics card; otherwise only the handing over of commands would
        // be timed.
        var times = Measure.InTurn(WarmUp, Rounds, () => { renderer.Draw(target); end.Wait(target); }, () => { bare.Draw(target); end.Wait(target); });
        System.Console.WriteLine(
            $"drawing {Sprites} sprites in {Layers.Length} layers: {Measure.Beside(times[0], times[1], "ms", "a bare sprite batch")} (at most 1.3)");
    }

    /// <summary>The real game with its interface, the hero standing in the first room of a zone.</summary>
    private static void Zone(SceneRenderer renderer, RenderTarget2D target, Finish end)
    {
        const int untilPlay = 600;                                  // frames
        World.Reset();
        Ui.window = Screen;
        Display.Current.SetSize(Screen.X, Screen.Y, fullScreen: false);
        global::Game.Start(new() { zone = "Mansion_Detective_prolog", seed = 1 });
        // 600 steps of 1/60 s let ten seconds of the game pass before anything is measured.
        for (int i = 0; i < untilPlay; i++) Play();
        // Playing and drawing alternate, so each picture shows a newly played frame.
        var times = Measure.InTurn(WarmUp, Rounds, Play, () => { Draw(); end.Wait(target); });
        System.Console.WriteLine($"a frame of the game at {Screen.X}x{Screen.Y}: {times[0]:0.00} ms to play, {times[1]:0.00} ms to draw");
        // Physics is stepped alone here, so that its garbage can be taken off that of a whole
        // played frame, which is an estimate from different steps.
        long physics = Measure.Garbage(Rounds, () => Physics.Step(FrameSeconds));
        System.Console.WriteLine(
            $"garbage of a steady frame: {Measure.Garbage(Rounds, Play) - physics} bytes to play, {Measure.Garbage(Rounds, Draw)} to draw (0), "
            + $"besides {physics} of the physics library");
        World.Reset();

        static void Play() => World.Step(FrameSeconds);
        void Draw() => renderer.Draw(target);
    }
}
