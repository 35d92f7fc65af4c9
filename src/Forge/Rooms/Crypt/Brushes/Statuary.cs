using System.Numerics;

namespace Forge;

/// <summary>Modelled figures and vessels that the furniture of several vaults shares.</summary>
internal static class Statuary
{
    /// <summary>A figure in a cowl, without arms. Its shoulders are 12 below its height.</summary>
    public static void Cowled(this Model m, string ramp, float height, float lit = 0, float bow = 0)
    {
        float shoulders = height - 12;
        m.Blend(2, () =>
        {
            m.Cone(ramp, new(0, shoulders / 2, 0), shoulders / 2, 9, 5, .75f, 1.3f, 9, lit: lit + .08f);
            m.Ball(ramp, new(0, shoulders - 1, bow * 2), new Vector3(7.5f, 4.5f, 4.5f), lit);
        });
        m.Bone(new Vector3(0, height - 6, 1 + bow * 5), bow * .4f - .45f, 0, 0, () =>
        {
            m.Blend(2, () =>
            {
                m.Ball(ramp, default, new Vector3(5, 5.6f, 4.8f), lit);
                m.Limb(ramp, new(0, 2, -1), new(0, 7, -2), 2.6f, .7f, lit);
            });
            m.Ball("stone", new(0, -.8f, 3.2f), new Vector3(2.9f, 3.7f, 2.2f), -.9f);
        });
    }

    /// <summary>A sleeve from a shoulder to a hand.</summary>
    public static void Sleeve(this Model m, string ramp, Vector3 shoulder, Vector3 hand, float lit = 0)
    {
        m.Limb(ramp, shoulder, Vector3.Lerp(shoulder, hand, .8f), 2.2f, 2.8f, lit);
        m.Ball("bone", hand, 1.8f, lit);
    }

    /// <summary>A cowled figure with folded hands.</summary>
    public static void Praying(this Model m, string ramp, float height, float lit = 0, float bow = 0)
    {
        m.Cowled(ramp, height, lit, bow);
        for (int side = -1; side <= 1; side += 2) m.Sleeve(ramp, new(side * 7, height - 15, 2), new(side * .6f, height - 16, 9), lit);
    }

    public static void Wings(this Model m, string ramp, float shoulders, float lit = 0)
    {
        for (int side = -1; side <= 1; side += 2)
            for (int feather = 0; feather < 4; feather++)
            {
                var root = new Vector3(side * (6 + feather * 2.6f), shoulders + 4 + feather * 3.4f, -5);
                m.Limb(ramp, root, new(side * (8 + feather * 3.4f), shoulders - 20 + feather * 5, -5), 2.6f, .8f, lit + .08f);
            }
    }

    /// <summary>A body that lies on its back with its head to the left, 46 pixels long.</summary>
    public static void Recumbent(this Model m, string ramp, float lit = 0) => m.Blend(2.2f, () =>
    {
        m.Ball(ramp, new(-18, 4, 0), 4.6f, lit);
        m.Ball(ramp, new(-6, 3, 0), new Vector3(8.5f, 5, 8), lit);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Limb(ramp, new(1, 2, side * 3.4f), new(19, 1.5f, side * 2.6f), 3.6f, 2.2f, lit);
            m.Limb(ramp, new(20, 2, side * 2.8f), new(21, 8, side * 3.4f), 2, 1.5f, lit);
        }
    });

    /// <summary>A fluted shaft on a base; a whole one has a capital with two scrolls.</summary>
    public static void Column(this Model m, string ramp, float height, bool isWhole = true)
    {
        m.Box(ramp, new(0, 2, 0), new(12, 2.5f, 11), .4f, -.12f);
        m.Ring(ramp, new(0, 6, 0), 8, 2, -.05f);
        m.Cone(ramp, new(0, height / 2, 0), height / 2, 6.8f, 5.8f, lit: -.2f);
        for (int flute = 0; flute < 7; flute++)
        {
            var way = new Vector3(MathF.Cos(flute * MathF.PI / 6), 0, MathF.Sin(flute * MathF.PI / 6));
            m.Limb(ramp, way * 6.6f + new Vector3(0, 7, 0), way * 5.6f + new Vector3(0, isWhole ? height : height + flute * 5 % 7 - 2, 0), 1.5f, 1.4f, .08f);
        }
        if (!isWhole) return;
        m.Box(ramp, new(0, height + 4, 0), new(11, 1.8f, 7), .4f, -.1f);
        for (int side = -1; side <= 1; side += 2) m.Ring(ramp, new(side * 9, height - 1, 7), 2.4f, 1.5f, .1f, CaveParts.Turn(0, 1.2f));
    }

    /// <summary>A lidded urn, 18 pixels high at size 1.</summary>
    public static void Urn(this Model m, string ramp, float x, float z, float size, float lit = 0) => m.Lathe(ramp, x, z, lit,
        (0, 3.6f * size), (2 * size, 2 * size), (7 * size, 5.6f * size), (11 * size, 6 * size), (14 * size, 3 * size), (15 * size, 4 * size), (18 * size, .6f));

    public static void Bucket(this Model m, Vector3 foot, string filling)
    {
        m.Cone("wood", foot + new Vector3(0, 5.5f, 0), 5.5f, 5, 6.6f, lit: -.03f).Textured(.1f);
        m.Ring("stone", foot + new Vector3(0, 4, 0), 5.4f, .8f, .1f);
        m.Cone(filling, foot + new Vector3(0, 11, 0), .4f, 5.2f, 5.2f, lit: -.45f);
        m.Ring("stone", foot + new Vector3(0, 11, 0), 6.2f, .6f, .15f, CaveParts.Turn(0, 1.3f));
    }
}
