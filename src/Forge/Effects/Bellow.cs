namespace Forge;

/// <summary>Arcs that run out of a roaring mouth, which faces right.</summary>
internal sealed class Bellow() : Family(Page.Scene)
{
    private const int Frames = 4, Reach = 44;                       // pixels
    private const float Nearest = 13, Gap = 10, Cone = .6f;         // pixels; radians to each side

    public override void Fill(Sketchbook book) => book.Add(new Film(Name, Frames, 60) { Loops = true }, frame => Picture.Of(Reach * 2, Reach * 2, (x, y) =>
    {
        float across = x + .5f - Reach, up = y + .5f - Reach, distance = MathF.Sqrt(across * across + up * up), spent = distance / Reach;
        bool isArc = (distance + Gap - frame * Gap / Frames) % Gap < 2.6f - spent * 1.5f;
        if (!isArc || distance < Nearest || spent > 1 || MathF.Abs(MathF.Atan2(up, across)) > Cone) return 0;
        return Noise.Smooth(x * .4f, y * .4f, frame) < spent - .5f ? 0 : Picture.Glowing | Palette.Of("bone", spent < .6f ? 4 : 2);
    }));
}
