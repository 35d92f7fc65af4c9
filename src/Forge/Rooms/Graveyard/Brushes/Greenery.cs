using System.Numerics;

namespace Forge;

/// <summary>Yew, turf, gravel and dug earth. All of it repeats after <see cref="Floors.Size"/> pixels, and yew already after a tile.</summary>
internal static class Greenery
{
    private const int Sprig = 4, SprigsPerTile = 8;

    /// <summary>Small sprigs, each lit from the upper left, around a step of green.</summary>
    public static uint Yew(int x, int y, float step)
    {
        int row = (y + 256) / Sprig, shifted = x + 256 + (int)(Noise.At(row % SprigsPerTile, 0, 4) * Sprig), column = shifted / Sprig % SprigsPerTile;
        int down = (y + 256 + column % 2 * 2) % Sprig, across = shifted % Sprig;
        float lit = (across + down) switch { 0 => -.3f, < 3 => .45f, < 5 => 0, _ => -.65f };
        float own = step + lit + (Noise.At(column, row % SprigsPerTile, 9) - .5f) * .7f;
        return Picture.Mix(Floors.Tone("green", own), Floors.Tone("sea", own - .4f), .35f);
    }

    public static uint Turf(int x, int y)
    {
        bool IsTuft(int i, int j) => Noise.At(i & 127, j & 127, 3) > 1.04f - Noise.Smooth((i & 127) / 16f, (j & 127) / 16f, 8, 8, 8) * .16f;
        float patch = Noise.Cloud(x / 16f, y / 8f, 5, 8, 16) + Noise.At(x, y / 2, 1) * .08f;
        float step = patch > .62f ? 1.5f : patch < .44f ? 1.05f : 1.28f;
        step += IsTuft(x, y) ? -.4f : IsTuft(x, y + 1) || IsTuft(x - 1, y + 2) || IsTuft(x + 1, y + 2) ? .42f : 0;
        return Picture.Mix(Floors.Tone("green", step), Floors.Tone("stone", step), .3f);
    }

    public static uint Gravel(int x, int y)
    {
        bool IsPebble(int j) => Noise.At(((x + j) & 127) / 2, j & 127, 6) > .86f;
        return Floors.Tone("ghoul", .82f + Noise.Cloud(x / 16f, y / 16f, 2, 8, 8) * .4f + (IsPebble(y) ? .45f : IsPebble(y - 1) ? -.35f : 0));
    }

    public static uint Earth(int x, int y, float step)
    {
        float clod = Noise.At(x / 2, y / 2, 7) switch { > .85f => .5f, < .2f => -.4f, _ => 0 };
        return Picture.Mix(Floors.Tone("wood", step + clod), Floors.Tone("ghoul", step * .6f), .42f);
    }

    /// <summary>A piece of some ground with a frayed edge.</summary>
    public static Picture Patch(int width, int height, Func<int, int, uint> ground, float fray = 6) => Picture.Of(width, height, (x, y) =>
    {
        float across = Math.Min(x, width - 1 - x), down = Math.Min(y, height - 1 - y), corner = Math.Min(width, height) / 3f;
        float inside = corner - float.Hypot(MathF.Max(0, corner - across), MathF.Max(0, corner - down));
        return inside > fray * (Noise.At(x / 2, y, 5) * .6f + Noise.Smooth(x / 5f, y / 5f, 3) * .5f) ? ground(x, y) : 0;
    });

    /// <summary>A clipped ball of yew around a point.</summary>
    public static void Bush(this Canvas c, int x, int y, int across, int up) => c.Paint(x - across, y - up, 2 * across, 2 * up, (i, j) =>
    {
        var at = new Vector2((i + .5f) / across - 1, (j + .5f) / up - 1);
        float rim = at.Length() + Noise.At((x + i) / 2, (y + j) / 2, 2) * .16f;
        return rim > 1.04f ? 0 : Yew(x + i, -y - j, 1.55f + at.Y * .8f - at.X * .35f - (rim > .9f && at.Y < 0 ? .5f : 0));
    });

    /// <summary>An old yew, by the middle of its foot.</summary>
    public static void Tree(this Canvas c, int x, int y)
    {
        c.Paint(x - 14, y, 28, 30, (i, j) => MathF.Abs(i - 13.5f) > 7 + 20f / (j + 3) ? 0
            : Canvas.Tone("wood", 1.9f - i / 26f + MathF.Sin(i * 1.5f + MathF.Sin(j / 5f) * 1.6f) * .6f));
        c.Oval("wood", 0, x + 1, y + 10, 3, 6);
        foreach (var (across, up, size) in new[] { (1, 68, 12), (-12, 56, 14), (12, 55, 14), (-20, 38, 13), (20, 39, 13), (0, 43, 16) })
            c.Bush(x + across, y + up, size + 2, size - 1);
        for (int berry = 0; berry < 9; berry++) c.Box("red", 3, x - 22 + berry * 17 % 44, y + 34 + berry * 11 % 27, 1, 1);
    }
}
