using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>Body parts that several icons use.</summary>
internal static class Bits
{
    public static Thing Eye(string nerve, params string[] iris) => new(m =>
    {
        m.Ball("bone", V3.Zero, 7.4f, .1f).Glossy(.3f);
        m.Limb(nerve, new(3, -5, -4), new(8, -9, -4), 2, .8f);
        m.Emblem(0, .5f, 7, iris);
        m.Emblem(-4, -5, 4, "s..", "qs.", ".qs");
        m.Emblem(1.4f, 2.6f, 8, "oo.", "o..");
    }, Yaw: 0, Pitch: 0);

    public static Thing Skull => new(m =>
    {
        m.Blend(1.5f, () =>
        {
            m.Ball("bone", new(0, 2, 0), new V3(7.2f, 6.6f, 7), .06f);
            m.Ball("bone", new(0, -4.4f, 3), new V3(4.4f, 3.2f, 3.6f), .06f);
        });
        m.Emblem(0, -.8f, 7.5f, "###..###", "###..###", "###..###", "...##...", "...##...", ".n.nn.n.", ".#n##n#.");
    }, Yaw: 0, Pitch: .1f);

    public static Thing Heart(string flesh, string vein) => new(m =>
    {
        m.Blend(2, () =>
        {
            m.Ball(flesh, new(-2.8f, 2.6f, 0), 4.6f).Glossy(.5f);
            m.Ball(flesh, new(2.8f, 2.6f, 0), 4.4f).Glossy(.5f);
            m.Limb(flesh, V3.Zero, new(.6f, -7, 0), 5, 1.2f);
        });
        m.Limb(vein, new(2, 6, 0), new(3.4f, 10, 0), 1.5f, 1.5f);
        m.Limb(flesh, new(-1.6f, 6, 0), new(-2.6f, 9.6f, 0), 1.3f, 1.2f, .1f);
    }, Yaw: 0, Pitch: 0);
}
