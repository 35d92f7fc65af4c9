using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// Draws sprites upside down where the floor mirrors. A reflection hides the floor's shine and gives back little of its own colour;
/// it fades with its length, and in water it wavers. All of them share two batches.
/// </summary>
internal sealed class ReflectionPainter(Brush brush, SpritePainter sprites, RoomTextures rooms)
{
    private const int Band = 3, StillBand = 8;                      // rows that are drawn together, in water and elsewhere
    private const float Sway = 1.4f, WaveLength = 13, WaveSpeed = 4;    // pixels; pixels; radians a second
    private const float FreeOpacity = .5f;                          // of one that does not follow the floor
    private static readonly Color Hidden = new(36, 44, 70), Returned = new(112, 122, 146);

    private readonly List<ReflectionView> onFloor = [], free = [];

    public void Draw(List<ReflectionView> views, Rectangle picture, Matrix toTarget)
    {
        onFloor.Clear();
        free.Clear();
        foreach (var view in views)
        {
            if (view.sprite == null || FrameOf(view) is var frame && !frame.Intersects(picture)) continue;
            if (!view.followsFloor) free.Add(view);
            else if (view.strength > 0 || IsMirrored(frame)) onFloor.Add(view);
        }
        Draw(onFloor, toTarget, Blends.DarkMirror);
        Draw(onFloor, toTarget, Blends.Mirror);
        Draw(free, toTarget, BlendState.AlphaBlend);
    }

    private static bool IsFlipped(ReflectionView view) => view.flipX != view.Object.isMirrored;

    /// <summary>The pixels of the world that the whole sprite would cover.</summary>
    private static Rectangle FrameOf(ReflectionView view)
    {
        var frame = new Posture(IsFlipped(view), flipY: true).Frame(view.sprite!);
        frame.Offset(PixelGrid.ToPixels(view.Object.position));
        return frame;
    }

    /// <summary>Probes a matte floor for puddles, at nine places of the reflection.</summary>
    private bool IsMirrored(Rectangle frame)
    {
        for (int across = 0; across <= 2; across++)
            for (int down = 0; down <= 2; down++)
                if (rooms.MirrorAt(frame.Location + new Point(across * frame.Width / 2, down * frame.Height / 2)) > 0) return true;
        return false;
    }

    private void Draw(List<ReflectionView> views, Matrix toTarget, BlendState blend)
    {
        if (views.Count == 0) return;
        brush.Begin(toTarget, blend);
        foreach (var view in views)
        {
            brush.Take(view);
            Draw(view, isShade: blend == Blends.DarkMirror);
        }
        brush.End();
    }

    private void Draw(ReflectionView view, bool isShade)
    {
        var (data, frame) = (view.sprite!, FrameOf(view));
        var flips = SpriteEffects.FlipVertically | (IsFlipped(view) ? SpriteEffects.FlipHorizontally : 0);
        var tint = view.followsFloor ? new(view.color.ToVector4() * Returned.ToVector4()) : view.color;
        var color = isShade ? Hidden : brush.Lit(view, tint, new(frame.Center.X, frame.Top));
        float length = view.reach * data.height, opacity = view.color.A / 255f * (view.followsFloor ? 1 : view.strength * FreeOpacity);
        for (int row = 0, rows; row < Math.Min(data.height, length); row += rows)
        {
            int y = frame.Top + row;
            bool wavers = !view.followsFloor || rooms.IsWater(new(frame.Center.X, y));
            rows = Math.Min(wavers ? Band : StillBand, data.height - row);
            float sway = wavers ? MathF.Round(Sway * MathF.Sin(y * MathF.Tau / WaveLength - Clock.now * WaveSpeed)) : 0;
            float shown = opacity * (1 - row * row / (length * length));
            var source = new Rectangle(data.x, data.y + data.height - row - rows, data.width, rows);
            var faded = isShade ? Brush.Flat(new(color, shown)) : Brush.Faded(color, shown);
            brush.Batch.Draw(sprites.PageOf(data), new Vector2(frame.Left + sway, y), source, faded, 0, Vector2.Zero, 1, flips, 0);
        }
    }
}
