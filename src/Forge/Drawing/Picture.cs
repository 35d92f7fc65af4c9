namespace Forge;

/// <summary>Pixels as 0xAARRGGBB. 0 is empty, alpha 255 solid, alpha 254 glows: light leaves it as it is.</summary>
public sealed class Picture(int width, int height)
{
    public const uint Solid = 0xff000000, Glowing = 0xfe000000;

    public readonly int Width = width, Height = height;
    public readonly uint[] Pixels = new uint[width * height];

    /// <summary>Reads outside the picture return 0, and writes outside it are ignored.</summary>
    public uint this[int x, int y]
    {
        get => (uint)x < Width && (uint)y < Height ? Pixels[y * Width + x] : 0;
        set { if ((uint)x < Width && (uint)y < Height) Pixels[y * Width + x] = value; }
    }

    /// <summary>A pixel map: one letter a pixel, '.' is empty.</summary>
    public static Picture Map(params string[] rows)
    {
        var picture = new Picture(rows.Max(r => r.Length), rows.Length);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                if (rows[y][x] is not ('.' or ' ')) picture.Dot(x, y, Palette.Letters[rows[y][x]]);
        return picture;
    }

    /// <summary>Builds a picture by calling a function for every pixel, alpha included.</summary>
    public static Picture Of(int width, int height, Func<int, int, uint> pixel)
    {
        var picture = new Picture(width, height);
        for (int y = 0; y < height; y++) for (int x = 0; x < width; x++) picture.Pixels[y * width + x] = pixel(x, y);
        return picture;
    }

    public void Dot(int x, int y, uint colour) => this[x, y] = Solid | colour;

    public void Fill(uint colour) => Array.Fill(Pixels, Solid | colour);

    public void Box(int x, int y, int width, int height, uint colour)
    {
        for (int j = 0; j < height; j++) for (int i = 0; i < width; i++) Dot(x + i, y + j, colour);
    }

    /// <summary>Mixes a colour into what is there; empty pixels stay empty.</summary>
    public void Tint(int x, int y, uint colour, float share)
    {
        if (this[x, y] != 0) this[x, y] = Mix(this[x, y], colour, share);
    }

    public void Blit(Picture source, int x, int y, bool flip = false)
    {
        for (int j = 0; j < source.Height; j++)
            for (int i = 0; i < source.Width; i++)
            {
                uint c = source[flip ? source.Width - 1 - i : i, j], alpha = c >> 24;
                if (alpha >= 254) this[x + i, y + j] = c;
                else if (alpha > 0) this[x + i, y + j] = this[x + i, y + j] == 0 ? c : Mix(this[x + i, y + j], c, alpha / 255f);
            }
    }

    public Picture Crop(int x, int y, int width, int height) => Of(width, height, (i, j) => this[x + i, y + j]);

    public Picture Flipped() => Of(Width, Height, (x, y) => this[Width - 1 - x, y]);

    public Picture Scaled(int factor) => Of(Width * factor, Height * factor, (x, y) => this[x / factor, y / factor]);

    /// <summary>Every filled pixel gets a new colour; glow stays glow.</summary>
    public Picture Recoloured(Func<int, int, uint, uint> colour) =>
        Of(Width, Height, (x, y) => this[x, y] == 0 ? 0 : this[x, y] & Solid | colour(x, y, this[x, y] & 0xffffff));

    /// <summary>Returns a copy with ink on every empty pixel that touches a filled one.</summary>
    public Picture Outlined(uint colour = Palette.Ink) => Of(Width, Height, (x, y) =>
        this[x, y] != 0 ? this[x, y] : (this[x - 1, y] | this[x + 1, y] | this[x, y - 1] | this[x, y + 1]) != 0 ? Solid | colour : 0);

    /// <summary>The smallest rectangle that holds all filled pixels.</summary>
    public (int X, int Y, int Width, int Height) Bounds()
    {
        int left = Width, top = Height, right = -1, bottom = -1;
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                if (Pixels[y * Width + x] != 0)
                {
                    left = Math.Min(left, x);
                    top = Math.Min(top, y);
                    right = Math.Max(right, x);
                    bottom = Math.Max(bottom, y);
                }
        return right < 0 ? (0, 0, 1, 1) : (left, top, right - left + 1, bottom - top + 1);
    }

    public static uint Mix(uint a, uint b, float share)
    {
        uint mixed = Solid;
        for (int shift = 0; shift < 24; shift += 8)
        {
            float from = a >> shift & 255, to = b >> shift & 255;
            mixed |= (uint)Math.Clamp(from + (to - from) * share + .5f, 0, 255) << shift;
        }
        return mixed;
    }
}
