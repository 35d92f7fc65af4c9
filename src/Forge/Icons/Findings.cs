using System.Numerics;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>Money and evidence as they lie on the floor, in five sizes.</summary>
internal static class Findings
{
    /// <summary>The stacks of each size of pile, from back to front: upper left corner of the lowest coin, and how many lie on each other.</summary>
    private static readonly (int X, int Y, int Coins)[][] Piles =
    [
        [(6, 10, 2), (11, 13, 1)],
        [(8, 9, 3), (3, 12, 1), (12, 13, 2)],
        [(4, 9, 3), (11, 9, 4), (1, 14, 1), (9, 14, 2)],
        [(2, 10, 3), (8, 9, 5), (14, 11, 3), (4, 15, 2), (12, 16, 1)],
        [(1, 11, 5), (8, 10, 6), (15, 11, 4), (0, 16, 2), (14, 16, 2), (7, 17, 3)],
    ];

    private static readonly Picture Coin = Picture.Map(".........", "..xxxxw..", ".xwwvwww.", ".wwwxwwv.", ".uvwwvvu.", "..uuuuu..", ".........");
    private static readonly int[] Papers = [1, 2, 3, 5, 7];

    public static Picture Money(int size)
    {
        const int thick = 2;                                        // pixels
        var pile = new Picture(Thing.Size, Thing.Size);
        foreach (var (x, y, coins) in Piles[size])
        {
            var stack = new Picture(Thing.Size, Thing.Size);
            for (int i = 0; i < coins; i++) stack.Blit(Coin, x, y - i * thick);
            pile.Blit(stack.Outlined(), 0, 0);
        }
        return pile;
    }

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
        string[] written = ["aaaaaa.", ".......", "aaa.aaa", ".......", "aaaa..."];
        string[] withPhotograph = ["aaa.3333", "....3##3", "aaa.3333", "........", "aaaaaa.a"];
        m.Stamp(new(0, top + .4f, 0), V3.UnitY, size > 1 ? withPhotograph : written);
    }, Yaw: .2f, Pitch: .8f);
}
