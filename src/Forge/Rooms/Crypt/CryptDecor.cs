namespace Forge;

/// <summary>Floor and wall decoration of vaults.</summary>
public sealed class CryptDecor() : Family(Page.Scene)
{
    private const int Shapes = 3;                                   // of each large decal
    private static readonly uint[] Moss = [Palette.Of("green", 1), Palette.Of("green", 2), Palette.Of("green", 2)];

    public override void Fill(Sketchbook book)
    {
        void Small(string name, Picture picture) => book.Flat("Decor/Crypt/Small/" + name, picture);
        void Large(string name, Picture picture) => book.Flat("Decor/Crypt/Large/" + name, picture);
        void Wall(string name, Picture picture) => book.Flat("Decor/Crypt/Wall/" + name, picture);

        Small("Bones1", Litter.Bones);
        Small("Bones2", Litter.Crossed);
        Small("Skull", Litter.Skull);
        Small("Ribs", Decals.Dropped(m =>
        {
            m.Limb("bone", new(-7, 0, 0), new(7, 0, 0), .8f, .7f);
            for (int i = 0; i < 5; i++) m.Limb("bone", new(-5 + i * 2.5f, 0, -3.4f), new(-5 + i * 2.5f, 0, 3.4f), .6f, .6f);
        }));
        Small("Urn", Decals.Dropped(m =>
        {
            m.Lying(default, urn => urn.Lathe("wood", 0, 0, 0, (-5, 1.6f), (-3, 3.6f), (1, 4), (4, 1.8f), (6, 2.4f)));
            m.Box("wood", new(8, 0, 4), new(1.5f, .5f, 1), .2f);
        }));
        Small("Wax", Picture.Map("....#......", "...lk......", "...lk..#...", "...lk..lk..", ".kllkk.lk..", "kkllkkkllkk", ".kkk..kkkk."));
        Small("Pebbles1", Decals.Pebbles(22, 14, 1, 7, "stone"));
        Small("Pebbles2", Decals.Pebbles(16, 12, 5, 4, "stone"));
        Small("Crack1", Decals.Crack(30, 22, 2, "stone"));
        Small("Crack2", Decals.Crack(22, 18, 9, "stone"));
        Small("Moss1", Decals.Patch(34, 22, 4, .7f, Moss));
        Small("Moss2", Decals.Patch(24, 18, 8, .65f, Moss));
        Small("Moss3", Decals.Patch(44, 18, 12, .75f, Moss));

        Large("Grate", Picture.Of(34, 26, Grate));
        for (int shape = 1; shape <= Shapes; shape++)
        {
            Large("Slab" + shape, GraveSlab(shape));
            Large("Puddle" + shape, Decals.Puddle(44 + shape * 20, 56 - shape * 6, shape * 6));
            Large("Bonepile" + shape, Decals.Strewn(28 + shape * 14, 40 - shape * 5, shape * 7, 6 + shape * 4, Litter.Bones, Litter.Skull, Litter.Bone));
        }

        Wall("Banner", Banner("red"));
        Wall("BannerBlue", Banner("blue"));
        Wall("Niche", Niche());
        Wall("Chains", Chains());
        Wall("Plaque", Plaque());
    }

    private static uint Grate(int x, int y)
    {
        int edge = Math.Min(Math.Min(x, 33 - x), Math.Min(y, 25 - y));
        return edge == 0 ? Picture.Solid | Palette.Ink : edge < 3 ? Floors.Tone("stone", edge == 1 && (x == 1 || y == 1) ? 4 : edge == 2 ? 1 : 3)
            : x % 4 is 0 or 1 ? Floors.Tone("stone", x % 4 == 0 ? 3 : 2) : Picture.Solid | Palette.Ink;
    }

    /// <summary>The first bears a cross, the second a ring, the third has lost a corner.</summary>
    private static Picture GraveSlab(int shape) => Picture.Of(36, 58, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 35 - x), Math.Min(y, 57 - y));
        bool cross = x is 17 or 18 && y is > 7 and < 28 || y is 13 or 14 && x is > 10 and < 25;
        bool line = y > 33 && y < 50 && y % 5 == 0 && x > 7 && x < 22 + Noise.At(y, 2) * 7 && Noise.At(x, y, 4) > .25f;
        if (shape == 2) cross = float.Hypot(x - 17.5f, y - 17) is > 7 and < 9 or < 2.5f;
        if (shape == 3 && x - y / 2 + y / 5 % 2 * 2 > 18) return x - y / 2 > 22 ? 0 : Picture.Solid | Palette.Ink;
        if (edge == 0) return Picture.Solid | Palette.Ink;
        if (cross || line) return Floors.Tone("stone", 0);
        if (edge == 1) return Floors.Tone("stone", x == 1 || y == 1 ? 3 : 1);
        return Floors.Tone("stone", Noise.Cloud(x / 8f, y / 8f, 5) > .56f ? 1 : 2);
    });

    private static Picture Banner(string ramp)
    {
        const int half = 9, length = 42, notch = 34;
        var banner = Picture.Of(half * 2 + 3, length, (x, y) =>
        {
            int side = x - half - 1;
            if (y > notch && Math.Abs(side) < (y - notch) * 1.2f) return 0;
            if (y < 2) return Floors.Tone("wood", y == 0 ? 4 : 2);
            if (Math.Abs(side) > half) return 0;
            if (Math.Abs(side) == half || y == 2) return Picture.Solid | Palette.Ink;
            return Math.Abs(side) == half - 1 ? Floors.Tone("gold", 2) : Floors.Tone(ramp, (int)(1.9f + MathF.Sin(side * .9f + y * .05f) * .75f));
        });
        banner.Blit(Picture.Map("...w...", "..w.w..", ".w.w.w.", "w.wxw.w", ".w.w.w.", "..w.w..", "...w...", "...w...", "..www.."), half - 2, 12);
        return banner;
    }

    /// <summary>A hole in the wall with a skull and a burnt-down candle.</summary>
    private static Picture Niche()
    {
        var niche = Picture.Of(24, 26, (x, y) =>
        {
            float dx = MathF.Abs(x - 11.5f), away = y < 11 ? MathF.Sqrt(dx * dx + (y - 11) * (y - 11)) : dx;
            return away > 11.6f ? 0 : y > 22 ? Floors.Tone("stone", y == 23 ? 4 : 2)
                : away > 9 ? Floors.Tone("stone", away > 10.6f ? 1 : 3) : Floors.Tone("stone", 0);
        });
        niche.Blit(Picture.Map("..lmml..", ".lmnnml.", "lmnnnnml", "l##nn##l", "l##mm##l", ".lm##ml.", "..mlml..", "..l.l..."), 5, 14);
        niche.Blit(Picture.Map("m", "n", "m", "m"), 16, 19);
        return niche;
    }

    private static Picture Chains()
    {
        var chains = new Picture(26, 34);
        foreach (var (x, length) in new[] { (3, 26), (20, 19) })
        {
            chains.Blit(Picture.Map(".44.", "4332", ".22."), x - 1, 0);
            for (int y = 3; y < length; y++) chains[x + (y / 3 % 2), y] = Floors.Tone("coat", y % 3 == 0 ? 4 : y % 3 == 1 ? 3 : 1);
            chains.Blit(Picture.Map(".ZZz.", "Z...z", "Y...Z", "Y...Y", ".YYY."), x - 2, length);
        }
        return chains.Outlined();
    }

    private static Picture Plaque() => Picture.Of(30, 20, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 29 - x), Math.Min(y, 19 - y));
        bool writing = edge > 3 && y % 4 == 1 && x < 24 - y % 3 * 3 && Noise.At(x, y, 8) > .25f;
        return edge == 0 ? Picture.Solid | Palette.Ink : edge == 1 ? Floors.Tone("stone", x == 1 || y == 1 ? 5 : 2)
            : Floors.Tone("stone", writing ? 1 : Noise.Cloud(x / 6f, y / 6f, 3) > .6f ? 3 : 4);
    });
}
