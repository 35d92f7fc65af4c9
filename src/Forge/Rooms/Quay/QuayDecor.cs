using System.Numerics;
using static Forge.Floors;

namespace Forge;

/// <summary>What hangs on the walls of a harbour and lies about on its ground.</summary>
public sealed class QuayDecor() : Family(Chandlery.Page)
{
    private const int Shapes = 3;                                   // of each large decal
    private static readonly uint[] Wrack = [Palette.Of("sea", 1), Palette.Of("green", 1), Palette.Of("green", 2)];

    public override void Fill(Sketchbook book)
    {
        void Small(string name, Picture picture) => book.Flat("Decor/Quay/Small/" + name, picture.Recoloured(Dull));
        void Large(string name, Picture picture) => book.Flat("Decor/Quay/Large/" + name, picture);
        void Wall(string name, Picture picture) => book.Flat("Decor/Quay/Wall/" + name, picture);

        Small("Pair1", Chandlery.Pair);
        Small("Pair2", Decals.Strewn(22, 19, 3, 2, Chandlery.Pair));
        Small("Corks", Picture.Map(".ee......ee..", "edd.kk..eddk.", ".cck..k.kcc.k", "......ee.....", ".....edd.....", "......cc....."));
        Small("Hook", Picture.Map("...33.", "...3.3", "....4.", "....4.", "4...4.", "43..3.", ".443.."));
        Small("Gaff", Picture.Map(".................44.", "................4..3", "ddddddddddddddd33...", "bbbbbbbbbbbbbbb2...."));
        Small("Crab", Picture.Map("rs.....sr", "r.......r", ".qrsssrq.", "q.rrrrr.q", ".q.qqq.q.", "q.......q"));
        Small("Mussels", Picture.Map(".TS...ST.", "TSR..SSR.", "SR.TS.R..", "..TSR....", "..SR....."));
        Small("Star", Litter.Star);
        Small("Wrack1", Decals.Patch(30, 14, 4, .75f, Wrack));
        Small("Wrack2", Decals.Patch(20, 16, 9, .7f, Wrack));
        Small("Coil", Decals.Dropped(m => m.Coil(default, 6, 2, 0)));

        for (int shape = 1; shape <= Shapes; shape++) Large("Puddle" + shape, Decals.Puddle(50 + shape * 20, 52 - shape * 6, shape * 5));
        Large("Sail1", Sail(84, 52, "ghoul", 1.45f));
        Large("Sail2", Sail(66, 44, "red", .9f));
        Large("Net", Chandlery.DroppedNet().Recoloured(Dull));

        Wall("Oars", Hanging(Oars));
        Wall("LifeRing", Picture.Of(26, 26, LifeRing).Outlined());
        Wall("TideTable", Picture.Of(26, 32, TideTable).Outlined());
        Wall("Net", Chandlery.Net(54, 36));
        Wall("Anchor", Hanging(m => m.Anchor()));
        Wall("Catch", Hanging(Catch));
    }

    private static uint Dull(int x, int y, uint colour) => Picture.Mix(colour, Palette.Of("stone", 1), .35f) & 0xffffff;

    private static Picture Hanging(Action<Model> build) =>
        PropBook.Stand(m => m.Bone(new Vector3(0, 40, 0), 0, 0, 0, () => build(m)), 64, 96, Caster.PortraitSlant).Crop(0, 8, 64, 64);

    private static void Oars(Model m)
    {
        for (int side = -1; side <= 1; side += 2)
            m.Bone(new Vector3(0, 0, side), 0, 0, side * .75f, () =>
            {
                m.Limb("wood", new(0, -24, 0), new(0, 12, 0), 1.2f, 1.2f, .25f);
                m.Box("wood", new(0, 17, 0), new(3, 7.5f, .8f), .8f, .25f);
                m.Box("red", new(0, 20, .4f), new(3.1f, 1.6f, .8f), .2f, .1f);
            });
    }

    private static void Catch(Model m)
    {
        m.Timber(new(-20, 13, 0), new(20, 13, 0), 1.4f, .1f);
        foreach (int x in new[] { -11, 11 })
        {
            for (int side = -1; side <= 1; side += 2) m.Catch(new(x, 10, 2), 22, side * .22f);
            m.Ball("red", new(x, 8, 4), 1.7f, .2f);
        }
    }

    private static uint LifeRing(int x, int y)
    {
        float dx = x - 12.5f, dy = y - 12.5f, away = float.Hypot(dx, dy), light = -(dx + dy) / away * (away - 8.5f) * .22f;
        return away is > 11.6f or < 5.6f ? 0 : MathF.Min(MathF.Abs(dx), MathF.Abs(dy)) < 3 ? Tone("red", 2.5f + light) : Tone("bone", 3 + light);
    }

    /// <summary>The curve of the tides in chalk. It falls and does not rise again.</summary>
    private static uint TideTable(int x, int y)
    {
        int edge = Math.Min(Math.Min(x, 25 - x), Math.Min(y, 31 - y));
        if (edge < 3) return edge == 0 ? 0 : Tone("wood", edge == 1 ? 3.4f : 2);
        bool isCurve = MathF.Abs(y - (x < 16 ? 9 + MathF.Sin(x * .9f) * 3 : 9 + (x - 15) * 2.6f)) < 1.2f;
        bool isFigure = x is > 4 and < 16 && x % 4 != 0 && y is 17 or 20 or 23 or 26 && Noise.At(x, y) > .2f;
        return Tone("stone", isCurve ? 5 : isFigure ? 3.6f : .8f);
    }

    /// <summary>A dropped sail: a triangle with seams, creases and one patch.</summary>
    private static Picture Sail(int width, int height, string cloth, float step) => Picture.Of(width, height, (x, y) =>
    {
        float crease = Noise.Smooth((x + y * 2) / 9f, y / 30f, width), inside = MathF.Min(MathF.Min(y - 2 - (width - x) * height / (float)width,
            height - 4 - y - x * .12f), (width - 4 - x - y * .2f) * .8f) + crease * 3;
        if (inside < 0 || x < 2) return 0;
        if (inside < 2) return inside < 1 ? Tone("stone", .2f) : Tone("bone", 1.3f);
        bool isPatch = Math.Abs(x - width * 2 / 3) < 6 && Math.Abs(y - height / 2) < 5;
        return Tone(isPatch ? "coat" : cloth, (isPatch ? 2.2f : step) + (x % 13 == 0 ? -.35f : crease > .62f ? .3f : crease < .3f ? -.25f : 0));
    });
}
