using System.Numerics;
using static Forge.Palette;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>Shoulders, skull and features for portraits. Units are pixels, the lower edge of the picture is 0, the eyes stand at 29.</summary>
internal static class Busts
{
    public const int Size = 58;
    private const float Yaw = .32f;
    private const int Inner = 4;                                    // brass and ink around the picture

    /// <summary>Adds the bust as "Portraits/NAME".</summary>
    public static void AddPortrait(this Sketchbook book, string name, string backdrop, Action<Model> build) => book.Add("Portraits/" + name, 0, 0, () =>
    {
        var bust = new Model();
        build(bust);
        return Framed(bust, backdrop);
    });

    /// <summary>Draws a portrait in a brass frame, before a backdrop whose light fades in dithered rings.</summary>
    public static Picture Framed(Model bust, string backdrop)
    {
        var drawn = Caster.Draw(bust, Size - 2, Size - 2, 28, 54, Yaw, Caster.PortraitSlant).Flat();
        var portrait = Picture.Of(Size, Size, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, y), Math.Min(Size - 1 - x, Size - 1 - y));
            if (edge is 0 or 3) return Picture.Solid | Ink;
            if (edge < 3) return Picture.Solid | Of("gold", x == edge || y == edge ? 4 - edge : 1);
            float far = MathF.Sqrt((x - 24) * (x - 24) + (y - 24) * (y - 24));
            bool dot = (x + y & 1) == 0;
            return Picture.Solid | Of(backdrop, far < 17 ? 2 : far < 21 ? dot ? 2 : 1 : far < 28 ? 1 : far < 32 ? dot ? 1 : 0 : 0);
        });
        for (int y = Inner; y < Size - Inner; y++)
            for (int x = Inner; x < Size - Inner; x++)
                if (drawn[x - 1, y] != 0) portrait[x, y] = drawn[x - 1, y];
        return portrait;
    }

    public static void Shoulders(this Model m, string coat, string skin = "skin")
    {
        m.Blend(6, () =>
        {
            m.Ball(coat, new(0, 2, 0), new V3(19, 11, 10));
            m.Ball(coat, new(-12, 3, 0), new V3(9, 8, 8));
            m.Ball(coat, new(12, 3, 0), new V3(9, 8, 8));
        });
        m.Limb(skin, new(0, 8, 1), new(0, 18, 1), 5, 5, -.12f);
    }

    public static void Head(this Model m, string skin = "skin", float jaw = 6.4f, float lit = .04f, bool ears = true)
    {
        m.Blend(3, () =>
        {
            m.Ball(skin, new(0, 31, 0), new V3(11, 11.5f, 11), lit);
            m.Ball(skin, new(0, 22.5f, 3.4f), new V3(jaw + 1.4f, 6.4f, jaw), lit);
            m.Ball(skin, new(0, 19.4f, 6), new V3(3.4f, 2.8f, 3), lit);
            m.Limb(skin, new(0, 30, 10.4f), new(0, 25.8f, 13), 1.2f, 1.9f, lit + .04f);
        });
        if (ears) foreach (int side in new[] { -1, 1 }) m.Ball(skin, new(side * 11, 27, -1), new V3(2, 3.4f, 2.4f), lit - .09f);
    }

    /// <summary>Both eyes with brow, white, iris and lid; the right one as its own map, since faces are not even.</summary>
    public static void Eyes(this Model m, string[] left, string[] right, float height = 29)
    {
        m.Stamp(new(-4.4f, height, 11), V3.UnitZ, left);
        m.Stamp(new(4.8f, height, 11), V3.UnitZ, right);
    }

    public static void Mouth(this Model m, params string[] rows) => m.Stamp(new(.4f, 20.6f, 11.4f), V3.UnitZ, rows);

    /// <summary>Two collar flaps that open over a shirt.</summary>
    public static void Lapels(this Model m, string cloth, float lit = .12f)
    {
        foreach (int side in new[] { -1, 1 }) m.Limb(cloth, new(side * 5, 14, 6), new(side * 4, 2, 11), 3, 2.6f, lit);
    }

    public static void Shirt(this Model m, string cloth = "bone") => m.Limb(cloth, new(0, 11, 8), new(0, 4, 11), 3.6f, 2, .2f);

    public static void BowTie(this Model m, string cloth)
    {
        foreach (int side in new[] { -1, 1 }) m.Limb(cloth, new(side * .6f, 10.4f, 12), new(side * 4, 10.8f, 11.4f), 1, 2.1f, .08f);
        m.Ball(cloth, new(0, 10.4f, 12.8f), 1.3f, .2f);
    }

    /// <summary>A hat that sits on the skull, a little askew.</summary>
    public static void Hat(this Model m, float height, float roll, Action hat) => m.Bone(new(0, height, 0), -.1f, 0, roll, hat);

    public static Quaternion Lying(float pitch) => Quaternion.CreateFromAxisAngle(V3.UnitX, pitch);
}
