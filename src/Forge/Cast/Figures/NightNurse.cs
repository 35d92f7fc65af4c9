using System.Numerics;

namespace Forge;

/// <summary>All that is seen of the night nurse: the funnel of a speaking pipe, which wears her cap, collar and watch.</summary>
internal sealed class NightNurse() : Family(Page.Interface)
{
    public override void Fill(Sketchbook book) => book.Add("Portraits/NightNurse", 0, 0, () =>
    {
        var bust = new Model();
        bust.Limb("gold", new(0, -6, 0), new(0, 20, -2), 3.6f, 3.6f, -.08f).Glossy(.4f);
        bust.Cone("blue", new(0, 3, 0), 8, 17, 5, ripple: 1.2f);
        Head(bust, new(0, 26, 0));
        bust.Ball("stone", new(-6, 4, 11), new Vector3(2.8f, 2.8f, 1), .45f);
        bust.Stamp(new(0, 26.5f, 8), Vector3.UnitZ, ["KK...KK", "JL...JL"]);
        return Busts.Framed(bust, "sea");
    });

    /// <summary>As it stands beside her desk, as tall as she was.</summary>
    public static Picture Standpipe()
    {
        var m = new Model();
        m.Cone("gold", new(0, 2.4f, 0), 2.4f, 11, 8, lit: -.15f);
        m.Limb("gold", new(0, 2, 0), new(0, 66, -2), 3.4f, 3.4f, -.08f).Glossy(.4f);
        m.Ring("gold", new(0, 18, 0), 4, 1.6f, .1f);
        m.Cone("blue", new(0, 43, 0), 11, 15, 5, ripple: 1.2f, lit: .05f);
        m.Box("bone", new(0, 34, 12), new(6, 13, .8f), .5f, .2f);
        m.Bone(new(0, 68, 0), -.2f, 0, 0, () => Head(m, Vector3.Zero));
        return Caster.Draw(m.Resized(.58f), 32, 60, 16, 54, outline: false);
    }

    private static void Head(Model m, Vector3 at) => m.Bone(at, 0, 0, 0, () =>
    {
        m.Cone("bone", new(0, -14, 1), 2.2f, 7.4f, 5.4f, lit: .2f);
        m.Bone(Vector3.Zero, MathF.PI / 2, 0, 0, () =>
        {
            m.Cone("gold", new(0, 1, 0), 6, 3.6f, 10.6f, lit: -.1f).Glossy(.4f);
            m.Ring("gold", new(0, 7.4f, 0), 10.4f, 1.7f, .12f).Glossy(.6f);
            m.Cone("gold", new(0, 7.2f, 0), .3f, 9, 9, lit: -.42f);
            m.Cone("stone", new(0, 7.6f, 0), .3f, 6.6f, 6.6f, lit: -.9f);
        });
        m.Box("bone", new(0, 15, 4), new(8, 4, 3.6f), 1.4f, .25f);
        foreach (int side in new[] { -1, 1 }) m.Limb("bone", new(side * 7, 14, 3), new(side * 13, 18, 1), 3, 1, .18f);
        m.Box("red", new(0, 15.4f, 7.8f), new(8, 1.1f, .4f), .1f, .1f);
    });
}
