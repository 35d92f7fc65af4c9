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
}
