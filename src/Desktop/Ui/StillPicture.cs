using System.Runtime.InteropServices;
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// A still area of the interface, such as the corner map. Once its pieces have been the same for two frames, one picture of them stands in for them:
/// a software renderer pays for every piece.
/// </summary>
internal sealed class StillPicture
{
    public readonly record struct Stroke(UiPiece piece, Rectangle clip, string? material);

    private const int TrustedFrames = 6;                            // then the pieces are compared again

    private List<Stroke> coming = [];
    private RenderTarget2D? picture;
    private bool isPainted;
    private int scale, comparedAt;

    public List<Stroke> pieces { get; private set; } = [];

    public Rectangle area { get; private set; }

    /// <summary>The pieces have come to rest, and wait to be painted into <see cref="Renew"/>'s picture.</summary>
    public bool isDue { get; private set; }

    public void Add(in Stroke stroke) => coming.Add(stroke);

    public Texture2D? Recent(Rectangle wanted, int wantedScale) =>
        isPainted && wanted == area && wantedScale == scale && Clock.frameCount - comparedAt is >= 0 and < TrustedFrames ? picture : null;

    /// <summary>Ends this frame's pieces. Returns their picture, or null when they must be drawn one by one.</summary>
    public Texture2D? Close(Rectangle newArea, int newScale)
    {
        bool isSame = newArea == area && newScale == scale && CollectionsMarshal.AsSpan(coming).SequenceEqual(CollectionsMarshal.AsSpan(pieces));
        (pieces, coming, area, scale) = (coming, pieces, newArea, newScale);
        coming.Clear();
        comparedAt = Clock.frameCount;
        isPainted &= isSame;
        isDue = isSame && !isPainted;
        return isPainted ? picture : null;
    }

    public RenderTarget2D Renew(GraphicsDevice device)
    {
        (isDue, isPainted) = (false, true);
        if (picture?.Bounds.Size == area.Size * new Point(scale)) return picture;
        picture?.Dispose();
        return picture = new(device, area.Width * scale, area.Height * scale);
    }
}
