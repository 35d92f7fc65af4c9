using System.Diagnostics;
using Desktop;
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>Drawing, frames without work, and what a running scene costs.</summary>
public static class PictureBench
{
    private const int Sprites = 2000, WarmUp = 60, Rounds = 200;
    private const float FrameSeconds = 1 / 60f;
    private static readonly Point Screen = new(1280, 720);
    private static readonly string[] Layers = ["Floor", "FloorStains", "Walls", "Player"];

    public static void Run()
    {
        using (var window = new Window()) window.Run();
        Start();
    }

    /// <summary>Lends its graphics device to the measures, then closes.</summary>
    private sealed class Window : Microsoft.Xna.Framework.Game
    {
        private bool isDone;

        public Window() => _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = Screen.X, PreferredBackBufferHeight = Screen.Y };

        protected override void Update(GameTime time)
        {
            if (isDone) return;
            isDone = true;
            global::Game.Start(new());
            using var target = new RenderTarget2D(GraphicsDevice, Screen.X, Screen.Y);
            var renderer = new SceneRenderer(GraphicsDevice);
            DrawCrowd(renderer, target);
            Frames();
            Scene(renderer, target);
            Exit();
        }
    }

    private static void DrawCrowd(SceneRenderer renderer, RenderTarget2D target)
    {
        World.Reset();
        Lighting.ambient = Color.White;
        var picture = Engine.Sprites.Find("Props/Barrel")!;
        SceneObject.Make("Camera").Add<CameraView>();
        var frame = CameraView.Main!.FrameOn(Screen);
        var places = new Vector2[Sprites];
        var random = new RandomStream(1);
        for (int i = 0; i < Sprites; i++)
        {
            places[i] = new Vector2(random.Int(0, frame.Size.X), random.Int(0, frame.Size.Y)) + frame.Corner.ToVector2();
            SceneObject.Make("Barrel", at: new Vector2(places[i].X, -places[i].Y) / PixelGrid.PixelsPerUnit).Add(new SpriteView("Props/Barrel", Layers[i % Layers.Length]));
        }

        var device = renderer.Device;
        using var page = Texture2D.FromFile(device, Path.Combine(Resources.MadeFolder, "Pictures", "Scene.png"));
        using var small = new RenderTarget2D(device, frame.Size.X, frame.Size.Y);
        using var end = new Finish(device);
        using var batch = new SpriteBatch(device);
        var source = new Rectangle(picture.x, picture.y, picture.width, picture.height);
        var origin = new Vector2(picture.pivotX, picture.pivotY) + frame.Corner.ToVector2();
        void Bare()
        {
            device.SetRenderTarget(small);
            device.Clear(Color.Black);
            batch.Begin(samplerState: SamplerState.PointClamp);
            foreach (var place in places) batch.Draw(page, place - origin, source, Color.White);
            batch.End();
            device.SetRenderTarget(target);
            batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, SamplerState.PointClamp);
            batch.Draw(small, frame.Offset, null, Color.White, 0, Vector2.Zero, frame.Scale, SpriteEffects.None, 0);
            batch.End();
            device.SetRenderTarget(null);
        }

        var times = Measure.InTurn(WarmUp, Rounds, () => { renderer.Draw(target); end.Wait(target); }, () => { Bare(); end.Wait(target); });
        Console.WriteLine($"drawing {Sprites} sprites in {Layers.Length} layers: {times[0]:0.00} ms, {times[0] / times[1]:0.00} x a bare sprite batch (at most 1.3)");
    }

    /// <summary>Waits until a target is drawn, by reading one pixel that depends on it.</summary>
    private sealed class Finish(GraphicsDevice device) : IDisposable
    {
        private readonly RenderTarget2D pixel = new(device, 1, 1);
        private readonly SpriteBatch batch = new(device);
        private readonly Color[] read = new Color[1];

        public void Wait(Texture2D drawn)
        {
            device.SetRenderTarget(pixel);
            batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque);
            batch.Draw(drawn, new Rectangle(0, 0, 1, 1), Color.White);
            batch.End();
            device.SetRenderTarget(null);
            pixel.GetData(read);
        }

        public void Dispose()
        {
            pixel.Dispose();
            batch.Dispose();
        }
    }

    private sealed class Idle : Component
    {
        protected override void Frame() { }
    }

    private static void Frames()
    {
        World.Reset();
        for (int i = 0; i < Sprites; i++) SceneObject.Make("Idle").Add<Idle>();
        var times = Measure.InTurn(WarmUp, Rounds, () => World.Step(FrameSeconds));
        Console.WriteLine($"a frame of {Sprites} objects with an empty hook: {times[0]:0.000} ms (below 0.1)");
    }

    private static void Scene(SceneRenderer renderer, RenderTarget2D target)
    {
        World.Reset();
        Scenes.Load("RoomTest");
        void Frame()
        {
            World.Step(FrameSeconds);
            renderer.Draw(target);
        }
        var times = Measure.InTurn(WarmUp, Rounds, Frame);
        Console.WriteLine($"a frame of the lit room: {times[0]:0.00} ms");
        Console.WriteLine($"garbage of a steady frame: {Measure.Garbage(Rounds, () => World.Step(FrameSeconds))} bytes to play, {Measure.Garbage(Rounds, () => renderer.Draw(target))} to draw");
        Console.WriteLine($"memory with the lit room: {Environment.WorkingSet >> 20} MB");
    }

    /// <summary>From the command to a saved picture.</summary>
    private static void Start()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        string[] switches = ["--scene", "RoomTest", "--at", "0", "--save", folder, "--shot", Path.Combine(folder, "first.png")];
        var command = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "WhatSleepsBelow"), switches) { RedirectStandardOutput = true };
        double time = Measure.Time(() => Process.Start(command)!.WaitForExit());
        Directory.Delete(folder, recursive: true);
        Console.WriteLine($"from start to first picture: {time / 1000:0.0} s");
    }
}
