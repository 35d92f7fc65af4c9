namespace Forge;

/// <summary>Floors of 128 x 128 pixels that repeat without a seam.</summary>
internal static class Floors
{
    public const int Size = 128;

    /// <summary>Flagstones of uneven width in rows; the joints have the ramp's darkest step.</summary>
    /// <param name="rows">Where each row begins; the last one is <see cref="Size"/>.</param>
    public static Picture Flagstones(int seed, int[] rows, int narrowest, int widest, string ramp = "stone")
    {
        var floor = new Picture(Size, Size);
        for (int row = 0; row + 1 < rows.Length; row++)
        {
            int x = (int)(Noise.At(row, 1, seed) * narrowest), end = x + Size;
            for (int stone = 0; x < end; stone++)
            {
                int width = narrowest + (int)(Noise.At(row, stone + 5, seed) * (widest - narrowest + 1));
                if (end - x - width < narrowest) width = end - x;
                Flagstone(floor, new(x, rows[row], width, rows[row + 1] - rows[row]), row * 31 + stone, seed, ramp);
                x += width;
            }
        }
        return floor;
    }

    /// <summary>Boards 8 pixels wide and 64 long, shifted from row to row, with nails at their ends.</summary>
    public static Picture Planks(int seed) => Picture.Of(Size, Size, (x, y) =>
    {
        int row = y / 8, line = y % 8, along = Wrap(x - (int)(Noise.At(row, 3, seed) * 64)), board = along / 64, place = along % 64;
        int step = Noise.At(row, board, seed + 1) > .78f ? 2 : 1;
        if (Grain(x, y, seed) > .76f) step = 3 - step;
        if (line == 0 && Noise.At(x / 6, row, seed) > .4f) step = 2;
        bool nail = place is 2 or 62 && line is 2 or 5;
        return Tone("wood", line == 7 || place == 0 || nail ? 0 : step);
    });

    /// <summary>Short boards laid in a zigzag.</summary>
    public static Picture Parquet(int seed) => Picture.Of(Size, Size, (x, y) =>
    {
        const int wide = 8, long_ = 32;
        int strip = x / long_, across = x % long_;
        int slanted = Wrap(y + (strip % 2 == 0 ? across / 2 : (long_ - 1 - across) / 2)), board = slanted / wide, line = slanted % wide;
        int step = Noise.At(board, strip, seed) > .72f ? 2 : 1;
        if (Grain(x, slanted, seed) > .8f) step = 3 - step;
        return Tone("wood", line == wide - 1 || across == 0 ? 0 : step);
    });

    /// <summary>Square tiles of two stones, worn and scratched.</summary>
    public static Picture Chequers(int seed, string dark, string pale) => Picture.Of(Size, Size, (x, y) =>
    {
        const int tile = 16;
        int column = x / tile, row = y / tile, left = x % tile, top = y % tile;
        bool even = (column + row) % 2 == 0, edge = left == 0 || top == 0;
        if (left == tile - 1 || top == tile - 1) return Tone("stone", 0);
        float wear = Noise.Cloud(x / 10f + column * 7, y / 5f + x / 11f + row * 3, seed);
        return even ? Tone(dark, wear > .72f || edge && wear > .4f ? 1 : 0) : Tone(pale, wear > .66f || edge && wear > .35f ? 2 : 1);
    });

    /// <summary>Trodden rock: low ridges lit from the upper left, and pebbles.</summary>
    public static Picture Rock(int seed, string ramp = "coat", int pebbles = 60)
    {
        float Height(int x, int y) => Noise.Cloud(x / 32f, y / 16f, seed, 4, 8);
        var floor = Picture.Of(Size, Size, (x, y) =>
        {
            float height = Height(x, y), slope = (Height(x + 1, y + 1) - height) * 26;
            return Tone(ramp, slope > 1 ? 2 : slope < -1.05f || height < .24f ? 0 : 1);
        });
        for (int i = 0; i < pebbles; i++)
        {
            int x = (int)(Noise.At(i, 1, seed) * (Size - 2)), y = (int)(Noise.At(i, 2, seed) * (Size - 2));
            floor[x, y] = floor[x + 1, y] = Tone(ramp, 2);
            floor[x, y + 1] = floor[x + 1, y + 1] = Tone(ramp, 0);
        }
        return floor;
    }

    /// <summary>Unrelated from line to line.</summary>
    private static float Grain(int x, int line, int seed) => Noise.Smooth(x / 16f, 0, seed + 2 + line * 17, 8);

    private readonly record struct Slab(int Left, int Top, int Width, int Height);

    private static void Flagstone(Picture floor, Slab slab, int number, int seed, string ramp)
    {
        float kind = Noise.At(number, 9, seed);
        bool pale = kind > .78f, dark = kind < .18f;
        int right = slab.Width - 1, bottom = slab.Height - 1;
        for (int j = 0; j < slab.Height; j++)
            for (int i = 0; i < slab.Width; i++)
            {
                int x = Wrap(slab.Left + i), y = slab.Top + j;
                float patch = Noise.Cloud(x / 8f, y / 8f, seed + 3, 16);
                int step = patch > .64f ? 2 : patch < .3f || dark && patch < .42f ? 1 : pale ? 2 : 1;
                bool corner = (i < 2 || i > right - 2) && (j < 2 || j > bottom - 2);
                bool rim = i == 0 || j == 0 || i == right - 1 || j == bottom - 1;
                if (i == right || j == bottom || corner && rim && Noise.At(x / 3, y / 3, seed + 5) > .35f) step = 0;
                else if ((i == 0 || j == 0) && Noise.At(x / 4, y / 4, seed + 2) > .3f) step = pale && j == 0 ? 3 : 2;
                else if ((i == right - 1 || j == bottom - 1) && Noise.At(x / 5, y / 5, seed + 8) > .45f) step = pale ? 1 : 0;
                floor[x, y] = Tone(ramp, step);
            }
        if (Noise.At(number, 2, seed + 40) <= .8f) return;
        float crack = slab.Left + 4;
        for (int j = 2; j < slab.Height - 2; j++, crack += Noise.At(j, number, seed) * 2.4f - .6f)
            if (crack < slab.Left + right - 1) floor[Wrap((int)crack), slab.Top + j] = Tone(ramp, 0);
    }

    public static uint Tone(string ramp, int step) => Picture.Solid | Palette.Of(ramp, step);

    private static int Wrap(int x) => (x % Size + Size) % Size;
}
