namespace Forge;

/// <summary>
/// What brings light into rooms besides torches: windows and hearths in the wall, and flat
/// things on the floor that nobody takes for an obstacle.
/// </summary>
[InEveryZone]
public sealed class Lamps() : Family(Page.Scene)
{
    private const float FlameSeconds = .11f, BreathSeconds = .3f;

    private static readonly (int X, int Y, int High)[] Stubs = [(13, 17, 5), (7, 20, 3), (18, 22, 2)];

    public override void Fill(Sketchbook book)
    {
        book.Add("Decor/Window", 20, 26, () => Picture.Of(40, 48, Window).Outlined());
        book.Moving("Decor/Hearth", 26, 20, Flame.Frames, FlameSeconds, frame =>
        {
            var hearth = Picture.Of(52, 56, Hearth).Outlined();
            hearth.Blit(Flame.Draw(14, 15, (frame + 2) % Flame.Frames), 14, 34);
            hearth.Blit(Flame.Draw(18, 20, frame), 20, 29);
            hearth.Blit(Picture.Map("..bccb.....bccccb...", "bccbbbccccbbbaabccb.", "aaa#ss#aaaas##saaaaa"), 16, 48);
            return hearth;
        });
        book.Moving("Decor/Candles", 14, 19, Flame.Frames, FlameSeconds, Candles);
        book.Moving("Decor/Lichen", 22, 14, Flame.Frames, BreathSeconds, frame => Picture.Of(44, 28, (x, y) => Lichen(x, y, frame)));
    }

    /// <summary>Night behind six panes, between curtains.</summary>
    private static uint Window(int x, int y)
    {
        float away = MathF.Abs(x - 19.5f), curtain = y < 28 ? 7 + y * y / 110f : 14 - (y - 28) / 6f;
        if (y is < 1 or > 44 || away > 18) return 0;
        if (y < 3) return Floors.Tone("gold", 4 - y * 1.2f);
        if (away > curtain) return y is 28 or 29 ? Floors.Tone("gold", 2.5f) : Floors.Tone("red", (int)(away - curtain / 2) % 3 == 0 ? 1 : 2);
        if (y > 38) return y > 41 ? 0 : Floors.Tone("wood", y == 39 ? 4 : 2);
        if (away < 1 || away > 12 || y % 12 == 3) return Floors.Tone("wood", 1);
        bool isMoon = (x - 24) * (x - 24) + (y - 10) * (y - 10) < 9, isHill = y > 32 + MathF.Sin(x * .4f) * 2;
        return Picture.Glowing | Palette.Of("blue", isMoon ? 4 : isHill ? 0 : y + (x + y) % 2 * 4 < 22 ? 2 : 1);
    }

    private static uint Hearth(int x, int y)
    {
        float away = MathF.Abs(x - 25.5f);
        if (y is < 14 or > 54 || away > (y < 18 || y > 50 ? 24 : 21)) return 0;
        if (y < 19 || y > 50) return Floors.Tone("stone", y is 14 or 51 ? 4.4f : y == 18 ? 1 : 3);
        if (away < 14 && y > 24 + away * away / 40) return Floors.Tone("wood", y > 36 && y % 4 != 0 ? 1 : 0);
        return Floors.Tone("stone", y % 7 == 4 || (x + y / 7 * 4) % 9 == 0 ? 1.6f : 3);
    }

    private static Picture Candles(int frame)
    {
        var candles = new Picture(28, 28);
        candles.Blit(Decals.Patch(24, 12, 3, .5f, Palette.Of("bone", 1)), 2, 14);
        foreach (var (x, y, high) in Stubs)
        {
            candles.Box(x, y - high, 2, high, Palette.Of("bone", 3));
            candles.Box(x + 2, y - high, 1, high, Palette.Of("bone", 2));
            candles.Blit(Flame.Draw(3, 5, (frame + high) % Flame.Frames, Flame.Fire[2..]), x, y - high - 5);
        }
        return candles;
    }

    private static uint Lichen(int x, int y, int frame)
    {
        float dx = (x - 22) / 22f, dy = (y - 14) / 14f, thick = .8f - MathF.Sqrt(dx * dx + dy * dy) + (Noise.Cloud(x / 6f, y / 5f, 4) - .5f);
        var cushion = Facet.At(x / 5f, y / 4f, 8, 20);
        if (thick < .1f || cushion.Edge < .14f) return 0;
        bool shines = cushion.Edge > .45f && thick > .25f;
        return shines
            ? Picture.Glowing | Palette.Of("sea", (int)(cushion.Shade * 8 + frame) % Flame.Frames == 0 ? 4 : 3)
            : Floors.Tone("sea", cushion.Slope > 0 ? 2 : 1.2f);
    }
}
