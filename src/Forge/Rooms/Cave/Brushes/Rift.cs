namespace Forge;

/// <summary>A split in the ground: its far wall is seen down to the embers, the near edge hides the rest, and the slabs there have sunk towards it.</summary>
internal static class Rift
{
    /// <param name="widest">Pixels between its edges in the middle.</param>
    public static Picture Of(int width, int height, float widest, float slope = 0) => Picture.Of(width, height, (x, y) =>
    {
        const int Slab = 23;
        float scale = widest / 29;
        float knee = x / 17f, zigzag = float.Lerp(Noise.At((int)knee, 0, 4), Noise.At((int)knee + 1, 0, 4), knee % 1) - .5f;
        float share = MathF.Sin((x + .5f) / width * MathF.PI), gap = widest * MathF.Pow(share, 1.3f) * (.8f + .35f * Noise.Smooth(x / 9f, 4, 4)) + 1.5f;
        float down = y - height / 2 - (x - width / 2) * slope - zigzag * 15 * scale * MathF.Min(1, share * 3) + gap / 2;
        float warm = 1 + MathF.Min(0, down) / (26 * scale * share);
        if (down < -1.5f) return warm > 0 ? CaveParts.Veil(Floors.Tone("red", 3), MathF.Floor(warm * 5 + (x + y) % 2 * .5f) * .07f) : 0;
        if (down < 0) return Floors.Tone("coat", 2.7f);
        if (down < gap) return gap < 5 * scale ? Picture.Solid | Palette.Ink : Depths(x, down, gap);

        float beyond = down - gap, reach = 17 * scale * share * (.6f + .6f * Noise.At(x / Slab, 1, 6));
        if (beyond < 1.6f) return Floors.Tone("skin", .8f + share);
        if (beyond > reach || gap < 8 * scale) return 0;
        return CaveParts.Veil(Floors.Tone("red", .6f), MathF.Floor((1 - beyond / reach) * 4 + (x + y) % 2 * .5f) * .14f);
    });

    /// <summary>What is seen between the edges: rock that reddens downwards, embers along its foot, and a crust that bears whoever walks here.</summary>
    private static uint Depths(int x, float down, float gap)
    {
        float wall = gap * .36f, deep = down / wall, ember = Noise.Smooth(x / 6f, 1, 4) * gap * .14f;
        if (deep >= 1) return down - wall < ember ? Picture.Glowing | Palette.Of("red", down - wall < ember * .5f ? 4 : 3) : Crust(x, down - wall);
        float rock = Noise.At(x / 4, (int)(down / 5), 3) * .5f + (x % 9 == 0 ? -.5f : 0);
        return Picture.Mix(Floors.Tone("stone", 1.9f - deep + rock), Floors.Tone("red", .4f + deep * 1.9f + rock), .25f + deep * .7f);
    }

    /// <summary>Cooled plates. Some of the joints between them still glow.</summary>
    private static uint Crust(float x, float y)
    {
        const float wide = 13, high = 7;
        float nearest = float.MaxValue, second = float.MaxValue, tone = 0;
        for (int row = (int)MathF.Floor(y / high) - 1, i = 0; i < 9; i++)
        {
            int column = (int)(x / wide) - 1 + i % 3, line = row + i / 3;
            float away = float.Hypot((column + Noise.At(column, line + 9, 1)) * wide - x, ((line + Noise.At(column, line + 9, 2)) * high - y) * 1.6f);
            if (away < nearest) (nearest, second, tone) = (away, nearest, Noise.At(column, line + 9, 3));
            else second = MathF.Min(second, away);
        }
        bool isHot = Noise.Smooth(x / 15, y / 9 + 4, 5) > .57f;
        if (second - nearest < 1.4f) return isHot ? Picture.Glowing | Palette.Of("red", second - nearest < .7f ? 3 : 2) : Floors.Tone("coat", 0);
        return Floors.Tone("coat", .7f + tone * .9f + (second - nearest < 3 ? .4f : 0));
    }
}
