using System.Numerics;
using static Forge.BaseShapes;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>Money and evidence as they lie on the floor, in five sizes.</summary>
internal static class Findings
{
    /// <summary>Where the coins of a pile lie, from the first; a pile of some size takes as many as it needs.</summary>
    private static readonly (float X, float Y, float Z)[] Places =
        [(0, 0, 0), (7, 0, 2), (1, 0, 7), (-7, 0, 3), (2, 1.6f, 2), (-3, 1.6f, 6), (7, 1.6f, 7),
         (-2, 3.2f, 1), (-8, 0, -4), (3, 3.2f, 6), (5, 1.6f, -3), (1, 4.8f, 3), (-6, 1.6f, 0)];

    private static readonly int[] Coins = [1, 3, 5, 8, 13], Papers = [1, 2, 3, 5, 7];

    public static Thing Money(int size) => new(m =>
    {
        foreach (var (x, y, z) in Places.Take(Coins[size]))
        {
            m.Cone("gold", new(x, y - 4, z), .8f, 4.1f, 4.1f, lit: -.28f);
            m.Cone("gold", new(x, y - 3.2f, z), .3f, 2.9f, 2.7f, lit: .08f);
        }
        if (size == 4) m.Ball("red", new(-7, 0, 6), 1.7f, .1f).Glossy(.6f);
    }, Yaw: 0, Pitch: .9f);

    /// <summary>Loose sheets, then a tied bundle that grows.</summary>
    public static Thing Evidence(int size) => new(m =>
    {
        float thick = .5f, width = 6 + size * .6f, depth = 4.4f + size * .3f;
        for (int i = 0; i < Papers[size]; i++)
        {
            int aside = i * 2 % 3 - 1;
            var turn = Quaternion.CreateFromAxisAngle(V3.UnitY, aside * .16f);
            m.Box(i % 3 == 1 ? "wood" : "bone", new(aside, i * thick * 2.4f - size - 2, 0), new(width, thick, depth), .1f, .1f, turn);
        }
        float top = (Papers[size] - 1) * thick * 2.4f - size - 1.4f;
        string[] written = ["aaaaaa.", ".......", "aaa.aaa", ".......", "aaaa..."], withPhotograph = ["aaa.3333", "....3##3", "aaa.3333", "........", "aaaaaa.a"];
        m.Stamp(new(0, top + .4f, 0), V3.UnitY, size > 1 ? withPhotograph : written);
    }, Yaw: .2f, Pitch: .8f);
}
