namespace Forge;

/// <summary>What is underfoot in those parts of a graveyard that have a trade of their own. All of it repeats after <see cref="Floors.Size"/> pixels.</summary>
internal static class Grounds
{
    /// <summary>Paving of broken headstones. Some pieces still have their lines.</summary>
    public static uint Shards(int x, int y)
    {
        var shard = Facet.At(x / 16f, y / 12.8f, 5, 8, 10);
        string ramp = shard.Shade * 9 % 1 > .3f ? "stone" : "ghoul";
        if (shard.Edge < .1f) return Floors.Tone(ramp, .55f);
        bool isCut = shard.Shade * 13 % 1 > .6f && (x + y / 2) % 5 == 0 && shard.Edge > .25f && Noise.At(x, y, 2) > .25f;
        float step = (ramp == "stone" ? 1.2f : 1.05f) + shard.Shade * .4f + (shard.Edge < .2f && shard.Slope > 0 ? .35f : 0) + (Noise.Cloud(x / 8f, y / 8f, 3, 16) > .62f ? .15f : 0);
        return Floors.Tone(ramp, isCut ? step - .5f : step);
    }

    /// <summary>Beds between paths of brick, each edged with box.</summary>
    public static uint Beds(int x, int y)
    {
        const int Path = 22, Down = 64;
        int fromSide = Math.Min(x, 127 - x) - Path / 2, fromEnd = Math.Min(y % Down, Down - 1 - y % Down) - Path / 2, inside = Math.Min(fromSide, fromEnd);
        if (inside < 0)
        {
            var (across, along) = (x / 8 + y / 8) % 2 == 0 ? (x, y) : (y, x);
            float brick = across % 4 == 0 || along % 8 == 0 ? .7f : 1.3f + Noise.At(across / 4, along / 8, 2) * .35f;
            return Picture.Mix(Floors.Tone("wood", brick), Floors.Tone("coat", brick), .45f);
        }
        if (inside < 4) return Greenery.Yew(x, y, inside == 0 ? 1.2f : 1.75f);
        int down = y % Down - Path / 2 - 4, row = down / 9, shifted = x + row % 2 * 5;
        float away = float.Hypot(shifted % 10 - 4.5f, down % 9 - 4) + Noise.At(x, y, 4) * 1.2f;
        if (away > 4.6f || Noise.At(shifted / 10, row, y / Down + 3) < .2f) return Greenery.Earth(x, y, down % 9 == 8 ? .8f : 1.2f);
        return away < 1.7f ? Floors.Tone(y < Down ? "bone" : "red", y < Down ? 1.9f : 2.2f) : Greenery.Yew(x, y, 1.6f - away * .1f);
    }

    /// <summary>Walks of boards between graves that have been emptied and filled in.</summary>
    public static uint Vacancies(int x, int y)
    {
        const int Walk = 20, Plot = 32, Row = 54;
        if (y < Walk)
        {
            int board = x / 8;
            if (x % 8 == 7 || y < Noise.At(board, 1, 3) * 3 || y > Walk - 2 - Noise.At(board, 2, 3) * 3) return Greenery.Earth(x, y, .9f);
            float step = 1.25f + Noise.At(board, 3, 3) * .5f + (x % 8 == 0 ? .3f : 0);
            return Picture.Mix(Floors.Tone("wood", x % 8 == 3 && y is 4 or 15 ? .4f : step), Floors.Tone("coat", step), .5f);
        }
        int i = x % Plot, j = (y - Walk) % Row, edge = Math.Min(Math.Min(i - 4, 27 - i), Math.Min(j - 6, 48 - j));
        if (edge < 0) return Noise.Cloud(x / 16f, y / 16f, 4, 8, 8) > .5f ? Greenery.Turf(x, y) : Greenery.Earth(x, y, 1.15f);
        if (edge == 0) return Greenery.Earth(x, y, .8f);
        bool isPeg = i is 15 or 16 && j is > 7 and < 12;
        return isPeg ? Floors.Tone("bone", 1.7f) : Greenery.Earth(x, y, (edge == 1 ? 1.9f : 1.5f) + (Noise.At(x / Plot, y / Row, 5) - .5f) * .4f);
    }

    /// <summary>A lawn mown in stripes, with a paw in pebbles and small round plots.</summary>
    public static uint Lawn(int x, int y)
    {
        float step = (x + y) / 32 % 2 == 0 ? .1f : -.1f;
        uint grass = Picture.Mix(Greenery.Turf(x, y), Floors.Tone("green", 1.3f + step * 3), .5f);
        float Away(int atX, int atY, float across, float up) => float.Hypot((x - atX) / across, (y - atY) / up);
        bool isPaw = Away(92, 88, 12, 9) < 1 || Away(76, 77, 5, 6) < 1 || Away(86, 70, 5, 6) < 1 || Away(98, 70, 5, 6) < 1 || Away(108, 77, 5, 6) < 1;
        if (isPaw) return Pebble(x, y);
        float ring = MathF.Min(Away(28, 26, 15, 11), MathF.Min(Away(92, 22, 13, 9), Away(30, 94, 13, 9)));
        return ring > 1 ? grass : ring > .78f ? Pebble(x, y) : Noise.At(x / 2, y / 2, 5) > .88f ? Floors.Tone("blue", 2) : Greenery.Yew(x, y, 1.25f);
    }

    private static uint Pebble(int x, int y) => Floors.Tone("ghoul", (x + y / 3 % 2 * 2) % 4 == 0 || y % 3 == 0 ? .8f : 1.5f + Noise.At((x + y / 3 % 2 * 2) / 4, y / 3, 2) * .5f);

    /// <summary>A mosaic of scales, each of small stones around the middle of its rim.</summary>
    public static uint Scales(int x, int y)
    {
        const int Half = 16, Down = 8, Front = 2;                   // pixels; rows that may cover a point
        int row = y / Down + Front, across = Across(row);
        while (float.Hypot(across + .5f, y - row * Down) > Half && row > y / Down + 1) across = Across(--row);
        float away = float.Hypot(across + .5f, y - row * Down);
        string ramp = row % 4 < 2 ? "coat" : "stone";
        return Floors.Tone(ramp, away > Half - 1.4f ? .6f : away % 4 < .9f ? .9f : (int)(away / 4) % 2 == 0 ? 1.75f : 1.25f);

        int Across(int of) => (x + of % 2 * Half) % (2 * Half) - Half;
    }
}
