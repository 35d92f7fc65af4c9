using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// Whatever lies over the finished scene, like the interface. Add it to <see cref="GameWindow.Overlays"/>; it is called once a frame after the scene,
/// with the window (or the target of a saved picture) already set, and begins and ends the batch itself.
/// </summary>
public interface IOverlay
{
    /// <param name="size">Pixels of the window.</param>
    /// <param name="scale">Window pixels for one pixel of interface art, always whole.</param>
    void Draw(GraphicsDevice device, SpriteBatch batch, Point size, int scale);
}
