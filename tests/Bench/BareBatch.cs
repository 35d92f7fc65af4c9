/*
 * Draws the same sprite at a fixed set of random places with a plain SpriteBatch, as a measure to
 * compare other drawing with. The constructor loads the sprite's sheet and draws the places; Draw
 * fills the small target at art resolution, then scales it into the caller's target.
 */
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>The baseline for drawing: one sprite batch draws barrels into a small target, which is then enlarged.</summary>
internal sealed class BareBatch : IDisposable
{
    public const string Sprite = "Props/Barrel";

    private readonly CameraFrame frame;
    private readonly Texture2D page;
    private readonly RenderTarget2D small;
    private readonly SpriteBatch batch;

    public BareBatch(GraphicsDevice device, CameraFrame frame, int count)
    {
        this.frame = frame;
        var sheet = Sprites.Find(Sprite)!.sheet;
        page = new(device, sheet.width, sheet.height);
        // The texture has the default Color format, so the data must hold four bytes a pixel: 8192
        // for a sheet of 64 x 32.
        page.SetData(PackedFile.Read(sheet.pixelFile, sheet.bytes));
        small = new(device, frame.size.X, frame.size.Y);
        batch = new(device);
        // The constant seed gives the same places in each run with the same count and frame size.
        var random = new RandomStream(1);
        Places = [.. Enumerable.Range(0, count).Select(_ => new Vector2(random.Int(0, frame.size.X), random.Int(0, frame.size.Y)))];
    }

    /// <summary>Pixels of art from the upper left corner of the picture.</summary>
    public Vector2[] Places { get; }

    public void Draw(RenderTarget2D target)
    {
        var (device, picture) = (batch.GraphicsDevice, Sprites.Find(Sprite)!);
        var (source, pivot) = (new Rectangle(picture.x, picture.y, picture.width, picture.height), new Vector2(picture.pivotX, picture.pivotY));
        device.SetRenderTarget(small);
        device.Clear(Color.Black);
        batch.Begin(samplerState: SamplerState.PointClamp);
        foreach (var place in Places) batch.Draw(page, place - pivot, source, Color.White);
        // A deferred batch reaches the device only at End, so this must come before the target
        // changes.
        batch.End();
        device.SetRenderTarget(target);
        // Opaque overwrites instead of blending, and point sampling keeps the enlarged pixels
        // sharp.
        batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, SamplerState.PointClamp);
        batch.Draw(small, frame.offset, null, Color.White, 0, Vector2.Zero, frame.scale, SpriteEffects.None, 0);
        batch.End();
        device.SetRenderTarget(null);
    }

    public void Dispose()
    {
        // The device belongs to the caller and stays alive.
        page.Dispose();
        small.Dispose();
        batch.Dispose();
    }
}
