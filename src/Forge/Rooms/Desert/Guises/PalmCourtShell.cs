using static Forge.Canvas;
using static Forge.Sandwork;

namespace Forge;

/// <summary>The tiles of the palm court and the arches around it.</summary>
public sealed class PalmCourtShell() : Furnishing("PalmCourt")
{
    private protected override void Furnish()
    {
        Floor(() => Picture.Of(Floors.Size, Floors.Size, Stars));
        Wall(() => DesertShell.Face(Arcade), DesertShell.Quoins);
        Flat("Basin", Rounds.Of(116, 70, Basin));
        Strewn("Spoon", "33......", "34422222", "33......");
        Strewn("Frond", "..B.B.B.", "BCCCCCCC", "..B.B.B.");
        Strewn("Saucer", ".3553.", "355553", ".2332.");
    }

    /// <summary>Eight-pointed stars with crosses between them.</summary>
    private static uint Stars(int x, int y)
    {
        int i = Math.Abs(x % 32 - 16), j = Math.Abs(y % 32 - 16), star = Math.Min(Math.Max(i, j) * 10, (i + j) * 7);
        float wear = Noise.Cloud(x / 16f, y / 16f, 4, 8, 8) > .6f ? -.25f : 0;
        if (star is > 98 and < 112) return Tone("sea", .8f);
        if (star <= 98) return Picture.Mix(Tone("sea", 1.4f + wear), Tone(i + j < 5 ? "gold" : "stone", i + j < 5 ? 1.2f : 1.6f), .4f);
        return Picture.Mix(Tone("ghoul", 1.45f + wear), Tone("sea", 1.3f), .45f);
    }

    /// <summary>Horseshoe arches over a tiled parapet, and a dusk that comes from nowhere.</summary>
    private static uint Arcade(int x, int y)
    {
        const int Spring = 26, Sill = 40;
        int i = x % 32 - 16;
        float away = float.Hypot(i + .5f, y - Spring), inside = y < Spring + 5 ? away : MathF.Abs(i + .5f) + 2.5f;
        bool isGrout = (x + y) % 8 == 0 || (x - y + 64) % 8 == 0, isStar = y < 30 && Noise.At(x, y, 7) > .985f;
        if (y >= Sill + 2) return isGrout ? Tone("bone", 1.8f) : Tone((x + y) / 8 % 2 == 0 ? "sea" : "green", 2);
        if (y >= Sill) return Tone("bone", 3);
        if (inside < 10.5f) return isStar ? Tone("bone", 4) : y > 33 ? Tone("red", 2.2f) : Tone("blue", 1.1f + y * .045f);
        if (inside < 12) return Tone("wood", 1);
        if (y < Spring + 5 && away < 17) return (int)(MathF.Atan2(y - Spring, i + .5f) * 4.5f + 40) % 2 == 0 ? Tone("red", 2.2f) : Tone("bone", 2.8f);
        return Tone("bone", y % 5 == 0 ? 1.5f : 2.1f);
    }

    /// <summary>The carp have got used to it.</summary>
    private static uint Basin(Rounds.Spot at)
    {
        if (at.Away > .84f) return at.Away > .9f ? Tone("bone", at.Turn * 24 % 1 < .1f ? .8f : 1.7f) : Tone("sea", .6f);
        foreach (var (x, y, way) in new[] { (34, 28, 1), (74, 24, -1), (60, 48, 1) })
        {
            float along = (at.X - x) * way, across = MathF.Abs(at.Y - y - along * along * .02f);
            if (along is > -13 and < 9 && across < (along < -7 ? -.5f - (along + 7) * .6f : 4.4f * MathF.Sqrt(1 - along * along / 81)))
                return Picture.Mix(along is > -1 and < 4 ? Tone("bone", 2.2f) : Tone("red", across < 1 ? 1.8f : 2.7f), Sand(1.5f), .3f);
            if (along is < -13 and > -26 && across is > 1.5f and < 3) return Sand(.4f);
        }
        return Sand(1.2f + MathF.Sin(at.Away * 40) * .25f);
    }
}
