using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Draws trails, lines and particles.</summary>
internal sealed class StrokePainter(Brush brush, SpritePainter sprites, Texture2D white)
{
    private readonly SpriteBatch batch = brush.Batch;
    private readonly List<TrailView.Knot> knots = [];

    public void Draw(TrailView trail)
    {
        knots.Clear();
        trail.Read(knots);
        for (int i = 0; i + 1 < knots.Count; i++)
        {
            var (from, to) = (ToPixels(knots[i].place), ToPixels(knots[i + 1].place));
            Stroke(from, to, trail.width * knots[i + 1].left, brush.Lit(trail, trail.ColorAt(1 - knots[i].left), to));
        }
    }

    public void Draw(LineView line)
    {
        for (int i = 0; i + 1 < line.points.Count; i++)
        {
            var (from, to) = (ToPixels(line.Object.ToWorld(line.points[i])), ToPixels(line.Object.ToWorld(line.points[i + 1])));
            Stroke(from, to, line.width, brush.Lit(line, line.color, from));
        }
    }

    public void Draw(Particles particles)
    {
        if (particles.cloud is { } cloud)
        {
            Draw(particles, cloud);
            return;
        }
        var picture = Sprites.Find(particles.sprite);
        for (int i = 0; i < particles.motes.Count; i++)
        {
            var mote = particles.motes[i];
            var at = PixelGrid.ToPixels(mote.place).ToVector2();
            var color = brush.Lit(particles, particles.ColorAt(mote.spent), at);
            if (picture == null) batch.Draw(white, at, color);
            else batch.Draw(sprites.PageOf(picture), at - new Vector2(picture.pivotX, picture.pivotY), SpritePainter.SourceOf(picture), color);
        }
    }

    /// <summary>All puffs are under the same light, or their edges would show.</summary>
    private void Draw(Particles particles, Cloud cloud)
    {
        var foot = ToPixels(particles.Object.position);
        float middle = 0;
        for (int i = 0; i < particles.motes.Count; i++) middle += particles.motes[i].place.Y / particles.motes.Count;
        for (int tone = 0; tone < Cloud.Tones; tone++)
        {
            var color = brush.Lit(particles, cloud.ColorOf(tone), foot);
            for (int i = 0; i < particles.motes.Count; i++)
            {
                var puff = particles.motes[i];
                if (tone == Cloud.Tones - 1 && puff.place.Y < middle || cloud.Draw(puff, tone) is not ({ } picture, var shift)) continue;
                var at = PixelGrid.ToPixels(puff.place) - new Point(picture.pivotX + shift, picture.pivotY + shift);
                batch.Draw(sprites.PageOf(picture), at.ToVector2(), SpritePainter.SourceOf(picture), color);
            }
        }
    }

    private void Stroke(Vector2 from, Vector2 to, float width, Color color)
    {
        var way = to - from;
        float pixels = MathF.Max(1, MathF.Round(width * PixelGrid.PixelsPerUnit));
        batch.Draw(white, from, null, color, MathF.Atan2(way.Y, way.X), new Vector2(0, .5f), new Vector2(way.Length(), pixels), SpriteEffects.None, 0);
    }

    private static Vector2 ToPixels(Vector2 place) => new(place.X * PixelGrid.PixelsPerUnit, -place.Y * PixelGrid.PixelsPerUnit);
}
