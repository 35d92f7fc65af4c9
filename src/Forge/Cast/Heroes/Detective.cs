using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The Detective: a pale trench coat with its collar up, dark hair under his hat, a service revolver. He strikes with his cane.</summary>
internal sealed class Detective() : Family(Page.Scene)
{
    private static readonly Stuff Coat = new("bone", .06f);

    public override void Fill(Sketchbook book) => new HeroLook(Name, Body()) { Remains = Remains }.AddTo(book);

    public static Biped Body() => HeroBody.With(body =>
    {
        body.Top = Coat;
        body.Legs = new("blue", -.02f);
        body.Boots = new("wood", .2f);
        body.Hem = new(Length: 5, Width: 5.4f, Open: .55f);
        body.OnBody = Trench;
        body.OnHead = (m, p) =>
        {
            m.Hair(new("coat", -.35f));
            m.Eyes();
        };
        body.Hat = Fedora;
        body.HatFromBehind = .15f;                                  // or the brim would look like a plate
        body.Holds = new(Weapon);
    });

    /// <summary>The coat has fallen open.</summary>
    private static void Remains(Model m, Pose p)
    {
        m.Spread(Coat with { Lit = .1f }, new(4, 14, -2), new(8.5f, 4, -2));
        m.Ball("coat", new(0, 28.8f, -.5f), new Vector3(4.8f, 4, 3.8f), -.35f);
        m.ClosedEyes();
        m.Shed(p, new(-9, 30, 2), Fedora);
        m.Dropped(p, Weapon);
    }

    private static void Trench(Model m, Pose p)
    {
        m.Ring("wood", new(0, 2, 0), 2.9f, .8f, -.15f);
        m.Limb("red", new(0, 7.6f, 3), new(0, 4, 3), .7f, .9f, 0);
        foreach (int side in Sides) m.Limb(Coat, new(side * 2, 8.4f, -1.6f), new(side * 4.8f, 11.2f, -1.4f), 1.7f, .6f);
    }

    private static void Fedora(Model m, Pose p)
    {
        m.Ball("stone", new(0, -.2f, 0), new Vector3(7.8f, .7f, 7.4f), -.18f);
        m.Cone("stone", new(0, 2.4f, 0), 2.3f, 3.9f, 3, lit: -.1f);
        m.Ring("red", new(0, .9f, 0), 3.7f, .7f, .05f);
    }

    private static void Weapon(Model m, Pose p)
    {
        if (p.Motion == "Attack")
        {
            m.Limb("wood", new(0, 0, -2), new(0, 0, 13), .8f, .7f, .25f);
            m.Ball("gold", new(0, 0, 13.4f), 1.4f, .2f);
            return;
        }
        m.Limb("stone", new(0, 1.5f, 2), new(0, 1.5f, 7.5f), 1.1f, 1.05f, .4f);
        m.Ball("stone", new(0, 1, 2.4f), 1.7f, -.05f);
        m.Limb("wood", new(0, .6f, 0), new(0, -1.8f, -.6f), .9f, .9f);
    }
}
