using static Forge.Canvas;
using static Forge.StationBook;

namespace Forge;

/// <summary>The track below the platform, and the last train that stands on it.</summary>
public sealed class HallTrack() : Family(Page.Scene)
{
    private const int Length = 128, Depth = 104, Coach = 168;       // pixels

    public override void Fill(Sketchbook book)
    {
        book.Add("Props/Hall/Track", 0, 0, () => Picture.Of(Length, Depth, Track));
        book.Sketch("Props/Hall/Buffer", () => Drawn(Buffer));
        book.Sketch("Props/Hall/Coach", () => Drawn(Carriage, isLarge: true), (Coach / 2, 0), isLarge: true);
        book.Sketch("Props/Hall/Engine", () => Drawn(Engine, isLarge: true), (Coach / 2, 0), isLarge: true);
    }

    /// <summary>The platform's brick face, ballast, sleepers and two rails. Of the third there are only the insulators.</summary>
    private static uint Track(int x, int y)
    {
        const int Face = 20;
        if (y < Face) return Tone("red", y < 3 || y % 5 == 4 || (x + y / 5 * 8) % 16 == 0 ? 0 : .9f - y / 40f + Noise.At((x + y / 5 * 8) / 16, y / 5) * .4f);
        uint colour = y switch
        {
            40 or 66 => Tone("stone", 5),
            41 or 67 => Tone("stone", 3.6f),
            42 or 43 or 68 or 69 => Tone("wood", 1.2f),
            44 or 70 => Tone("stone", 0),
            > 24 and < 30 when x % 32 is > 5 and < 11 => Tone("bone", y % 2 == 0 ? 1.6f : 3),
            > 33 and < 78 when x % 16 < 8 => Tone("wood", x % 16 == 7 || y == 77 ? .3f : y is 38 or 64 or 46 or 72 && x % 16 is 3 or 4 ? 3
                : 1.5f + Noise.Smooth(x, y / 7f, 3) * .7f),
            _ => Tone("stone", .5f + MathF.Round(Noise.At(x / 2, y / 2, 6) * Noise.At(x / 3, y / 2, 9) * 3) * .65f),
        };
        return Picture.Mix(colour, Palette.Ink, Math.Clamp((y - 76) / 27f, 0, 1));
    }

    private static void Buffer(Canvas c)
    {
        foreach (int y in new[] { 26, 0 })
        {
            c.Line("stone", 2, -10, y, 4, y + 12, 3);
            c.Post("stone", 2.2f, 3, y, 4, 14);
        }
        c.Paint(5, 6, 7, 40, (i, j) => Tone(j / 6 % 2 == 0 ? "red" : "bone", i < 4 ? 2.8f : 1.8f));
        foreach (int y in new[] { 12, 36 }) c.Oval("stone", 3.4f, 14, y, 3, 4);
        c.Globe(8, 49, 3, "red");
    }

    private static void Carriage(Canvas c)
    {
        c.Box("stone", 1, -5, 12, Coach + 10, 3);
        foreach (int x in new[] { 20, 42, Coach - 42, Coach - 20 }) Wheel(c, x, 8);
        c.Panel("red", 1.6f, 2, 12, Coach - 4, 17);
        c.Panel("bone", 2.6f, 2, 29, Coach - 4, 19);
        foreach (int y in new[] { 15, 27 }) c.Box("gold", 2.6f, 4, y, Coach - 8, 1);
        for (int x = 9; x < Coach - 18; x += 22)
        {
            c.Panel("wood", 2, x, 30, 18, 16);
            c.Paint(x + 2, 32, 14, 12, (i, j) => Math.Min(i, 13 - i) < j / 3 ? Tone("red", 2.2f) : Glow("gold", j < 3 ? 2 : 2.6f));
            c.Box("gold", 3, x + 8, 21, 3, 1);
        }
        c.Paint(0, 48, Coach, 20, (i, j) => Math.Min(i, Coach - 1 - i) < Math.Abs(j - 6) / 4 ? 0
            : Tone("stone", j == 0 ? .5f : (i % 22 == 6 ? 1.3f : 1.8f) + MathF.Sin(j / 5.5f) * .9f));
        for (int x = 18; x < Coach; x += 44) c.Oval("gold", 2, x, 60, 3, 3);
    }

    private static void Engine(Canvas c)
    {
        c.Box("stone", 1, -5, 12, 10, 3);
        c.Paint(44, 24, 104, 34, (i, j) => i > 84 ? Tone("stone", .8f + MathF.Sin(j / 13f) * 1.4f)
            : i % 22 is 16 or 17 ? Tone("gold", 1.6f + MathF.Sin(j / 13f) * 1.6f) : Tone("sea", j is 22 or 23 ? 3.4f : .5f + MathF.Sin(j / 14f) * 1.9f));
        c.Oval("stone", 1.8f, 148, 41, 6, 16);
        c.Post("stone", 1.8f, 131, 54, 12, 20);
        c.Post("gold", 2.6f, 129, 72, 16, 4);
        c.Opening(92, 54, 9, 15, (i, _, _) => Tone("gold", i is > -6 and < -2 ? 3.8f : i < 4 ? 2.8f : 1.8f));
        c.Box("gold", 3, 48, 40, 92, 1);
        c.Panel("sea", 1.9f, 2, 20, 44, 40);
        c.Panel("gold", 2.2f, 12, 39, 24, 18);
        c.Paint(14, 41, 20, 14, (_, j) => Glow(j < 5 ? "gold" : "red", 2.7f));
        c.Oval("gold", 2.8f, 24, 30, 7, 4);
        c.Block("stone", 1.6f, -1, 60, 50, 2, 12);
        c.Panel("red", 2.2f, 0, 19, 160, 5);
        c.Paint(146, 1, 22, 18, (i, j) => i > 21 - j * 2 / 3 || i % 3 == 2 && j > 1 ? 0 : Tone("red", 2));
        foreach (int x in new[] { 36, 68, 100 }) Wheel(c, x, 14);
        Wheel(c, 132, 8);
        c.Panel("stone", 4, 34, 8, 84, 3);
        c.Panel("sea", 1.6f, 116, 9, 24, 11);
        c.Globe(155, 52, 5);
    }

    private static void Wheel(Canvas c, int x, int radius) => c.Paint(x - radius, 0, 2 * radius, 2 * radius, (i, j) =>
    {
        float dx = i - radius + .5f, dy = j - radius + .5f, away = float.Hypot(dx, dy);
        return away > radius ? 0 : away > radius - 2 ? Tone("stone", 3.2f) : away < 2.5f ? Tone("gold", 2.6f)
            : (MathF.Atan2(dy, dx) / MathF.Tau + 1) * 10 % 1 < .4f ? Tone("red", 2.2f) : Tone("stone", 0);
    });
}
