using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// The two targets in art pixels: the light map, and the scene with room for masks. They grow in
/// steps, because a zoom changes the size with every frame.
/// </summary>
internal sealed class SceneTargets(GraphicsDevice device)
{
    private const int Step = 64;                                    // pixels
    private RenderTarget2D? lights, scene;

    public RenderTarget2D Lights => lights!;
    public RenderTarget2D Scene => scene!;

    /// <summary>Resizes the render targets; they get a little larger than asked while the scale is fractional.</summary>
    public Point Fit(Point size, bool isExact)
    {
        var wanted = isExact ? size : new(RoundUp(size.X), RoundUp(size.Y));
        if (scene == null || scene.Width != wanted.X || scene.Height != wanted.Y)
        {
            lights?.Dispose();
            scene?.Dispose();
            lights = new(device, wanted.X, wanted.Y);
            scene = new(device, wanted.X, wanted.Y, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        }
        return wanted;
    }

    private static int RoundUp(int length) => (length + Step - 1) / Step * Step;
}
