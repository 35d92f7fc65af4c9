using System.Numerics;
using Engine;

namespace Forge;

/// <summary>The rock has split here, down to the embers.</summary>
public sealed class CrackRoom() : Furnishing("Crack")
{
    private const int Wide = 270;                                   // pixels
    private static readonly PieceLight Glow = new(6, 0xff3c14, 1.2f);

    private protected override void Furnish()
    {
        Flat("Rift", Picture.Of(Wide, 196, Rift), Glow);
        Hung("Split", c => c.Mural(Split()), CaveLights.Embers);
        Tall("Halves", 1, 1, c => c.Sculpt(Halves));
        Low("Splinters", 1, 1, c => c.Sculpt(Splinters));
    }

    /// <summary>The far wall shows down to the embers; the near edge hides the rest, and its slabs have sunk towards it.</summary>
    private static uint Rift(int x, int y)
    {
        const float Slope = .56f;
        const int Slab = 23;
        float knee = x / 17f, zigzag = float.Lerp(Noise.At((int)knee, 0, 4), Noise.At((int)knee + 1, 0, 4), knee % 1) - .5f;
        float share = MathF.Sin((x + .5f) / Wide * MathF.PI), gap = 29 * MathF.Pow(share, 1.3f) * (.8f + .35f * Noise.Smooth(x / 9f, 4, 4)) + 1.5f;
        float down = y - 98 - (x - Wide / 2) * Slope - zigzag * 15 * MathF.Min(1, share * 3) + gap / 2;
        float warm = 1 + MathF.Min(0, down) / (26 * share);
        if (down < -1.5f) return warm > 0 ? CaveParts.Veil(Floors.Tone("red", 3), MathF.Floor(warm * 5 + (x + y) % 2 * .5f) * .07f) : 0;
        if (down < 0) return Floors.Tone("coat", 2.7f);
        if (down < gap) return gap < 5 ? Picture.Solid | Palette.Ink : Depths(x, down, gap);

        float beyond = down - gap, reach = 17 * share * (.6f + .6f * Noise.At(x / Slab, 1, 6));
        if (beyond < 1.6f) return Floors.Tone("skin", .8f + share);
        if (beyond > reach || gap < 8) return 0;
        return CaveParts.Veil(Floors.Tone("red", .6f), MathF.Floor((1 - beyond / reach) * 4 + (x + y) % 2 * .5f) * .14f);
    }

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

    /// <summary>The same split where it runs up the wall, with the glow on its edges.</summary>
    private static Picture Split() => Picture.Of(40, 74, (x, y) =>
    {
        float knee = y / 10f, zigzag = float.Lerp(Noise.At((int)knee, 0, 9), Noise.At((int)knee + 1, 0, 9), knee % 1) - .5f;
        float low = (y + .5f) / 74, half = 7.5f * MathF.Pow(MathF.Sin(low * MathF.PI), .8f) * (.7f + .5f * Noise.Smooth(y / 6f, 4, 9));
        float across = x - 20 - zigzag * 13;
        if (MathF.Abs(across) > half + 1.5f) return 0;
        if (across > half) return Floors.Tone("red", 1 + low * 2.6f);
        if (across < -half) return Floors.Tone("stone", .3f);
        float depth = half - across;
        return depth > half * .9f ? Picture.Solid | Palette.Ink : Picture.Mix(Floors.Tone("stone", 1.2f), Floors.Tone("red", low * 2.8f), .3f + low * .6f);
    });

    private static void Halves(Model m)
    {
        for (int side = -1; side <= 1; side += 2)
            m.Box("stone", new(side * 9.5f, 16, 0), new(6, 18, 9), 2, 0, CaveParts.Turn(0, 0, -side * .22f)).Textured(.1f, .2f);
        m.Limb("red", new(0, 2, 4), new(0, 14, 2), 2.6f, 1).Glowing(.9f);
    }

    private static void Splinters(Model m)
    {
        for (int i = -2; i <= 2; i++) m.Lump(new(i * 5, 6, (i & 1) * 5), new(2.6f, 13 - Math.Abs(i) * 3, 3), -i * .5f, "stone", 0);
        m.Ball("red", new(0, 1, 9), new Vector3(4, 1.4f, 2)).Glowing(.8f);
    }
}
