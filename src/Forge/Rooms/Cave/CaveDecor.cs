using System.Numerics;

namespace Forge;

/// <summary>What lies on the floors and grows on the walls below ground.</summary>
public sealed class CaveDecor() : Family(Page.Scene, ["Rooms/Brushes"])
{
    private static readonly uint[] Weed = [Palette.Of("sea", 1), Palette.Of("green", 2), Palette.Of("sea", 2)], Slime = [Palette.Of("sea", 1), Palette.Of("sea", 2), Palette.Of("sea", 2)];

    public override void Fill(Sketchbook book)
    {
        void Small(string name, Picture picture) => book.Flat("Decor/Cave/Small/" + name, picture);
        void Large(string name, Picture picture) => book.Flat("Decor/Cave/Large/" + name, picture);
        void Wall(string name, Picture picture) => book.Flat("Decor/Cave/Wall/" + name, picture);

        Small("Pebbles1", Decals.Pebbles(24, 16, 3, 8, "coat"));
        Small("Pebbles2", Decals.Pebbles(18, 12, 9, 5, "coat"));
        Small("Pebbles3", Decals.Pebbles(30, 18, 14, 10, "coat"));
        Small("Shell", Litter.Shell);
        Small("Shells", Decals.Strewn(22, 16, 5, 4, Litter.Shell, Litter.Star));
        Small("Star", Litter.Star);
        Small("Fishbone", Litter.Fish);
        Small("Bones", Litter.Bones);
        Small("Crystal", Glowing(Litter.Crystal));
        Small("Weed1", Decals.Patch(32, 18, 7, .8f, Weed));
        Small("Weed2", Decals.Patch(22, 20, 11, .75f, Weed));
        Small("Slime", Decals.Patch(20, 13, 13, .1f, Slime));
        Small("Crack1", Decals.Crack(32, 22, 3, "coat"));
        Small("Crack2", Decals.Crack(22, 16, 7, "coat"));

        Large("Puddle1", Decals.Puddle(96, 54, 3));
        Large("Puddle2", Decals.Puddle(64, 40, 8));
        Large("Puddle3", Decals.Puddle(128, 60, 14));
        Large("Carving", Carving());
        Large("Chasm", Chasm());
        Large("Ribs", Decals.Dropped(m =>
        {
            for (int i = 0; i < 7; i++)
                for (int side = -1; side <= 1; side += 2)
                {
                    float x = -15 + i * 4.6f, reach = 9 - MathF.Abs(i - 2.5f) * 1.3f;
                    m.Limb("bone", new(x, 1, 0), new(x + 1.5f, 3, side * reach * .7f), 1, .9f);
                    m.Limb("bone", new(x + 1.5f, 3, side * reach * .7f), new(x + 3, 1, side * reach), .9f, .5f);
                }
            m.Limb("bone", new(-17, 1, 0), new(19, 1, 0), 1.3f, .7f);
            m.Ball("bone", new(-19, 1.5f, 0), new Vector3(4, 2.6f, 3.2f));
        }));

        Wall("Crystals", Glowing(Crystals()));
        Wall("Roots", Roots());
        Wall("Fossil", Fossil());
        Wall("Fungus", Fungus());
        Wall("Drip", Decals.Patch(16, 46, 21, .3f, Slime));
    }

    /// <summary>The two brightest steps shine.</summary>
    private static Picture Glowing(Picture picture) => Picture.Of(picture.Width, picture.Height, (x, y) =>
        (picture[x, y] & 0xffffff) is var colour && (colour == Palette.Of("sea", 4) || colour == Palette.Of("sea", 5)) ? Picture.Glowing | colour : picture[x, y]);

    /// <summary>A slab with a spiral older than the cave.</summary>
    private static Picture Carving() => Picture.Of(66, 52, (x, y) =>
    {
        float dx = (x - 32.5f) / 32.5f, dy = (y - 25.5f) / 25.5f, away = MathF.Sqrt(dx * dx + dy * dy), angle = MathF.Atan2(dy, dx) / MathF.Tau;
        if (away > .97f + (Noise.Smooth(x / 6f, y / 6f, 4) - .5f) * .16f) return 0;
        float arm = away * 3.6f - angle;
        bool groove = away is > .1f and < .82f && arm - MathF.Floor(arm) < .22f, rune = away > .86f && Noise.At((int)(angle * 40 + 40), 1, 3) > .5f && away < .93f;
        return Floors.Tone("stone", groove || rune ? 0 : Noise.Cloud(x / 8f, y / 7f, 6) > .58f ? 1 : 2);
    });

    private static Picture Chasm() => Picture.Of(84, 26, (x, y) =>
    {
        float middle = 13 + (Noise.Smooth(x / 10f, 0, 3) - .5f) * 12, wide = 6.5f * MathF.Pow(MathF.Sin(x / 84f * MathF.PI), .6f) * (.6f + .8f * Noise.Smooth(x / 5f, 4, 3));
        float down = y - middle;
        return MathF.Abs(down) > wide + 1 ? 0 : down > wide ? Floors.Tone("coat", 3) : down < 3 - wide ? Floors.Tone("coat", down < 1 - wide ? 0 : 1) : Picture.Solid | Palette.Ink;
    });

    private static Picture Crystals()
    {
        var wall = new Picture(30, 34);
        foreach (var (foot, lean, length, half) in new[] { (15, .1f, 28, 4), (9, -.45f, 18, 3), (21, .5f, 20, 3), (25, .8f, 11, 2) })
            for (int up = 0; up < length; up++)
                for (int side = -half; side <= half; side++)
                {
                    if (MathF.Abs(side) > MathF.Min(half, (length - up) * .8f)) continue;
                    wall[(int)(foot + side + lean * up * .5f), 31 - up] = Floors.Tone("sea", side < 0 ? side == -half ? 2 : 3 : side == 0 ? 5 : side == half ? 1 : 2);
                }
        return wall.Outlined();
    }

    private static Picture Roots()
    {
        var roots = new Picture(44, 52);
        for (int root = 0; root < 6; root++)
        {
            float x = 6 + root * 6.4f;
            int length = 20 + (int)(Noise.At(root, 1, 4) * 28);
            for (int y = 0; y < length; y++)
            {
                x += (Noise.Smooth(y / 5f, root * 3, 8) - .5f) * 1.5f;
                int wide = y < length / 2 ? 3 : y < length * 3 / 4 ? 2 : 1;
                for (int i = 0; i < wide; i++) roots[(int)x + i, y] = Floors.Tone("wood", i == 0 ? 3 : i == wide - 1 ? 1 : 2);
            }
        }
        return roots.Outlined();
    }

    private static Picture Fossil() => Picture.Of(28, 28, (x, y) =>
    {
        float dx = x - 13.5f, dy = y - 13.5f, away = MathF.Sqrt(dx * dx + dy * dy), angle = MathF.Atan2(dy, dx) / MathF.Tau, arm = MathF.Log(away + 1) * 1.9f - angle;
        if (away > 12.5f - angle * 3) return 0;
        float place = arm - MathF.Floor(arm);
        bool rib = MathF.Abs(MathF.Sin(angle * MathF.Tau * 11)) < .3f && place > .3f;
        return Floors.Tone("coat", place < .16f ? 0 : rib ? 2 : dx + dy < 0 ? 4 : 3);
    });

    private static Picture Fungus()
    {
        var fungus = new Picture(32, 30);
        foreach (var (x, y, half) in new[] { (9, 8, 7), (21, 14, 8), (11, 22, 5) })
            for (int down = 0; down < 5; down++)
                for (int side = -half; side <= half; side++)
                    if (Math.Abs(side) <= half - (down - 2) * (down - 2) / 2)
                        fungus[x + side, y + down] = down == 4 ? Picture.Glowing | Palette.Of("sea", 4) : Floors.Tone("vio", down == 0 ? 3 : side < 0 ? 2 : 1);
        return fungus.Outlined();
    }
}
