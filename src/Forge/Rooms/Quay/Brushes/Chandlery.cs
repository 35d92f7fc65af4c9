using System.Numerics;
using static Forge.CaveParts;

namespace Forge;

/// <summary>What a harbour is full of: casks, rope, fish and lanterns.</summary>
internal static class Chandlery
{
    public static readonly Page Page = new("Quay");

    public static readonly Picture Fish = Picture.Map(".....TT......", "..TUUUUUT..T.", ".UVVUUUUUTTU.", "U#VVVVVVUTUT.", ".5555554T..T.", "...444.......");

    /// <summary>Two fish, tied together by their tails.</summary>
    public static readonly Picture Pair = Picture.Map(
        "..TUUUT........", ".U#VVUUUT...T..", "..4444UUUTrTU..", "........4TrT...", "...TUUUUUTrUT..", ".TUVVVU44.r..T.", ".4#4444...r....", "..44.......r...");

    /// <summary>A tarred cask with its head towards the viewer.</summary>
    public static void Cask(this Model m, Vector3 at, float radius, float lit = -.12f) => m.Bone(at, MathF.PI / 2, 0, 0, () =>
    {
        m.Lathe("coat", 0, 0, lit, (-10, radius - 1), (-4, radius), (4, radius), (10, radius - 1));
        foreach (int along in new[] { -6, 1, 8 }) m.Ring("sea", new(0, along, 0), radius - .4f, .8f, -.15f);
        for (int board = -1; board <= 1; board++)
            m.Box("wood", new(board * radius * .47f, 10, 0), new(radius * .21f, .7f, radius * (board == 0 ? .76f : .56f)), .3f, lit + .05f);
        m.Ball("bone", new(0, 10.8f, radius * .35f), 1.1f);
    });

    public static void Coil(this Model m, Vector3 at, float radius, int turns, float lit = -.15f)
    {
        for (int i = 0; i < turns; i++) m.Ring("bone", at + new Vector3(i % 2 * .5f, 1 + i * 2.5f, 0), radius, 1.25f, lit).Textured(.2f, .9f);
    }

    /// <summary>A pile with weed up to the tide line.</summary>
    public static void Pile(this Model m, Vector3 foot, float height, float radius)
    {
        m.Cone("wood", foot + new Vector3(0, height / 2, 0), height / 2, radius, radius * .92f, ripple: .3f, folds: 9, lit: -.15f).Textured(.1f, .3f);
        m.Cone("green", foot + new Vector3(0, 5, 0), 5, radius + .7f, radius, ripple: .5f, lit: -.2f).Textured(.2f);
        m.Cone("stone", foot + new Vector3(0, height, 0), .9f, radius + .3f, radius - .6f, lit: -.12f);
    }

    /// <summary>A brass ship's lantern, 18 pixels high.</summary>
    public static void ShipLantern(this Model m, Vector3 foot, string glass = "gold")
    {
        m.Cone("gold", foot + new Vector3(0, 1.2f, 0), 1.2f, 5, 4.6f, lit: -.25f);
        m.Cone(glass, foot + new Vector3(0, 7, 0), 4.6f, 4, 4).Glowing(.95f);
        for (int side = -1; side <= 1; side += 2) m.Limb("wood", foot + new Vector3(side * 2.6f, 2, 3.8f), foot + new Vector3(side * 2.6f, 12, 3.8f), .5f, .5f);
        m.Cone("gold", foot + new Vector3(0, 13.4f, -.6f), 1.8f, 4.6f, 1.6f, lit: -.25f);
        m.Ring("stone", foot + new Vector3(0, 17, 0), 2.2f, .6f, turn: Turn(0, 1.3f));
    }

    /// <summary>A fish from its tail to its head, whose flank faces the viewer.</summary>
    public static void Catch(this Model m, Vector3 tail, float length, float roll, string ramp = "blue") => m.Bone(tail, 0, 0, roll, () =>
    {
        m.Ball(ramp, new(0, -length * .58f, 0), new Vector3(length * .17f, length * .44f, length * .09f), .05f).Glossy(.5f);
        m.Ball("stone", new(length * .06f, -length * .62f, length * .03f), new Vector3(length * .11f, length * .33f, length * .08f), .25f);
        m.Cone(ramp, new(0, -length * .08f, 0), length * .1f, length * .03f, length * .17f, .3f);
        m.Stamp(new(0, -length * .86f, length * .1f), Vector3.UnitZ, length > 30 ? [".xx.", "x##x", "x##x", ".xx."] : ["#"], inset: 0);
    });

    public static void Anchor(this Model m)
    {
        m.Limb("stone", new(0, -19, 0), new(0, 16, 0), 2.2f, 1.7f).Textured(.12f);
        m.Ring("stone", new(0, 20, 0), 3.6f, 1.1f, turn: Turn(0, 1.5f));
        m.Timber(new(-10, 12, 1), new(10, 12, 1), 1.6f);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Bend("stone", 2.4f, 1.6f, 0, new(0, -20, 0), new(side * 8, -17, 0), new(side * 14, -9, 0));
            m.Limb("stone", new(side * 13, -10, 0), new(side * 16, -3, 0), 3.2f, .5f, .1f);
        }
    }

    /// <summary>A pixel of tarred netting over what it hides.</summary>
    public static uint Mesh(int x, int y, float step, uint behind = 0) => (x + y) % 4 == 0 || (x - y + 400) % 4 == 0 ? Floors.Tone("sea", step) : behind;

    /// <summary>A net that hangs in two bights from a line of corks.</summary>
    public static Picture Net(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        float bight = MathF.Abs(MathF.Sin(x * MathF.Tau / width)), top = 1 + bight * 4;
        if (y >= top - 1 && y < top + 3 && x % 9 is > 2 and < 7) return Floors.Tone("wood", y < top + 1 ? 4.2f : 3);
        if (y < top || y > height * (.5f + .5f * bight) - Noise.At(x / 3, 0, 2) * 4) return 0;
        return Mesh(x, y + (int)(MathF.Sin(x * .3f) * 1.5f) + 2, 2.6f + MathF.Sin(x * .45f) * .6f, 0x70000000 | Palette.Ink);
    });

    /// <summary>A net as it was dropped: two slack layers, each with corks along an uneven rim.</summary>
    public static Picture DroppedNet()
    {
        var net = new Picture(76, 38);
        Spread(net, -11, -4, 98, 43, corks: 19, seed: 4);
        Spread(net, 13, 9, 54, 25, corks: 11, seed: 9);
        return net;
    }

    private static void Spread(Picture net, int left, int top, int width, int height, int corks, int seed)
    {
        float Rim(float angle) => 1 - .45f * Noise.Smooth(MathF.Cos(angle) * 2.4f + 7, MathF.Sin(angle) * 2.4f + 7, seed);
        net.Blit(Picture.Of(width, height, (x, y) =>
        {
            float dx = (x + .5f) / width * 2 - 1, dy = (y + .5f) / height * 2 - 1, inside = Rim(MathF.Atan2(dy, dx)) - float.Hypot(dx, dy);
            if (inside < 0) return 0;
            if (inside < 2.6f / width) return Floors.Tone("bone", 1.8f);
            int slack = (int)(MathF.Sin(y * .15f + seed) * 3);
            bool isThread = (x + slack + y) % 6 == 0 || (x + slack - y + 600) % 6 == 0;
            return isThread ? Floors.Tone("sea", 2.2f + MathF.Sin(x * .2f + y * .35f + seed) * .9f) : 0x68000000 | Palette.Ink;
        }), left, top);
        var cork = Picture.Map(".ee.", "eddc", ".cc.");
        for (int i = 0; i < corks; i++)
        {
            float angle = (i + Noise.At(i, seed) * .4f) / corks * MathF.Tau, away = Rim(angle);
            net.Blit(cork, left + (int)((MathF.Cos(angle) * away + 1) * (width - 4) / 2), top + (int)((MathF.Sin(angle) * away + 1) * (height - 3) / 2));
        }
    }

    /// <summary>A rope of two strands, three pixels thick; <paramref name="across"/> counts from its lit edge.</summary>
    public static uint Rope(int along, int across, float step = 1.7f) => across is < 0 or > 3 ? 0
        : across == 3 ? Floors.Tone("stone", 0) : Floors.Tone("bone", (along + across + 400) % 4 == 0 ? step - 1 : step - across * .25f);
}
