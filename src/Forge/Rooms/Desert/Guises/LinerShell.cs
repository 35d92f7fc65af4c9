using static Forge.Canvas;
using static Forge.Sandwork;

namespace Forge;

/// <summary>The boards of the deck, and the view from its rail.</summary>
public sealed class LinerShell() : Furnishing("Liner")
{
    private protected override void Furnish()
    {
        Floor(() => Picture.Of(Floors.Size, Floors.Size, Deck));
        Wall(() => DesertShell.Face(Sea), DesertShell.Quoins);
        Flat("Shuffleboard", Picture.Of(122, 58, Shuffleboard));
        Strewn("Ring", ".kll.", "k...l", "k...k", ".lkk.");
        Strewn("Glove", "m.m.m", "mmmmm", ".mmml", ".lll.");
        Strewn("Cap", ".TUUT.", "TUUUUT", "TTTTTT", ".mmmm.");
    }

    /// <summary>Bleached boards with sand between them.</summary>
    private static uint Deck(int x, int y)
    {
        const int Wide = 8;
        int board = y / Wide, across = y % Wide, along = (x + (int)(Noise.At(board, 3, 5) * 64)) % Floors.Size;
        float sand = Noise.Cloud(x / 32f, y / 16f, 14, 4, 8) + Noise.At(x, y, 1) * .05f;
        bool isGap = across >= Wide - 2 || along % 64 == 0;
        if (isGap || sand > .66f) return Picture.Mix(Sand(isGap && sand < .7f ? .2f : 1.4f), Tone("ghoul", 1.6f), .35f);
        float step = 1.9f + Noise.At(board, along / 64, 8) * .35f + (across == 0 ? .35f : Noise.Smooth(x / 16f, 0, board, 8) > .7f ? -.25f : 0);
        return along % 64 is 3 or 61 && across is 2 or 3 ? Tone("stone", 1) : Picture.Mix(Tone("ghoul", step - .15f), Tone("coat", step), .35f);
    }

    /// <summary>Sky, horizon and swell behind a white rail, as far as the paint has held.</summary>
    private static uint Sea(int x, int y)
    {
        const int Horizon = 27, Rail = 37;
        if (y >= Rail && (y - Rail) % 7 < 2 || y > Rail && x % 32 < 3) return Tone("bone", y == Rail || x % 32 == 0 ? 3.4f : 2.2f);
        if (Noise.Cloud(x / 16f, y / 10f, 8, 8) > .73f) return Sandstone(2.6f);
        bool isCloud = Noise.Cloud(x / 16f, y / 3f, 3, 8) > .62f;
        if (y < Horizon) return isCloud ? Tone("stone", 4.2f) : Picture.Mix(Tone("blue", 2.9f), Tone("stone", 3.6f), y * .02f);
        int line = y - Horizon, swell = (int)MathF.Round(MathF.Sin(x * MathF.Tau / 32 + line / 5 * 2.3f) * 1.3f);
        bool isCrest = line > 2 && (line + swell + 5) % 5 == 0 && Noise.Smooth(x / 8f, line / 5, 4, 16) > .4f;
        return isCrest ? Tone("blue", 3.6f) : Picture.Mix(Tone("blue", 2.1f), Tone("sea", 2.3f), line * .025f);
    }

    /// <summary>The score stands at five passengers to two.</summary>
    private static uint Shuffleboard(int x, int y)
    {
        foreach (var (i, j, side) in new[] { (30, 22, "red"), (47, 36, "red"), (62, 27, "blue"), (88, 30, "red"), (20, 40, "blue") })
            if (float.Hypot(x - i, (y - j) * 1.3f) is < 5.5f and var away) return Tone(side, away > 4 ? .8f : 1.9f);
        float half = 28 * (1 - x / 122f), across = MathF.Abs(y - 28.5f);
        if (across > half) return 0;
        bool isLine = across > half - 2 || x < 2 || x % 30 < 2 || across < 1 && x < 60;
        return isLine && Noise.At(x / 2, y / 2, 3) > .12f ? Tone("bone", 2) : 0;
    }
}
