namespace Forge;

/// <summary>What shuts in those parts of a graveyard that have a trade of their own. All of it repeats after <see cref="Faces.Width"/> pixels.</summary>
internal static class Boundaries
{
    private const int Foot = 58;

    /// <summary>Headstones with a mistake in them, two deep. What was wrong is struck out.</summary>
    public static uint Misprints(int x, int y)
    {
        const int Wide = 16;
        for (int row = 0; row < 2; row++)
        {
            int along = (x + row * Wide / 2) % Faces.Width, number = along / Wide + row * 9, i = along % Wide, shape = (int)(Noise.At(number, 2, 4) * 3);
            float across = MathF.Abs(i - 7.5f), top = 24 - row * 16 + Noise.At(number, 1, 6) * 7;
            float below = y - top - (shape == 0 ? across * across / 9 : shape == 1 ? across * .8f : across > 4 ? 4 : 0);
            if (below < 0) continue;
            string ramp = number % 3 == 1 ? "ghoul" : "stone";
            float step = 2.9f - row * .8f - (y > Foot ? .9f : 0);
            if (i == Wide - 1) return Floors.Tone(ramp, .3f);
            bool isCut = below is > 8 and < 22 && across < 5 && (int)below % 4 == 0 && Noise.At(x, y, 5) > .2f, isStruckOut = (int)below is 12 or 13 && across < 6;
            return Floors.Tone(ramp, isStruckOut ? .8f : isCut ? step - 1.1f : below < 1.5f || i == 0 ? step + .9f : step + (Noise.Cloud(x / 8f, y / 8f, 3, 16) > .62f ? -.4f : 0));
        }
        return GraveyardShell.Night(x, y);
    }

    /// <summary>Old brick, along which roses are trained on wires.</summary>
    public static uint Espalier(int x, int y)
    {
        const int Tree = 64, Tier = 15;
        if (y < 5) return Floors.Tone("ghoul", y == 0 ? 3.4f : y == 4 ? .6f : x % 16 == 15 ? 1.4f : 2.6f);
        int side = x % Tree - Tree / 2, branch = (y - 9 + Math.Abs(side) / 9) % Tier, tier = (y - 9 + Math.Abs(side) / 9) / Tier;
        bool isWood = side is 0 or 1 || branch == Tier / 2 && Math.Abs(side) < 29;
        float leaves = Noise.Smooth(x / 4f, y / 4f, 6, 32, 16) - MathF.Abs(branch - Tier / 2f) * .075f;
        if (tier < 3 && Math.Abs(side) < 30 && leaves > .3f)
        {
            bool isBloom = Noise.At(x / 3, y / 3, 8) > .9f;
            return isBloom ? Floors.Tone(Noise.At(x / 3, y / 3, 9) > .5f ? "bone" : "red", x % 3 + y % 3 < 2 ? 2.9f : 2.1f) : Greenery.Yew(x, y, 1.7f);
        }
        return isWood ? Floors.Tone("wood", side == 0 ? 2.6f : 1.4f) : Brick(x, y - 5, y > Foot ? -.6f : 0);
    }

    private static uint Brick(int x, int y, float lit)
    {
        int row = y / 6, along = (x + row % 2 * 8) % Faces.Width;
        if (y % 6 == 5 || along % 16 == 15) return Floors.Tone("coat", .8f);
        float step = 1.55f + lit + Noise.At(along / 16, row, 4) * .7f + (y % 6 == 0 ? .3f : 0);
        return Picture.Mix(Floors.Tone("wood", step + .2f), Floors.Tone("red", step * .75f), .35f);
    }

    /// <summary>A builder's fence of boards that have seen other sites. One is missing.</summary>
    public static uint Hoarding(int x, int y)
    {
        const int Wide = 8;
        int board = x / Wide, i = x % Wide;
        if (y < 5 + Noise.At(board, 1, 3) * 8) return GraveyardShell.Night(x, y);
        bool isRail = y is > 17 and < 22 or > 46 and < 51;
        if (board == 11 && !isRail) return y > 54 ? Greenery.Earth(x, y, 1.2f) : GraveyardShell.Night(x, y / 2);
        float step = 1.5f + Noise.At(board, 2, 3) * .9f - (y > Foot ? .7f : 0);
        if (isRail) return Floors.Tone("wood", y is 18 or 47 ? 3.2f : y is 21 or 50 ? .6f : i == 4 && y % 2 == 0 ? 1 : 2.5f);
        if (i == Wide - 1) return Floors.Tone("wood", .2f);
        step += i == 0 ? .5f : Noise.Smooth(x * .9f, y / 11f, 5) > .7f ? -.4f : 0;
        return Picture.Mix(Floors.Tone("wood", step), Floors.Tone(board % 5 == 2 ? "sea" : "coat", step), board % 5 == 2 ? .6f : .35f);
    }

    /// <summary>White pales in front of a low hedge.</summary>
    public static uint Pickets(int x, int y)
    {
        const int Spacing = 8;
        int i = x % Spacing;
        float top = 21 + MathF.Abs(i - 2.5f) * 1.6f;
        bool isPale = i < 6 && y > top, isRail = y is > 31 and < 35 or > 48 and < 52;
        if (y > 60 || !isPale && !isRail) return y < 29 + Noise.Smooth(x / 4f, 0, 2, 32) * 4 ? GraveyardShell.Night(x, y) : Greenery.Yew(x, y, y > 60 ? .7f : 1.2f);
        return Floors.Tone("bone", isPale ? i == 0 ? 3.2f : i == 5 ? 1.2f : y > 54 ? 1.7f : 2.5f : y is 34 or 51 ? 1 : 1.9f);
    }

    public static Picture PaleEnd(bool left) => Picture.Of(Faces.EndWidth, Faces.Height, (x, y) =>
    {
        int inward = left ? x : Faces.EndWidth - 1 - x;
        return inward > 7 || y < 14 + Math.Abs(inward - 4) ? 0 : inward is 0 or 7 ? Picture.Solid | Palette.Ink : Floors.Tone("bone", x % 6 < 2 ? 2.8f : y > Foot ? 1.2f : 2.1f);
    });

    /// <summary>Marble pigeonholes for ashes, some of them closed with a plate.</summary>
    public static uint Niches(int x, int y)
    {
        const int Wide = 16, High = 17, Cornice = 8;
        if (y < Cornice || y > Foot) return Floors.Tone("bone", (y < Cornice ? y : y - Foot) switch { 0 => 2.9f, 1 => .7f, 7 => .5f, 5 => 1.2f, _ => 2.1f });
        int column = x / Wide, row = (y - Cornice) / High, i = x % Wide, up = High - 1 - (y - Cornice) % High;
        float across = MathF.Abs(i - 7.5f), chance = Noise.At(column, row, 7);
        if (up == 0 || i == Wide - 1) return Floors.Tone("bone", .6f);
        if (float.Hypot(across, Math.Max(0, up - 9)) > 6) return Floors.Tone("bone", i == 0 || up == High - 1 ? 2.6f : 1.9f);
        if (chance > .66f) return Floors.Tone("stone", up % 3 == 1 && across < 4 && up is > 4 and < 12 ? 1.5f : 2.9f);
        bool isUrn = up < 12 && across < (up > 9 ? 1 : up == 8 ? 3.4f : 1.6f + MathF.Sin(up / 8f * MathF.PI) * 2.6f);
        return isUrn && chance > .08f ? Floors.Tone(chance < .25f ? "gold" : chance < .45f ? "sea" : "ghoul", i < 8 ? chance < .25f ? 1.9f : 2.4f : 1.4f) : Floors.Tone("wood", .25f);
    }
}
