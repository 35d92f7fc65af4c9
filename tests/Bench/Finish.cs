/*
 * Makes the CPU wait for the graphics card: it draws the given texture into a target of one pixel
 * and reads that back, which can't finish before the drawing it depends on.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>Waits until a target is drawn, by reading one pixel that depends on it.</summary>
internal sealed class Finish(GraphicsDevice device) : IDisposable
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
        // The target has to be off the device before its pixel is read.
        device.SetRenderTarget(null);
        pixel.GetData(read);
    }

    public void Dispose()
    {
        pixel.Dispose();
        batch.Dispose();
    }
}
