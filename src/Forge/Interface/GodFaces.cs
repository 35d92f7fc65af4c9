using static Forge.Busts;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>The portraits of the five gods.</summary>
internal static class GodFaces
{
    public static void Dagon(Model m)
    {
        m.Shoulders("sea", "sea");
        m.Blend(4, () =>
        {
            m.Ball("sea", new(0, 30, -1), new V3(13, 12.4f, 12), -.08f).Textured(.08f, .3f);
            m.Ball("sea", new(0, 21, 6), new V3(11, 7, 8), -.04f);
        });
        m.Ball("bone", new(0, 10, 7), new V3(9, 9, 6), -.08f);
        for (int i = 0; i < 4; i++) m.Limb("red", new(0, 40 - i * 2, -2 - i * 3), new(0, 50 - i * 3, -6 - i * 4), 1.6f, .4f, .1f);
        foreach (int side in new[] { -1, 1 })
        {
            m.Ball("sea", new(side * 9, 32, 7), 5, .02f);
            for (int i = 0; i < 3; i++) m.Limb("red", new(side * 12, 24 - i * 3, -1), new(side * 19, 27 - i * 6, -4), 1.4f, .4f, .04f);
        }
        m.Stamp(new(-8.4f, 32.4f, 12), V3.UnitZ, [".xxxx.", "xww#wx", "xw##wx", "xw##wx", ".xwwx."]);
        m.Stamp(new(9, 32.4f, 11), V3.UnitZ, [".xxxx.", "xw#wwx", "xw##wx", "xw##wx", ".xwwx."]);
        m.Stamp(new(0, 19, 14), V3.UnitZ, ["##..........##", ".############.", "..o#o#oo#o#o..", "...########..."]);
        Crown(m, 40);
    }

    public static void Cthulhu(Model m)
    {
        m.Shoulders("green", "green");
        foreach (int side in new[] { -1, 1 })
        {
            m.Limb("green", new(side * 12, 10, -8), new(side * 22, 40, -10), 2, 1, -.2f);
            m.Ball("green", new(side * 20, 22, -10), new V3(6, 14, 1.4f), -.26f);
        }
        m.Blend(4, () =>
        {
            m.Ball("green", new(0, 33, -2), new V3(13, 14, 12), -.04f).Textured(.1f, .25f);
            m.Ball("green", new(0, 25, 4), new V3(9, 7, 7), -.02f);
        });
        for (int i = -3; i <= 3; i++)
        {
            V3 at = new(i * 2.6f, 22, 10);
            for (int k = 1; k <= 5; k++)
            {
                V3 next = new(i * (2.6f + k * .5f) + MathF.Sin(i * 2.1f + k * .9f) * 1.4f, 22 - k * 3.8f, 10 + MathF.Sin(k * .8f) * 2.4f);
                m.Limb("green", at, next, 2.3f - k * .3f, 2 - k * .3f, .04f + (i & 1) * .06f);
                at = next;
            }
        }
        m.Eyes(["AAAAA.", ".AAAAA", "rx#xr.", ".rxr.."], [".AAAAA", "AAAAA.", ".rx#xr", "..rxr."], 29.4f);
    }

    public static void Nyarlathotep(Model m)
    {
        m.Shoulders("coat", "stone");
        m.Blend(3, () =>                                            // the striped cloth of a pharaoh
        {
            m.Ball("gold", new(0, 33, -3), new V3(15, 14, 11), -.04f);
            foreach (int side in new[] { -1, 1 }) m.Limb("gold", new(side * 13, 28, -1), new(side * 12, 8, 6), 6, 4.4f, -.04f);
        });
        m.Head("stone", jaw: 5, lit: -.24f, ears: false);
        for (int i = 0; i < 4; i++) foreach (int side in new[] { -1, 1 })
            m.Limb("blue", new(side * 10, 25 - i * 4.6f, 6), new(side * 18, 23 - i * 4.6f, 2), 1.1f, 1.1f);
        m.Limb("gold", new(0, 40, 10), new(0, 46, 12), 1.8f, 1.4f, .1f);
        m.Ball("sea", new(0, 47, 12.6f), 2, .2f).Glossy(.6f);
        m.Limb("gold", new(0, 17, 9), new(0, 9, 11), 1.7f, 2.2f);
        m.Eyes(["......", "wwwwww", "#xoxx#", ".wwww."], ["......", "wwwwww", "#xxox#", ".wwww."]);
        m.Mouth("2.....2", ".22222.");
        m.Ring("gold", new(0, 9, 2), 12, 2, .04f, Lying(.3f));
    }

    public static void ShubNiggurath(Model m)
    {
        m.Shoulders("wood", "wood");
        foreach (int side in new[] { -1, 1 })
        {
            V3 at = new(side * 7, 39, -1);
            for (int i = 1; i <= 7; i++)
            {
                float turn = i * .52f;
                V3 next = new(side * (7 + MathF.Sin(turn) * 10), 39 + i * 1.7f - MathF.Max(0, i - 4) * 3.4f, -1 + i * .5f);
                m.Limb("bone", at, next, 3.4f - i * .34f, 3.1f - i * .34f, -.16f + i % 2 * .12f);
                at = next;
            }
            m.Ball("coat", new(side * 14, 29, -2), new V3(6, 2.6f, 3), -.05f);
        }
        m.Blend(3, () =>
        {
            m.Ball("coat", new(0, 33, 0), new V3(10.4f, 10, 10), -.06f).Textured(.16f, .4f);
            m.Limb("coat", new(0, 30, 6), new(0, 18, 13), 7.4f, 5, -.02f);
        });
        for (int i = -2; i <= 2; i++) m.Limb("coat", new(i * 1.7f, 15, 13), new(i * 2.4f, 6 + MathF.Abs(i) * 2, 12), 1.9f, .6f, .04f);
        m.Eyes([".#####", "rxx##x", ".rxxr."], ["#####.", "x##xxr", ".rxxr."], 31.6f);
        m.Stamp(new(0, 38, 9), V3.UnitZ, [".rxr.", "rx#xr", ".rxr."]);
        m.Stamp(new(-8, 25, 6), V3.UnitZ, ["x#"]);
        m.Stamp(new(.2f, 18, 18), V3.UnitZ, ["#....#", "##..##", "..##..", ".#..#."]);
        m.Stamp(new(-10, 5, 9), V3.UnitZ, ["rx#r", ".rr."]);
        m.Stamp(new(9, 7, 9), V3.UnitZ, [".xx.", "x##x", ".xx."]);
    }

    /// <summary>Azathoth has no face: a boiling mass is drawn in front of the pipers.</summary>
    public static void Azathoth(Model m)
    {
        m.Blend(6, () =>
        {
            m.Ball("vio", new(0, 22, 0), new V3(18, 17, 11), -.06f).Textured(.18f, .2f);
            m.Ball("vio", new(-11, 34, -2), new V3(9, 9, 8), -.02f).Textured(.16f, .25f);
            m.Ball("red", new(10, 33, 0), new V3(9, 8, 8), -.04f).Textured(.16f, .25f);
            m.Ball("vio", new(1, 42, -3), new V3(8, 7, 7)).Textured(.16f, .25f);
            m.Ball("red", new(-12, 12, 3), new V3(9, 8, 7), -.06f).Textured(.16f, .25f);
            m.Ball("vio", new(13, 12, 2), new V3(9, 9, 7), -.04f).Textured(.16f, .25f);
        });
        for (int i = 0; i < 7; i++)
        {
            float angle = i * .9f + .4f;
            m.Limb("vio", new(MathF.Cos(angle) * 14, 24 + MathF.Sin(angle) * 13, 2),
                new(MathF.Cos(angle + .3f) * 25, 24 + MathF.Sin(angle + .3f) * 24, 4), 2.6f, .6f, .06f);
        }
        m.Stamp(new(0, 25, 12), V3.UnitZ, ["...rrrr...", ".rr####rr.", "r##o##o##r", "r#o####o#r", "r##o##o##r", ".rr####rr.", "...rrrr..."]);
        m.Stamp(new(-11, 35, 8), V3.UnitZ, [".xxx.", "xx#wx", "x##ww", ".www."]);
        m.Stamp(new(10, 34, 9), V3.UnitZ, [".oo.", "o##o", "o##o", ".oo."]);
        m.Stamp(new(1, 43, 6), V3.UnitZ, ["xx", "#w"]);
        m.Stamp(new(-12, 13, 11), V3.UnitZ, ["o#o", "ooo"]);
        m.Stamp(new(13, 13, 10), V3.UnitZ, [".xx.", "x#wx", ".ww."]);
        m.Stamp(new(4, 12, 12), V3.UnitZ, ["x", "#"]);
    }

    private static void Crown(Model m, float height)
    {
        m.Ring("gold", new(0, height, -1), 9, 1.2f);
        for (int i = 0; i < 7; i++)
        {
            float angle = i * MathF.Tau / 7 + .3f;
            V3 foot = new(MathF.Cos(angle) * 9, height, MathF.Sin(angle) * 9 - 1);
            m.Limb("gold", foot, foot + new V3(MathF.Cos(angle) * 1.4f, 6, MathF.Sin(angle)), 1.4f, .4f, .06f);
        }
    }
}
