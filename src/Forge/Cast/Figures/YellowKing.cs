using System.Numerics;
using Engine;

namespace Forge;

/// <summary>The pawnbroker: a hood down to the chin and a crown of pawn tickets. He spreads his arms to a customer, and turns away when looked at.</summary>
internal sealed class YellowKing() : Family(Page.Scene)
{
    private static readonly Stuff Tatters = new("gold", -.1f, Worn: .16f);
    private static readonly Staging Front = new("", .5f, Face: -.35f);

    private static readonly Motion Waiting = new(Motions.Idle, "Waiting")
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, .3f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, 1.5f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, -.1f },
    };

    private static readonly Motion Welcome = new("Welcome", 600, 140, 140, 900, 140)
    {
        { p => ref p.Nod, .5f, .3f, 0, -.1f, 0 },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, 1.5f, 1.4f, 1.3f, 1.3f, 1.4f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, 0, .4f, .8f, 1.1f, .4f },
        { p => ref p.Flare, 0, .2f, .5f, .7f, .3f },
    };

    private static readonly Motion TurnAway = new(Waiting, "TurnAway", 130, 130, 800, 130, 130)
    {
        { p => ref p.Twist, .3f, .8f, 1.2f, .8f, .3f },
        { p => ref p.Look, .6f, 1.4f, 2.2f, 1.4f, .6f },
        { p => ref p.Bob, 0 },
    };

    public override void Fill(Sketchbook book)
    {
        var body = new Biped
        {
            Skin = new("bone", .15f), Top = Tatters, Legless = true,
            Head = 3.8f, Chest = 4.6f, Belly = 4.6f, Thick = 1.8f, Hand = 1.4f, Leg = 17, Torso = 13, Arm = 14, Hunch = .1f, Askew = .1f,
            Hem = new(Length: 18, Width: 7.5f, Torn: .9f),
            OnHead = Hood, Hat = Crown,
            OnBody = (m, _) => m.Cone("gold", new(0, 10, 0), 3.4f, 8, 3.4f, .7f, ripple: 1, folds: 9, lit: .05f),
        };
        var actor = new Actor(book, "Figures/YellowKing", pose => body.Build(pose, Front));
        ClipData rest = actor.Clip(Motions.Idle, Front.Yaw), waiting = actor.Clip(Waiting, Front.Yaw);
        rest.loop = waiting.loop = true;
        book.Look("Figures/YellowKing", new()
        {
            rows =
            {
                new() { kind = ParameterKind.Trigger, parameter = "Open", clip = "Welcome", next = "Waiting" },
                new() { kind = ParameterKind.Trigger, parameter = "ActiveIdle", clip = "TurnAway", next = "Waiting" },
                new() { kind = ParameterKind.Flag, parameter = "IsOpen", clip = "Waiting" },
                new() { clip = "Idle" },
            },
            clips = { ["Welcome"] = actor.Clip(Welcome, Front.Yaw), ["TurnAway"] = actor.Clip(TurnAway, Front.Yaw), ["Waiting"] = waiting, ["Idle"] = rest },
        });
    }

    private static void Hood(Model m, Pose p)
    {
        m.Ball(Tatters, new(0, .6f, -.6f), new Vector3(5.4f, 5.8f, 5));
        m.Stamp(new(0, -1.4f, 4.5f), Vector3.UnitZ, ["..##..", ".####.", "######", "######", "#noon#", ".#nn#."], inset: 0);
    }

    private static void Crown(Model m, Pose p)
    {
        for (int i = -2; i <= 2; i++)
            m.Bone(new(i * 2.6f, 1.6f, 3 - Math.Abs(i)), 0, -.15f, -i * .2f, () =>
            {
                m.Box("bone", new(0, 3 + (i & 1), 0), new(1.2f, 3, .4f), .1f, (i & 1) == 0 ? .35f : .1f);
                m.Ball("red", new(0, 4 + (i & 1), .5f), .7f, .1f);
            });
    }
}
