using static Forge.Floors;
using static Forge.Salting;

namespace Forge;

/// <summary>The walls of the sheds behind a harbour.</summary>
internal static class ShedWalls
{
    /// <summary>Bricks under years of smoke, which has run down them like tar.</summary>
    public static Picture Sooted()
    {
        var bricks = Faces.Bricks(31, "wood");
        return Face((x, y) =>
        {
            float run = 12 + Noise.Smooth(x / 4f, 0, 6, 32) * 34;
            return y < run ? Picture.Mix(bricks[x, y], Tone("stone", .6f), y > run - 3 ? .4f : .68f) : bricks[x, y];
        });
    }

    /// <summary>Limewashed boards above a tarred foot.</summary>
    public static Picture Limewashed() => Face((x, y) =>
    {
        const int Board = 16, Tar = 46;
        if (y < 5) return Tone("wood", y == 0 ? 4 : y == 4 ? .4f : 2.8f);
        float step = x % Board == 0 ? .5f : x % Board == 1 ? 2.4f : 2 + Noise.At(x / Board, 0, 5) * .25f - (Noise.Smooth(x * .8f, y / 12f, 3) > .8f ? .3f : 0);
        if (y < 9) step -= .8f;
        if (y >= Tar + Noise.At(x / 3, 0, 4) * 3) return Tone("coat", x % Board == 0 ? .2f : y < Tar + 4 ? 1.5f : 1.1f);
        bool isBare = Noise.Cloud(x / 8f, y / 10f, 8, 16) > .7f;
        return isBare ? Tone("coat", step - .2f) : Tone("ghoul", step + .35f);
    });

    /// <summary>Riveted plates, as a ship is made of, painted green once; it has stood under water to its waist.</summary>
    public static Picture Caisson() => Face((x, y) =>
    {
        const int Plate = 32;
        int place = (x + y / 21 * Plate / 2) % Plate, line = y % 21;
        float tide = 36 + Noise.Smooth(x / 8f, 0, 3, 16) * 5;
        float step = place == 0 || line == 20 ? .5f : place == 1 || line == 0 ? 2.6f : place is 4 or 29 && line % 5 == 3 || line is 3 or 17 && place % 6 == 4 ? 3.4f : 1.9f;
        if (y < 4) return Tone("gold", y == 0 ? 2.6f : y == 3 ? .3f : 1.6f);
        bool isRust = Noise.Cloud(x / 4f, y / 20f, 5, 32) > .64f;
        return y > tide ? Picture.Mix(Tone("sea", step - .5f), Tone("green", step - .6f), .35f) : y > tide - 2 ? Tone("bone", 1.6f)
            : Picture.Mix(Tone("stone", step), isRust ? Tone("wood", step + .4f) : Tone("sea", step), isRust ? .6f : .5f);
    });

    /// <summary>Corrugated iron. Rust runs down from its screws.</summary>
    public static Picture Corrugated() => Face((x, y) =>
    {
        const int Sheet = 32, Wave = 8;
        if (y < 6) return Tone("stone", y == 0 ? 4 : y == 5 ? .4f : x % 16 == 8 && y == 3 ? 4 : 2.4f);
        float wave = MathF.Sin((x % Wave + .5f) / Wave * MathF.Tau), step = 2 + wave * .7f - (x % Sheet == 0 ? 1.2f : 0) - (y is 6 or 7 or 8 ? .7f : 0);
        if (y is 14 or 40 && x % Wave == 1) return Tone("stone", 4.6f);
        float run = Noise.At(x / 2, y > 40 ? 1 : 0, 6), below = (y > 40 ? y - 40 : y - 14) / 26f;
        bool isRusty = below > 0 && run > .68f && below < run * 1.4f - .4f || Noise.Cloud(x / 8f, y / 8f, 4, 16) + y / 220f > .78f;
        return isRusty ? Picture.Mix(Tone("gold", step * .7f), Tone("wood", step), .6f) : Picture.Mix(Tone("ghoul", step), Tone("green", step - .2f), .25f);
    });

    /// <summary>Boards in the bands of a lighthouse.</summary>
    public static Picture Banded() => Face((x, y) =>
    {
        const int Board = 6, Foot = 52;
        if (y < 4) return Tone("wood", y == 3 ? .4f : 3.2f);
        if (y >= Foot) return Tone("stone", y == Foot ? 2 : .9f);
        bool isWhite = y is < 16 or >= 34;
        float step = (y - 4) % Board == 0 || (x + (y - 4) / Board * 37) % 64 == 0 ? -1.2f : (y - 4) % Board == 1 ? .35f : 0;
        if (y < 8) step -= .6f;
        bool isBare = Noise.Cloud(x / 16f, y / 3f, 9, 8) > .7f;
        return isBare ? Tone("coat", 2 + step) : isWhite ? Tone("ghoul", 2.6f + step) : Picture.Mix(Tone("red", 1.9f + step), Tone("coat", 1.6f + step), .3f);
    });

    /// <summary>A bulkhead of heavy timber, white with what it holds back.</summary>
    public static Picture Bulkhead() => Face((x, y) =>
    {
        const int Plank = 10;
        float crust = Noise.Cloud(x / 8f, y / 6f, 5, 16) + y / 130f - (y % Plank > 7 ? -.08f : 0);
        int post = x % 64;
        if (post < 9 && y > 3) return crust > .93f ? Salt(2.6f) : Tone("wood", post is 0 or 8 ? .4f : post == 1 ? 3.4f : y % 20 == 9 && post is 4 ? 4.6f : 2.5f);
        if (y < 5) return Tone("wood", y == 0 ? 4 : y == 4 ? .4f : 2.9f);
        if (crust > .8f) return Salt(crust > .9f ? 3 : 2.3f);
        return Picture.Mix(Tone("wood", (y % Plank == 4 ? .5f : y % Plank == 5 ? 2.8f : 2) - (post is 9 or 10 ? 1 : 0)), Tone("coat", 2), .4f);
    });

    /// <summary>Darkens the foot.</summary>
    private static Picture Face(Func<int, int, uint> pixel) => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
        Picture.Mix(pixel(x, y), Palette.Ink, Math.Max(0, y - 42) / 4 * .09f));
}
