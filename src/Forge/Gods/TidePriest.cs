using System.Numerics;

namespace Forge;

/// <summary>Dagon's priest: an eel man in a mitre and a golden cope. Under his shield he ticks lines in a ledger; called out, he carries a crozier.</summary>
internal sealed class TidePriest() : Family(Page.Scene)
{
    private static readonly Motion Tick = new("Tick", 700, 160, 120, 160, 600, 400)
    {
        { p => ref p.ArmLeft, .7f },
        { p => ref p.ElbowLeft, 1 },
        { p => ref p.ArmRight, .8f, 1.2f, .6f, 1.3f, .9f, .8f },
        { p => ref p.ElbowRight, 1.1f, 1.2f, .9f, 1.3f, 1.1f, 1.1f },
        { p => ref p.Lean, .1f, .14f, .2f, .1f, 0, .04f },
        { p => ref p.Look, 0, 0, 0, 0, .4f, .2f },
    };

    public override void Fill(Sketchbook book)
    {
        CultistDagonTrident.AddTo(book, Name, Vested());
        var clerk = Vested();
        clerk.Holds = new((m, _) => m.Limb("bone", Vector3.Zero, new(0, 6, -2), .5f, 1.1f, .4f), Tip: Vector3.Zero);
        clerk.InLeft = (m, _) => Ledger(m);
        book.AddFigure("Figures/TidePriest", clerk, FigureClip.Rest(Tick));
    }

    private static Biped Vested()
    {
        var body = CultistDagonTrident.Body(Crozier);
        body.Top = new("sea", .05f);
        body.OnHead = Mitred;
        body.OnBody = Cope;
        return body;
    }

    private static void Mitred(Model m, Pose p)
    {
        m.Ball("sea", new(0, .4f, 1), new Vector3(3.9f, 3.6f, 4.6f), .12f).Glossy(.3f);
        m.Ball("red", new(0, -1.4f - p.Jaw, 4.4f), new Vector3(2.4f, .9f + p.Jaw, 1.6f), -.1f);
        foreach (int side in Growths.Sides)
        {
            m.Ball("bone", new(side * 2.6f, 1.2f, 3.8f), 1.3f, .5f);
            m.Limb("red", new(side * 3.4f, 0, 0), new(side * 6.4f, 1, -2), 1.5f, .5f);
        }
        m.Cone("gold", new(0, 4.4f, 0), 1, 3.9f, 4.2f, lit: .05f);
        m.Cone("bone", new(0, 10, 0), 5, 4.8f, .5f, lit: .25f);
        m.Limb("gold", new(0, 5, 4.2f), new(0, 14, 1), .9f, .6f, .2f);
    }

    private static void Cope(Model m, Pose p)
    {
        m.Cone("sea", new(0, -3, 0), 6.5f, 6.2f, 3.8f, lit: -.02f);
        m.Ring("gold", new(0, -9, 0), 5.9f, .8f, .1f);
        m.Cone("gold", new(0, 7.5f, -.4f), 2.6f, 6, 3, lit: .02f).Glossy(.3f);
        foreach (int side in Growths.Sides) m.Limb("gold", new(side * 1.8f, 7, 3.8f), new(side * 2.2f, -7, 5.6f), .9f, 1, .15f);
    }

    /// <summary>Its crook is a fish hook.</summary>
    private static void Crozier(Model m)
    {
        m.Limb("gold", new(0, 0, -12), new(0, 0, 18), .75f, .75f, .05f);
        m.Rod("gold", .95f, .6f, .3f, new(0, 0, 18), new(0, 0, 23), new(0, 3, 25.5f), new(0, 6, 23), new(0, 6, 19.5f), new(0, 4, 21));
    }

    private static void Ledger(Model m) => m.Bone(new(0, 1, 1.5f), .5f, 0, 0, () =>
    {
        m.Box("red", Vector3.Zero, new(5.4f, .6f, 4), .2f);
        m.Box("bone", new(0, .9f, 0), new(4.8f, .5f, 3.5f), .2f, .4f);
    });
}
