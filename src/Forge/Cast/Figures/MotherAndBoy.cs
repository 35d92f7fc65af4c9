using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>The mother in her shawl, with a small blue coat on her arm, and her boy in shirtsleeves. He has it on when he runs.</summary>
internal sealed class MotherAndBoy() : Family(Page.Scene)
{
    private static readonly Staging Front = new("", .5f, Face: -.3f), Turned = new("", .75f, Face: -.35f);
    private static readonly Stuff Shawl = new("ghoul", .2f), Coat = new("blue", .1f);

    /// <summary>She looks down the street, and holds the coat out to nobody.</summary>
    private static readonly Motion Offer = new("Offer", 700, 500, 700, 160, 900, 160)
    {
        { p => ref p.ArmRight, .5f, .5f, .5f, .9f, 1.3f, .8f },
        { p => ref p.ElbowRight, 1, 1, 1, .6f, .25f, .7f },
        { p => ref p.SpreadRight, .25f },
        { p => ref p.ElbowLeft, 2 },
        { p => ref p.Look, 0, -.6f, .4f, .2f },
        { p => ref p.Lean, 0, 0, 0, .06f, .14f, .05f },
    };

    private static readonly Motion Wring = new("Wring", 400, 400, 400, 700)
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, .3f, .4f, .3f, .35f },
        { p => ref p.ElbowLeft, 1.5f, 1.8f, 1.5f, 1.7f },
        { p => ref p.ElbowRight, 1.8f, 1.5f, 1.8f, 1.7f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, -.15f },
        { p => ref p.Look, 0, 0, 0, .5f },
    };

    private static readonly Motion Shiver = new("Shiver", 600, 90, 90, 90)
    {
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .3f, .15f, .3f, .15f },
        { p => ref p.Tilt, 0, .06f, -.06f, .04f },
        { p => ref p.Crouch, 0, .08f, .04f, .08f },
    };

    private static readonly Motion Wave = new("Wave", 160, 170, 170, 170, 170, 160)
    {
        { p => ref p.SpreadLeft, 1.5f, 2.5f, 1.9f, 2.5f, 1.9f, 1.2f },
        { p => ref p.ElbowLeft, 0 },
        { p => ref p.Look, -.4f },
        { p => ref p.Tilt, 0, -.1f, -.05f, -.1f, -.05f, 0 },
    };

    public override void Fill(Sketchbook book)
    {
        var mother = new Biped
        {
            Skin = new("skin", .16f), Top = new("blue", -.2f), Sleeves = Shawl, Head = 4.2f, Chest = 3.8f, Belly = 2.8f, Leg = 13, Torso = 10, Arm = 11,
            Ahead = 0, Droop = 0, Apart = 2, Hem = new(Length: 12, Width: 6.4f), OnHead = Headscarf, OnBody = Wrap, Holds = new(SmallCoat),
        };
        book.AddFigure("Figures/Mother", pose => mother.Build(pose, Front), Front.Yaw, new(ParameterKind.Flag, "Bare", Wring), FigureClip.Rest(Offer));

        var (cold, dressed) = (Boy(new("bone", .2f)), Boy(Coat));
        dressed.Hem = new(Length: 2.4f, Width: 3.6f);
        book.AddFigure("Figures/Boy", pose => (pose.Motion == Shiver.Name ? cold : dressed).Build(pose, Turned), Turned.Yaw,
            new(ParameterKind.Trigger, "Special", Wave) { Next = "Move", Sound = "NetLoft/Bye" }, FigureClip.Running("Run", ParameterKind.Trigger),
            FigureClip.Rest(Shiver));
    }

    private static void Headscarf(Model m, Pose p)
    {
        m.Blend(1.4f, () =>
        {
            m.Ball(Shawl, new(0, 1, -1.7f), new Vector3(5.3f, 5.3f, 4.6f));
            m.Limb(Shawl, new(-3, -4, -1), new(3, -4, -1), 2.2f, 2.2f);
        });
        m.Ball("wood", new(0, 3.2f, 2.2f), new Vector3(3.4f, 1.3f, 2), -.15f);
        m.Stamp(new(0, -.9f, 4.1f), Vector3.UnitZ, [".#..#.", ".#..#.", ".h..h.", "..qq.."], inset: 0);
    }

    private static void Wrap(Model m, Pose p)
    {
        m.Cone("ghoul", new(0, 7.4f, 0), 2.6f, 6, 3.6f, .8f, ripple: .5f, lit: .14f);
        m.Limb(Shawl, new(0, 6, 3.6f), new(0, .5f, 3.8f), 2.2f, .6f);
    }

    private static void SmallCoat(Model m, Pose p)
    {
        if (p.Motion != Offer.Name) return;
        m.Upright(0, () => m.Bone(new(1.5f, 0, 1.5f), 0, -.4f, 0, () =>
        {
            m.Cone("blue", new(0, -6, 0), 5.4f, 3.6f, 2.4f, .4f, lit: .08f);
            foreach (int side in Sides) m.Limb(Coat, new(side * 2.6f, -1.4f, 0), new(side * 5, -5.6f, .4f), 1.2f, 1.1f);
            m.Mark(new(0, -4.6f, 2), "x", ".", "x", ".", "x");
        }));
    }

    private static Biped Boy(Stuff top) => new()
    {
        Skin = new("skin", .18f), Top = top, Legs = new("coat", .15f), Head = 4.2f, Chest = 2.9f, Belly = 2.7f, Thick = 1.1f, Hand = 1.2f,
        Leg = 7, Torso = 7, Arm = 7.5f, Neck = 0, Foot = 2.4f, Apart = 2, Ahead = 0, Droop = 0,
        OnHead = (m, _) =>
        {
            m.Ball("gold", new(0, 1.7f, -1.1f), new Vector3(4.6f, 3.6f, 4.2f), -.05f);
            m.Limb("gold", new(0, 4, -1), new(-1.6f, 6.6f, -2), 1.1f, .5f);
            m.Stamp(new(0, -1, 4.1f), Vector3.UnitZ, [".#..#.", ".#..#."], inset: 0);
        },
        OnBody = (m, _) =>
        {
            if (top == Coat) m.Mark(new(0, 3.4f, 2.8f), "x", ".", "x");
            else foreach (int side in Sides) m.Limb("red", new(side * 1.5f, 6.4f, 1.6f), new(side * 1.3f, 1, 2.3f), .6f, .6f);
        },
    };
}
