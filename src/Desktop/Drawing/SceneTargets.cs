using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// The targets of a frame: the light map, the scene with room for masks, and the scene as the lens shows it.
/// They grow in steps, because a zoom changes the size with every frame.
/// </summary>
internal sealed class SceneTargets(GraphicsDevice device)
{
    /// <summary>Pixels of art along one of the light map. Light is soft, and its shadows are the dearest thing in a frame.</summary>
    public const int LightGrain = 3;

    private const int Step = 64;                                    // pixels
    private RenderTarget2D? lights, scene, finished;

    public RenderTarget2D Lights => lights!;
    public RenderTarget2D Scene => scene!;
    public RenderTarget2D Finished => finished!;

    /// <summary>Resizes the render targets; they get a little larger than asked while the scale is fractional.</summary>
    public Point Fit(Point size, bool isExact)
    {
        var wanted = isExact ? size : new(RoundUp(size.X), RoundUp(size.Y));
        if (scene == null || scene.Width != wanted.X || scene.Height != wanted.Y)
        {
            lights?.Dispose();
            scene?.Dispose();
            finished?.Dispose();
            lights = Make(wanted / new Point(LightGrain) + new Point(1), DepthFormat.None);
            scene = Make(wanted, DepthFormat.Depth24Stencil8);
            finished = Make(wanted, DepthFormat.None);
        }
        return wanted;
    }

    /// <summary>Each pass fills its target, so the device need not clear it first.</summary>
    private RenderTarget2D Make(Point size, DepthFormat depth) =>
        new(device, size.X, size.Y, false, SurfaceFormat.Color, depth, 0, RenderTargetUsage.PreserveContents);

    private static int RoundUp(int length) => (length + Step - 1) / Step * Step;
}
