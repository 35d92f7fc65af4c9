using System.Numerics;

namespace Forge;

/// <summary>The light that breaks out of a great foe as it dies, and the ring that runs over the floor when it lands.</summary>
internal sealed class Throes() : Family(Page.Scene)
{
    private const int Reach = 64, Beams = 9, Flickers = 4, RingFrames = 6;
    private const float FloorSlant = .55f;                          // height of a circle on the floor, for a width of 1
    private static readonly uint Core = Palette.Of("bone", 4), Edge = Palette.Of("bone", 2);

    public override void Fill(Sketchbook book)
    {
        book.Add(new Film("Throes", Flickers, 70) { Loops = true }, Rays);
        book.Add(new Film("Shockwave", RingFrames + 1, 40, 45, 55, 65, 75, 90), Ring);
    }

    /// <summary>Thin wedges of unequal length that fray into a chequer at their ends.</summary>
    private static Picture Rays(int frame) => Picture.Of(Reach * 2, Reach * 2, (x, y) =>
    {
        var way = new Vector2(x + .5f - Reach, y + .5f - Reach);
        float around = (MathF.Atan2(way.Y, way.X) / MathF.Tau + .5f) * Beams;
        int beam = (int)around % Beams;
        float aside = MathF.Abs(around % 1 - .25f - .5f * Noise.At(beam, frame / 2)), width = .04f + .09f * Noise.At(beam, frame, 1);
        float along = way.Length() / (Reach * (.55f + .45f * Noise.At(beam, frame, 2)));
        bool isFrayed = along > .6f && (x + y) % 2 == 0 || along > .85f && y % 2 == 0;
        return along > 1 || aside > width || isFrayed ? 0 : Picture.Solid | (along < .6f ? Core : Edge);
    });

    /// <summary>Dust in gusts. The last frame is empty.</summary>
    private static Picture Ring(int frame) => Picture.Of(Reach * 2, Reach * 2, (x, y) =>
    {
        float age = (frame + 1f) / RingFrames, radius = (Reach - 2) * MathF.Sqrt(age);
        float behind = Brush.Gust(new(x + .5f - Reach, (y + .5f - Reach) / FloorSlant), radius, width: 20 - age * 12, wear: age * .25f);
        return frame == RingFrames || behind > 1 ? 0 : Picture.Solid | (behind < .5f - age * .4f ? Core : Edge);
    });
}
