using System.Numerics;
using Engine;

namespace Forge;

/// <summary>A sun helmet with a man under it. He holds two spades, which are the same spade, and compares them.</summary>
internal sealed class Archaeologist() : Family(Page.Scene)
{
    private static readonly Staging Front = new("", .3f, Face: -.15f);

    private static readonly Motion Rest = new(Motions.Idle, "Idle", 300, 300, 300, 300)
    {
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .5f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, .8f },
    };

    private static readonly Motion Compare = new("Compare", 160, 600, 160, 600, 500, 160)
    {
        { p => ref p.SpreadLeft, .7f, 1.1f, .9f, .7f, .9f, .6f },
        { p => ref p.SpreadRight, .6f, .6f, .9f, 1.1f, .9f, .6f },
        { p => ref p.ElbowLeft, 1.2f, 1.9f, 1.5f, 1, 1.7f, 1 },
        { p => ref p.ElbowRight, .9f, .9f, 1.5f, 1.9f, 1.7f, 1 },
        { p => ref p.Look, -.3f, -.7f, 0, .7f, 0 },
        { p => ref p.Tilt, 0, .06f, 0, -.06f, 0 },
    };

    public override void Fill(Sketchbook book)
    {
        var body = new Biped
        {
            Skin = new("skin", .05f), Top = new("wood", .32f), Legs = new("bone", -.05f), Boots = new("wood", -.1f), Forearms = new("skin", .05f),
            Head = 4.3f, Chest = 4.2f, Belly = 4.4f, Leg = 11, Torso = 11, Arm = 11, Shaft = .6f, Ahead = 0, Droop = 0,
            OnHead = (m, _) => m.Stamp(new(0, -1.2f, 4.2f), Vector3.UnitZ, [".#..#.", ".#..#.", "oooooo", "o....o"], inset: 0),
            OnBody = (m, _) => m.Ring("wood", new(0, 1.6f, 0), 3.9f, .8f, -.2f),
            Hat = Helmet, InLeft = (m, _) => Spade(m, isWorn: true), Holds = new((m, _) => Spade(m, isWorn: false)),
        };
        book.AddFigure("Figures/Archaeologist", pose => body.Build(pose, Front), Front.Yaw,
            new(ParameterKind.Trigger, "Special", Compare) { Next = Rest.Name, Sound = "Dig/Spades" }, FigureClip.Rest(Rest));
    }

    private static void Helmet(Model m, Pose p) => m.Bone(Vector3.Zero, -.15f, 0, 0, () =>
    {
        m.Ball("bone", new(0, 1.4f, 0), new Vector3(4.8f, 4, 4.8f), .2f);
        m.Cone("bone", new(0, -.3f, 0), .6f, 7.2f, 5, .85f, lit: .15f);
        m.Ring("red", new(0, 1, 0), 4.5f, .7f);
    });

    private static void Spade(Model m, bool isWorn) => m.Upright(0, () =>
    {
        m.Limb("wood", new(0, -8, 1), new(0, 7, 1), .7f, .7f, isWorn ? -.05f : .3f);
        if (isWorn) m.Box("skin", new(0, 9, 1), new(2.4f, 2.4f, .5f), .4f, -.12f).Textured(.3f);
        else m.Box("stone", new(0, 10, 1), new(2.6f, 3.6f, .5f), .4f, .45f);
    });
}
