using System.Numerics;

namespace Forge;

/// <summary>A slope of dripstone: steps across the floor, brimming basins, and a frozen cascade.</summary>
public sealed class TerracesRoom() : Furnishing("Terraces")
{
    private protected override void Furnish()
    {
        Low("Basins", 2, 1, c => c.Sculpt(Basins));
        Tall("Column", 1, 1, c => c.Sculpt(Column));
        Hung("Cascade", c => c.Relief(Cascade));
        Water("Step", Picture.Of(130, 104, (x, y) => Step(x, y, 130, 3)));
        Water("LongStep", Picture.Of(170, 104, (x, y) => Step(x, y, 170, 8)));
    }

    private static void Basins(Model m)
    {
        foreach (var (at, radius) in new (Vector3, float)[] { (new(-14, 25, -6), 12), (new(2, 15, -1), 14), (new(17, 7, 5), 12), (new(-17, 6, 7), 10) })
        {
            m.Cone("bone", at with { Y = at.Y / 2 }, at.Y / 2, radius * .9f, radius, .75f, 1.2f, 13, lit: -.05f);
            m.Cone("blue", at, .7f, radius - 2, radius - 2, .7f).Glowing(.6f);
        }
    }

    private static void Column(Model m)
    {
        m.Spire(default, 44, 12, "bone", -.05f);
        m.Bone(new Vector3(0, 70, 0), 0, 0, MathF.PI, () => m.Spire(default, 42, 10, "bone", -.1f));
    }

    private static void Cascade(Model m)
    {
        for (int tier = 2; tier >= 0; tier--)
            for (int i = -2 - tier; i <= 2 + tier; i++)
            {
                var top = new Vector3(i * 5.4f, 26 - tier * 17 - i * i * .4f, 6 - tier * 2 - i * i * .2f);
                m.Limb("bone", top, top - new Vector3(0, 14 + Noise.At(i, tier) * 9, 0), 3.8f, .9f, .05f - tier * .08f);
            }
    }

    /// <summary>Two shelves of sinter with scalloped rims; water stands behind each rim, and its face drops to the next.</summary>
    private static uint Step(int x, int y, int width, int seed)
    {
        const int Face = 6, Shelf = 24, Shelves = 2;
        float along = (float)x / width, taper = MathF.Sqrt(MathF.Max(0, MathF.Sin(along * MathF.PI)));
        for (int shelf = 0; shelf < Shelves; shelf++)
        {
            float rim = 14 + (shelf * Shelf + 10 + MathF.Abs(MathF.Sin(x / 13f + seed + shelf * 2)) * 9) * taper + (1 - along) * 26, below = y - rim;
            if (below < -(shelf == 0 ? 17 + Noise.Smooth(x / 9f, 0, seed) * 7 : Shelf + Face) * taper) return 0;
            if (below < -3) return Floors.Tone("blue", below > -7 ? 2.1f : 1.6f);
            if (below < 0) return Floors.Tone("bone", 2.3f);
            if (below < Face * taper) return Floors.Tone("ghoul", 2.1f - below * .18f - Noise.At(x / 2, shelf) * .6f);
            if (shelf == Shelves - 1 && below < (Face + 4) * taper) return CaveParts.Veil(Palette.Ink, .4f);
        }
        return 0;
    }
}
