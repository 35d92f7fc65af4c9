using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>The family of the old feast: the host with his paper crown and his chair, those who wait at the table, and the singer.</summary>
internal sealed class FeastFolk() : Family(Page.Scene)
{
    private static readonly Staging Front = new("", .3f, Face: -.15f);
    private static readonly Stuff Surplice = new("bone", .12f, Worn: .1f);

    private static readonly Motion
        Offer = new("Offer", 700, 200, 200, 900, 200, 200)
        {
            { p => ref p.Tool, 0, .4f, .8f, 1, .8f, .4f },
            { p => ref p.Lean, 0, .08f, .16f, .22f, .16f, .08f },
            { p => ref p.ArmLeft, .5f, .7f, .9f, 1, .9f, .7f },
            { p => ref p.SpreadLeft, .7f },
            { p => ref p.SpreadRight, .3f, .6f, .9f, 1.1f, .9f, .6f },
        },
        Doze = new("Doze", 500, 400, 500, 400)
        {
            { p => ref p.Nod, .1f, .18f, .26f, .18f },
            { p => ref p.Bob, 0, 0, -1, -1 },
            { p => ref p.ArmLeft, p => ref p.ArmRight, .35f },
            { p => ref p.ElbowLeft, p => ref p.ElbowRight, 1.4f },
            { p => ref p.SpreadLeft, p => ref p.SpreadRight, -.15f },
        },
        Sway = new(Doze, "Sway", 600, 450, 600, 450) { { p => ref p.Tilt, -.07f, 0, .07f, 0 } },
        Sing = new("Sing", 500, 400, 500, 400, 1100, 1300)
        {
            { p => ref p.Jaw, 1, .5f, 1, .5f, 1, 0 },
            { p => ref p.Nod, -.2f, -.1f, -.3f, -.1f, -.45f, .2f },
            { p => ref p.Tilt, -.06f, 0, .06f, 0 },
            { p => ref p.SpreadLeft, .6f, .9f, 1.2f, 1.5f, 2, .2f },
            { p => ref p.ArmRight, .6f },
            { p => ref p.ElbowRight, 1.2f },
        },
        Drop = new(Deaths.OnBack, "Drop", 900, 140, 110, 90, 90, 90) { { p => ref p.Jaw, 1, 0 } },
        Lie = new("Lie", 1000) { { p => ref p.Limp, 1 }, { p => ref p.Fall, 1.55f }, { p => ref p.SpreadLeft, 1 } };

    public override void Fill(Sketchbook book)
    {
        var host = Robed(belly: 5.4f, (m, p) => m.Sleeper(p));
        host.Hat = Crown;
        host.OnBody = (m, _) => m.Ring("gold", new(0, 2.4f, 0), 5.2f, .8f);
        book.AddFigure("Figures/FeastHost", pose => WithChair(host.Build(pose, Front), pose), Front.Yaw,
            new(ParameterKind.Flag, "Seated", Sway), FigureClip.Rest(Offer));

        var relative = Robed(belly: 3.6f, (m, p) =>
        {
            m.Hood(p, Garb.Robe, point: new(0, 7, -6));
            m.Sleeper(p);
            if (p.Motion == Sway.Name) m.Limb("stone", new(0, -3, 3.4f), new(0, -9, 5), 2, .7f, .5f);
        });
        relative.Hat = (m, p) => m.Cone(p.Motion == Sway.Name ? "sea" : "blue", new(1, 6, 0), 3.4f, 2.8f, .3f, lit: .25f);
        book.AddFigure("Figures/Relative", pose => relative.Build(pose, Front), Front.Yaw, new(ParameterKind.Flag, "Elder", Sway), FigureClip.Rest(Doze));

        var singer = Singer();
        book.AddFigure("Figures/Singer", pose => singer.Build(pose, Front), Front.Yaw, FigureClip.Rest(Sing) with { Sound = "Feast/Verse" });
        book.AddFigure("Figures/FallenSinger", singer,
            new(ParameterKind.Trigger, "Drop", Drop) { Next = Lie.Name, Sound = "Feast/Amen" }, FigureClip.Rest(Lie));
        book.Prop("Props/FeastChair", m => m.Bone(Matrix4x4.CreateScale(1.3f), () => Chair(m)));
    }

    private static Biped Robed(float belly, Action<Model, Pose> onHead) => new()
    {
        Top = Garb.Robe with { Lit = -.08f }, Boots = new("stone", .05f), Head = 4.1f, Chest = 4.4f, Belly = belly, Leg = 13, Neck = 1.5f, Ahead = 0, Droop = 0,
        Hem = new(Length: 12, Width: belly + 2.4f), OnHead = onHead,
    };

    /// <summary>A choirboy of a hundred and nine, whose beard has reached the floor.</summary>
    private static Biped Singer() => new()
    {
        Top = Garb.Robe, Sleeves = Surplice, Head = 4, Chest = 3.4f, Belly = 2.6f, Leg = 14, Neck = 2, Ahead = 0, Droop = 0,
        Hem = new(Length: 13, Width: 5, Torn: 1),
        OnHead = (m, p) => m.Stamp(new(0, -.4f, 3.9f), Vector3.UnitZ,
            p.Jaw > .7f ? ["kk.kk", ".....", ".###.", ".###.", ".#q#."]
            : p.Jaw > 0 ? ["kk.kk", ".....", ".###.", ".#q#."] : ["kk.kk", ".....", ".kkk."], inset: 0),
        OnBody = (m, p) =>
        {
            m.Cone("bone", new(0, 5, 0), 6, 5.4f, 3.6f, lit: .12f);
            m.Rod("stone", 2.2f, .9f, .42f, new(0, 11, 4.4f), new(0, 3, 6), new(1, -6, 6), new(-1, -12, 7));
        },
        Holds = new((m, _) => m.Upright(0, () => m.Box("green", new(0, 1, 2), new(3.4f, 2.6f, .8f), .3f))),
    };

    private static void Crown(Model m, Pose p) => m.Bone(new(0, 1.4f, 0), 0, 0, .14f, () =>
    {
        m.Cone("gold", new(0, 1, 0), 1.3f, 4.2f, 4.6f, lit: .25f);
        for (int tooth = -1; tooth <= 1; tooth++) m.Limb("gold", new(tooth * 3.4f, 2, 2.6f), new(tooth * 4.6f, 7, 3), 1.5f, .3f, .3f);
    });

    private static Model WithChair(Model m, Pose p)
    {
        if (p.Motion == Offer.Name) m.Bone(new(10, 4 + p.Tool * 3, 6 + p.Tool * 3), 0, -.2f, -.1f * p.Tool, () => Chair(m));
        return m;
    }

    private static void Chair(Model m)
    {
        foreach (int side in Sides)
        {
            m.Limb("wood", new(side * 4.6f, 0, -3), new(side * 4.6f, 24, -3.6f), .9f, .9f, .25f);
            m.Limb("wood", new(side * 4.6f, 0, 4), new(side * 4.6f, 8, 4), .9f, .9f, .25f);
        }
        foreach (int rung in (int[])[14, 18, 22]) m.Box("wood", new(0, rung, -3.4f), new(4.6f, .9f, .6f), .2f, .3f);
        m.Box("sea", new(0, 9, .4f), new(5.2f, 1.2f, 4.2f), .8f, .15f);
    }
}
