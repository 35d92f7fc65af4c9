using static Forge.Canvas;

namespace Forge;

/// <summary>Large flat pictures that several vaults lay on their floors. They stay dark, so that whatever walks on them is seen.</summary>
internal static class Inlays
{
    /// <summary>A flight of steps that falls towards the viewer.</summary>
    public static Picture Steps(int width, int count, string ramp) => Steps(width, count, step => Tone(ramp, step));

    private static Picture Steps(int width, int count, Func<float, uint> stone)
    {
        const int Tread = 7, Rise = 5;
        return Picture.Of(width, count * (Tread + Rise), (x, y) =>
        {
            int step = y / (Tread + Rise), line = y % (Tread + Rise);
            float wear = Noise.Cloud(x / 9f, y / 5f, 3) * .6f - ((x + step * 19) % 46 == 0 ? .8f : 0);
            return stone(line switch { 0 when step > 0 => .9f, < Tread - 1 => 1.7f + wear, Tread - 1 => 2.5f + wear, _ => .2f + wear });
        });
    }

    /// <summary>The same between two cheek stones, for a place where its sides are seen.</summary>
    public static Picture Stoop(int width, int count, Func<float, uint> stone)
    {
        const int Cheek = 10, Front = 7, Shade = 4;
        var steps = Steps(width, count, stone);
        int foot = steps.Height + 2;
        return Picture.Of(width + 2 * Cheek, foot + Shade, (x, y) =>
        {
            int side = Math.Min(x, width + 2 * Cheek - 1 - x), fromFoot = foot - 1 - y;
            if (fromFoot < 0 || side >= Cheek && fromFoot < 2) return (x + y) % 2 == 0 || fromFoot > -3 ? CaveParts.Veil(Palette.Ink, .5f) : 0;
            if (side >= Cheek) return steps[x - Cheek, y];
            if (side is 0 or Cheek - 1 || fromFoot == 0) return stone(0);
            if (fromFoot < Front) return stone(1.6f);
            return stone(fromFoot == Front || x == 1 || x == width + Cheek + 1 ? 3.5f : 2.8f + Noise.Cloud(x / 5f, y / 6f, 3) * .4f);
        });
    }

    /// <summary>A threadbare carpet with a woven border.</summary>
    public static Picture Runner(int width, int height, string ramp) => Picture.Of(width, height, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, width - 1 - x), Math.Min(y, height - 1 - y));
        int diamond = Math.Abs((x - width / 2 + 972) % 24 - 12) + Math.Abs(y % 24 - 12);
        float worn = Noise.Cloud(x / 11f, y / 9f, width);
        if (worn > .66f + edge * .025f) return 0;
        if (edge == 3 || edge == 6 && (x + y) % 4 < 2) return Tone("gold", 1.3f);
        return Tone(ramp, edge == 0 ? 0 : (edge > 8 && diamond is 3 or 8 or 9 ? 1.1f : .65f) - (worn > .58f ? .25f : 0));
    });

    /// <summary>An ellipse whose pixels are asked for by their share of the radius and of a full turn.</summary>
    public static Picture Round(int width, int height, Func<float, float, uint> pixel) => Picture.Of(width, height, (x, y) =>
    {
        float across = (x + .5f) / width * 2 - 1, down = (y + .5f) / height * 2 - 1, away = float.Hypot(across, down);
        return away > 1 ? 0 : pixel(away, MathF.Atan2(down, across) / MathF.Tau + .5f);
    });

    /// <summary>Stalks, shavings or petals: short strokes that thin out towards the rim.</summary>
    public static Picture Scatter(int width, int height, int count, int length, string ramp, float step)
    {
        var picture = new Picture(width, height);
        for (int i = 0; i < count; i++)
        {
            float turn = Noise.At(i, 1, width) * MathF.Tau, away = Noise.At(i, 2, width), slope = Noise.At(i, 3, width) * 1.6f - .8f;
            float x = (width - length) / 2f * (1 + MathF.Cos(turn) * away), y = height / 2f + (height / 2f - length) * MathF.Sin(turn) * away;
            for (int k = 0; k < length; k++) picture[(int)x + k, (int)(y + k * slope)] = Tone(ramp, step + i % 3 * .4f);
        }
        return picture;
    }
}
