namespace Forge;

/// <summary>What the Ghoul's blows and his roar leave in the air.</summary>
internal sealed class Clawmarks() : Family(Page.Scene)
{
    private const int RoarReach = 80;                               // pixels: as far as it is felt

    public override void Fill(Sketchbook book)
    {
        Claws(book, "Clawmark", "bone", radius: 22);
        Claws(book, "ClawmarkGreen", "green", radius: 22);
        Claws(book, "Rend", "gold", radius: 29);
        book.Add(new Film("GhoulRoar", 7, 60) { End = ["OnAnimationEnd"] }, Roar);
    }

    /// <summary>Three gashes side by side, the middle one the longest, as a paw draws them.</summary>
    private static void Claws(Sketchbook book, string name, string ramp, int radius) =>
        book.Add(new Film(name, Brush.TraceFrames, Brush.TraceTimes) { End = ["OnAnimationEnd"] }, frame =>
    {
        int size = radius * 2 + 4;
        var picture = new Picture(size, size);
        var gashes = new (float From, float To)[] { (-.75f, 1.05f), (-1.3f, .95f), (-1, .6f) };
        for (int i = 0; i < gashes.Length; i++)
        {
            var gash = Brush.Crescent(ramp, size, radius, width: .22f, frame, gashes[i].From, gashes[i].To);
            picture.Blit(gash, -(int)(radius * .3f * i), (int)(radius * .06f * i));
        }
        return picture;
    }, (radius * 2, radius + 2));

    /// <summary>Rings of jagged strokes, one behind the other, which thin as they run out.</summary>
    private static Picture Roar(int frame) => Picture.Of(RoarReach * 2 + 8, RoarReach * 2 + 8, (x, y) =>
    {
        float dx = x - RoarReach - 3.5f, dy = (y - RoarReach - 3.5f) / .85f, distance = float.Hypot(dx, dy);
        float around = MathF.Atan2(dy, dx) / MathF.Tau + 1, tooth = MathF.Abs(around * 16 % 1 - .5f) * 2;
        for (int wave = 0; wave < 3; wave++)
        {
            float spent = (frame + 1.4f - wave * 1.3f) / 5, off = MathF.Abs(distance - RoarReach * spent * (.92f + tooth * .08f));
            float thick = (5.8f - wave * 1.2f - spent * 2.6f) * MathF.Min(1, .15f + spent) * Brush.Stroke(around, strokes: 5 - wave, shift: wave * .4f);
            if (spent is < .2f or > 1.05f || off > thick) continue;
            return Picture.Glowing | Palette.Of("bone", off < thick * .5f && wave == 0 ? 4 : 3 - wave / 2);
        }
        return 0;
    });
}
