namespace Forge;

/// <summary>Arcs that run out of a roaring mouth, which faces right.</summary>
internal sealed class Bellow() : Family(Page.Scene)
{
    private const int Frames = 4, Reach = 44;                       // pixels
    private const float Nearest = 13, Gap = 10, Cone = .6f;         // pixels; radians to each side

    public override void Fill(Sketchbook book) => book.Add(new Film(Name, Frames, 60) { Loops = true }, frame => Picture.Of(Reach * 2, Reach * 2, (x, y) =>
    {
        float across = x + .5f - Reach, up = y + .5f - Reach, distance = MathF.Sqrt(across * across + up * up), spent = distance / Reach;
        float off = MathF.Abs(MathF.Atan2(up, across)) / (Cone * (.6f + spent * .5f)), thick = (4.4f - spent * 2.4f) * (1 - off * off);
        float behind = (distance + Gap - frame * Gap / Frames) % Gap;
        if (off > 1 || behind > thick || distance < Nearest || spent > 1) return 0;
        return Picture.Glowing | Palette.Of("bone", spent < .6f && behind > thick * .4f ? 4 : spent < .8f ? 3 : 2);
    }));
}
