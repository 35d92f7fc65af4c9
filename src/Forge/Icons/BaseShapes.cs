using System.Numerics;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>The shapes that most icons share. Ramps and a small emblem distinguish one flask or book from another.</summary>
internal static class BaseShapes
{
    /// <summary>Turns a ring that lies flat so that it faces the viewer.</summary>
    public static readonly Quaternion Upright = Quaternion.CreateFromAxisAngle(V3.UnitX, MathF.PI / 2);

    public static void Emblem(this Model m, float x, float y, float z, params string[] rows) => m.Stamp(new(x, y, z), V3.UnitZ, rows);

    // ---- glass

    public static Thing Flask(string liquid, params string[] emblem) => new(m =>
    {
        m.Ball(liquid, new(0, -2.6f, 0), new V3(6.6f, 6.2f, 6.6f), .05f).Glossy(.6f);
        m.Lathe("stone", 0, 0, .25f, (3, 2.2f), (7, 1.9f));
        m.Lathe("wood", 0, 0, .1f, (7, 2.4f), (9.6f, 2.1f));
        if (emblem.Length > 0) m.Emblem(0, -3, 7, emblem);
        else m.Emblem(-3, .5f, 7, ".o", "o.", "o.");
    }, Roll: .18f);

    public static Thing Vial(string liquid) => new(m =>
    {
        m.Lathe(liquid, 0, 0, .08f, (-8, 2.4f), (-7, 3.1f), (2, 3.1f));
        m.Lathe("stone", 0, 0, .3f, (2, 3.1f), (4.5f, 2.1f), (6, 2.1f));
        m.Lathe("wood", 0, 0, .1f, (6, 2.4f), (8.6f, 2.2f));
    }, Roll: -.5f);

    /// <summary>A tall bottle with a long neck and a paper label.</summary>
    public static Thing Bottle(string glass, params string[] label) => new(m =>
    {
        m.Lathe(glass, 0, 0, .08f, (-10, 4), (-9, 4.4f), (0, 4.4f), (3, 1.9f), (8, 1.7f));
        m.Lathe("wood", 0, 0, .15f, (8, 1.9f), (10, 1.8f));
        m.Cone("bone", new(0, -4.6f, 0), 2.6f, 4.7f, 4.7f, lit: .1f);
        m.Emblem(0, -4.6f, 5, label);
    }, Yaw: 0, Pitch: .1f, Roll: .16f);

    /// <summary>A wide jar; what swims in it is the emblem.</summary>
    public static Thing Jar(string content, string lid, params string[] emblem) => new(m =>
    {
        m.Lathe(content, 0, 0, .1f, (-9, 5.6f), (-8, 6.4f), (2, 6.4f), (4, 5));
        m.Lathe(lid, 0, 0, .1f, (4, 5.8f), (7.4f, 5.6f));
        m.Emblem(0, -3, 7, emblem);
    }, Yaw: 0, Pitch: .25f);

    /// <summary>A flat round tin, seen from above.</summary>
    public static Thing Tin(string metal, string content) => new(m =>
    {
        m.Cone(metal, new(0, -2.5f, 0), 2.6f, 8.4f, 8.6f);
        m.Cone(content, new(0, .1f, 0), .5f, 7, 7, lit: .05f);
    }, Yaw: 0, Pitch: .85f);

    // ---- boxes and paper

    /// <summary>A case with a handle and a cross on its lid.</summary>
    public static Thing Kit(string leather, float width, float height, params string[] cross) => new(m =>
    {
        m.Box(leather, new(0, -1.5f, 0), new(width, height, 3.4f), .8f, .04f);
        m.Box(leather, new(0, height - 3.6f, 0), new(width + .3f, .5f, 3.8f), .3f, -.2f);
        m.Ring("coat", new(0, height - .6f, 0), 2.6f, .8f, .1f, Upright);
        m.Emblem(0, -2.6f, 5, cross);
    }, Yaw: .3f, Pitch: .3f);

    public static Thing Book(string cover, params string[] emblem) => new(m =>
    {
        m.Box("bone", new(.4f, 0, 0), new(6.2f, 7.4f, 1.9f), .2f, .05f);
        m.Box(cover, new(0, 0, 2.1f), new(7, 8.2f, .7f));
        m.Box(cover, new(0, 0, -2.1f), new(7, 8.2f, .7f));
        m.Box(cover, new(-6.8f, 0, 0), new(.8f, 8.2f, 2.6f), .4f, -.1f);
        m.Emblem(.6f, 0, 3, emblem);
    }, Roll: -.14f, Yaw: .5f, Pitch: .3f);

    /// <summary>A sheet with something written or printed on it.</summary>
    public static Thing Sheet(string paper, float width, float height, params string[] print) => new(m =>
    {
        m.Box(paper, V3.Zero, new(width, height, .5f), .2f, .12f);
        m.Emblem(0, 0, 1, print);
    }, Roll: -.12f, Yaw: 0, Pitch: 0);

    public static Thing Scroll(params string[] writing) => new(m =>
    {
        m.Box("bone", V3.Zero, new(5.4f, 7, .6f), .1f, .1f);
        m.Limb("bone", new(-6, 7, 0), new(6, 7, 0), 1.7f, 1.7f, .05f);
        m.Limb("bone", new(-6, -7, 0), new(6, -7, 0), 1.7f, 1.7f, .05f);
        m.Emblem(0, 0, 2, writing);
    }, Roll: -.2f, Pitch: 0);

    // ---- metal

    public static Thing Blade(string blade, string guard, string grip, float width = 2) => new(m =>
    {
        m.Limb(blade, V3.Zero, new(0, 9.5f, 0), width, .3f, .3f);
        m.Limb(guard, new(-width - 1.8f, -1, 0), new(width + 1.8f, -1, 0), 1, 1);
        m.Limb(grip, new(0, -2, 0), new(0, -6.5f, 0), 1.1f, 1.1f);
        m.Ball(guard, new(0, -8, 0), 1.6f);
    }, Roll: -.78f, Yaw: 0, Pitch: 0);

    public static Thing Amulet(string metal, string gem) => new(m =>
    {
        m.Ring(metal, new(0, 3.4f, 0), 6, .75f, 0, Upright);
        m.Ball(metal, new(0, -4.4f, .6f), new V3(4.6f, 4.9f, 1.6f));
        m.Ball(gem, new(0, -4.4f, 2), new V3(3, 3.3f, 1.6f), .1f).Glossy(.8f);
    }, Yaw: 0, Pitch: 0);

    public static Thing Ring(string metal, string gem) => new(m =>
    {
        m.Ring(metal, new(0, -2.2f, 0), 5.4f, 1.45f, 0, Quaternion.CreateFromAxisAngle(V3.UnitX, 1.25f));
        m.Ball(gem, new(0, 5.2f, 0), new V3(3.4f, 3, 3), .1f).Glossy(.8f);
    }, Roll: .3f, Yaw: 0, Pitch: 0);

    /// <summary>A cluster of glowing spikes, each given as lean and length.</summary>
    public static Thing Crystal(string ramp, params (float Lean, float Length)[] spikes) => new(m =>
    {
        foreach (var (lean, length) in spikes)
            m.Bone(new(lean * 5, -7, 0), 0, 0, -lean, () =>
            {
                m.Cone(ramp, new(0, length * .3f, 0), length * .32f, 1.8f, 2.6f, lit: .12f).Glossy(.5f);
                m.Cone(ramp, new(0, length * .8f, 0), length * .2f, 2.6f, .2f, lit: .3f).Glossy(.5f);
            });
        m.Ball("stone", new(0, -8, 0), new V3(7, 2, 4), -.1f).Textured(.15f);
    }, Yaw: .3f, Pitch: .1f);

    // ---- clothes

    public static Thing Hat(string felt, string band, float brim = 10.5f, float height = 5, float top = 5.4f) => new(m =>
    {
        m.Ball(felt, new(0, -4, 0), new V3(brim, 1.4f, brim - 1.5f));
        m.Cone(felt, new(0, height - 4, 0), height, 6.8f, top);
        m.Ring(band, new(0, -2.4f, 0), 6.4f, .9f);
    });

    /// <summary>Coats and shirts, laid out flat.</summary>
    public static Thing Coat(string cloth, float sleeve = 10, float flare = 7.2f) => new(m =>
    {
        m.Cone(cloth, new(0, -1.5f, 0), 7.4f, flare, 5.8f, .5f, ripple: .4f);
        foreach (int side in new[] { -1, 1 })
        {
            m.Limb(cloth, new(side * 4.4f, 5, 0), new(side * (4.4f + sleeve * .45f), 5 - sleeve, 0), 2.4f, 1.9f, -.02f);
            m.Limb(cloth, new(side * 1.6f, 6.6f, 2.4f), new(side * 2.4f, 1, 3.4f), 1.3f, .8f, .16f);
        }
        m.Limb(cloth, new(0, 2, 3.6f), new(0, -8, 3.8f), .4f, .4f, -.35f);
    }, Yaw: 0, Pitch: .1f);

    public static Thing Vest(string cloth) => new(m =>
    {
        m.Blend(.8f, () =>
        {
            m.Cone(cloth, new(0, -3, 0), 6.4f, 7.4f, 6.4f, .5f);
            foreach (int side in new[] { -1, 1 }) m.Limb(cloth, new(side * 4.2f, 3, 0), new(side * 5, 7, 0), 2.8f, 2.4f, .05f);
        });
        m.Emblem(0, 6, 8, "######", "######", ".####.", ".####.", "..##..", "..##..");
    }, Yaw: 0, Pitch: .1f);

    public static Thing Trousers(string cloth, string belt) => new(m =>
    {
        foreach (int side in new[] { -1, 1 }) m.Limb(cloth, new(side * 2.6f, 6, 0), new(side * 4, -8, 0), 3.4f, 2.7f);
        m.Box(belt, new(0, 8, 0), new(6, 1.2f, 2.6f), .5f);
        m.Box("gold", new(0, 8, 2.6f), new(1.2f, 1, .5f), .2f);
    }, Yaw: 0, Pitch: .1f);

    /// <summary>A pair of boots; low ones are shoes.</summary>
    public static Thing Boots(string leather, string sole, float height = 11) => new(m =>
    {
        foreach (int x in new[] { -6, 4 })
        {
            m.Limb(leather, new(x, height - 7, 0), new(x, -5, 0), 2.7f, 2.4f);
            m.Limb(leather, new(x, -5.6f, 0), new(x + 3.6f, -5.8f, 1.5f), 2.3f, 1.8f, .05f);
            m.Box(sole, new(x + 1.4f, -8.4f, .6f), new(4.4f, .8f, 2.2f), .3f);
        }
    }, Yaw: 0, Pitch: .1f);

    // ---- what explodes

    /// <summary>A low round mine with something on its lid.</summary>
    public static Thing Mine(string metal, Action<Model> lid) => new Thing(m =>
    {
        m.Cone("stone", new(0, -4.5f, 0), 2, 10, 8.6f);
        m.Cone(metal, new(0, -1.8f, 0), 1, 8, 6.5f, lit: .08f);
        for (int i = 0; i < 6; i++) m.Ball("stone", new(MathF.Cos(i) * 8.8f, -2.6f, MathF.Sin(i) * 8.8f), 1, .25f);
    }, Yaw: .2f, Pitch: .55f).With(lid);

    /// <summary>A burning end of rag or fuse.</summary>
    public static void Spark(this Model m, float x, float y, float size = 1.6f)
    {
        m.Ball("red", new(x, y, 0), size + .8f, .2f).Glowing(.8f);
        m.Ball("gold", new(x, y - .3f, size), size, .3f).Glowing(1);
    }

    // ---- bones

    /// <summary>A long bone with two knuckles at each end.</summary>
    public static void LongBone(this Model m, V3 from, V3 to, float radius)
    {
        var across = V3.Normalize(V3.Cross(to - from, V3.UnitZ)) * radius * .9f;
        m.Blend(radius * .6f, () =>
        {
            m.Limb("bone", from, to, radius * .75f, radius * .75f, .06f);
            foreach (var end in new[] { from, to })
                foreach (int side in new[] { -1, 1 }) m.Ball("bone", end + across * side, radius * 1.15f, .08f);
        });
    }
}
