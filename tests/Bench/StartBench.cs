/*
 * Starts whole programs as child processes and times each from launch to exit, watching its memory
 * meanwhile. Run sets the game, told to save a picture, against this very program under the bare
 * switch, which leads through Program to ShowBare and a window of one frame. Watch starts them
 * with dotnet from the folder of the running program, so their dlls have to lie there.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>From the command to the first picture, beside a program that opens a window and no more.</summary>
public static class StartBench
{
    public const string BareSwitch = "--bare";
    private const int Rounds = 5, LookEvery = 5;                    // milliseconds

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        var picture = Path.Combine(folder, "first.png");
        string[] shot = ["--save", folder, "--shot", picture];
        var bare = Watch("Bench", [BareSwitch, picture]);
        var title = Watch("WhatSleepsBelow", [.. shot, "--at", "0"]);
        var zone = Watch("WhatSleepsBelow", [.. shot, "--at", "5", "--zone", "Crypt_Detective_4", "--seed", "1"]);
        Directory.Delete(folder, recursive: true);
        System.Console.WriteLine($"from start to first picture: {Measure.Beside(title.Seconds, bare.Seconds, "s", "a bare window")} (at most 2.5)");
        System.Console.WriteLine($"memory at most, in a zone: {Measure.Beside(zone.Megabytes, bare.Megabytes, "MB", "a bare window")} (at most 3)");
    }

    public static void ShowBare(string file)
    {
        using var window = new BareWindow(file);
        window.RunOneFrame();
    }

    private static (double Seconds, double Megabytes) Watch(string program, string[] switches)
    {
        // The highest reading of all five runs, not a median. It is taken about every 5 ms, so a
        // shorter peak can be missed.
        long most = 0;
        double time = Measure.InTurn(0, Rounds, () =>
        {
            string file = Path.Combine(AppContext.BaseDirectory, program + ".dll");
            using var run = Process.Start(new ProcessStartInfo("dotnet", [file, .. switches]) { RedirectStandardOutput = true })!;
            // The redirected output has to be drained, or a child that fills the pipe would block
            // and never exit.
            _ = run.StandardOutput.ReadToEndAsync();
            while (!run.WaitForExit(LookEvery)) most = Math.Max(most, MemoryOf(run));
            // A child that fails early would otherwise count as a quick start.
            if (run.ExitCode != 0) throw new InvalidOperationException($"{program} has ended with {run.ExitCode}");
        })[0];
        // The shift by 20 turns bytes into whole megabytes: 157286400 becomes 150.
        return (time / 1000, most >> 20);
    }

    private static long MemoryOf(Process run)
    {
        // Process keeps the figures it has once read, so without Refresh the first would come back
        // each time.
        run.Refresh();
        try { return run.WorkingSet64; }
        catch (InvalidOperationException) { return 0; }             // it has just ended
    }

    private sealed class BareWindow : Microsoft.Xna.Framework.Game
    {
        private readonly string file;

        public BareWindow(string file)
        {
            this.file = file;
            _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1280, PreferredBackBufferHeight = 720 };
        }

        protected override void Update(GameTime time)
        {
            using var target = new RenderTarget2D(GraphicsDevice, GraphicsDevice.Viewport.Width, GraphicsDevice.Viewport.Height);
            GraphicsDevice.SetRenderTarget(target);
            GraphicsDevice.Clear(Color.Black);
            // The target is taken off the device before its pixels are read for the file.
            GraphicsDevice.SetRenderTarget(null);
            using var stream = File.Create(file);
            target.SaveAsPng(stream, target.Width, target.Height);
        }
    }
}
