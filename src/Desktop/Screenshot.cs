using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Plays for some seconds at full speed, then saves a screenshot.</summary>
internal static class Screenshot
{
    private const float FrameSeconds = 1 / 60f;

    public static void Take(SceneRenderer renderer, Point size, float seconds, string file)
    {
        for (float played = 0; played <= seconds; played += FrameSeconds) World.Step(FrameSeconds);
        using var target = new RenderTarget2D(renderer.Device, size.X, size.Y);
        renderer.Draw(target);
        var folder = Path.GetDirectoryName(Path.GetFullPath(file))!;
        Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        target.SaveAsPng(stream, size.X, size.Y);
        Log.Info($"Saved {file}");
    }
}
