using System.Numerics;
using Engine;

namespace Forge;

/// <summary>The stationmaster: red cap, watch chain, a small bag, and the only plain face. He looks at his watch, or down the line.</summary>
internal sealed class Marrowick() : Family(Page.Scene)
{
    private static readonly Stuff Uniform = new("blue", .02f);
    private static readonly Staging Front = new("", .5f, Face: -.35f);

    private static readonly Motion Watch = new("Watch", 110, 110, 500, 110)
    {
        { p => ref p.ArmRight, .3f, .6f, .7f, .3f },
        { p => ref p.ElbowRight, 1, 1.5f, 1.6f, 1 },
        { p => ref p.Nod, .05f, .2f, .28f, .1f },
        { p => ref p.Look, .1f, .3f, .4f, .1f },
    };

    private static readonly Motion Peer = new("Peer", 110, 110, 500, 110)
    {
        { p => ref p.Look, -.3f, -.7f, -.9f, -.4f },
        { p => ref p.Tilt, .03f, .08f, .12f, .04f },
    };

    public override void Fill(Sketchbook book)
    {
        var body = new Biped
        {
            Skin = new("skin", .12f), Top = Uniform, Legs = new("blue", -.15f),
            Head = 4.4f, Chest = 4.4f, Belly = 4.2f, Thick = 1.5f, Leg = 12, Torso = 12, Arm = 11, Ahead = 0, Droop = 0,
            Hem = new(Length: 4, Width: 5.2f, Open: .4f),
            OnHead = Face, Hat = Cap, OnBody = Chain, Holds = new(PocketWatch),
            InLeft = (m, _) => m.Box("wood", new(0, -4, 0), new(2, 2.6f, 3.6f), 1, .1f),
        };
        var actor = new Actor(book, "Figures/Marrowick", pose => body.Build(pose, Front));
        var rest = actor.Clip(Motions.Idle, Front.Yaw);
        rest.loop = true;
        book.Look("Figures/Marrowick", new()
        {
            rows =
            {
                new() { kind = ParameterKind.Trigger, parameter = "TurnLeft", clip = "Peer", next = "Idle" },
                new() { kind = ParameterKind.Trigger, parameter = "TurnRight", clip = "Watch", next = "Idle" },
                new() { clip = "Idle" },
            },
            clips = { ["Peer"] = actor.Clip(Peer, Front.Yaw), ["Watch"] = actor.Clip(Watch, Front.Yaw), ["Idle"] = rest },
        });
    }

    private static void Face(Model m, Pose p) =>
        m.Stamp(new(0, -.4f, 4.3f), Vector3.UnitZ, [".#..#.", ".#..#.", "......", "ZZZZZZ", "Z....Z"], inset: 0);

    private static void Cap(Model m, Pose p)
    {
        m.Cone("red", new(0, 1.6f, 0), 1.8f, 4.2f, 5.6f, lit: .1f);
        m.Ball("stone", new(0, -.2f, 3), new Vector3(3.8f, .6f, 2.8f), -.2f);
        m.Ball("gold", new(0, 1.6f, 4.8f), 1, .3f);
    }

    private static void Chain(Model m, Pose p)
    {
        m.Ball("bone", new(0, 10.6f, 2.4f), new Vector3(2, 1.6f, 1), .2f);
        foreach (int y in new[] { 8, 5 }) m.Ball("gold", new(-.6f, y, 3.7f), .8f, .3f);
        m.Limb("gold", new(-.6f, 5, 3.8f), new(-2.4f, 3, 3.6f), .55f, .55f, .2f);
        m.Limb("gold", new(-2.4f, 3, 3.6f), new(-4, 4.6f, 2), .55f, .55f, .2f);
    }

    private static void PocketWatch(Model m, Pose p)
    {
        if (p.Motion == Watch.Name) m.Ball("gold", new(0, 1.6f, 1), 2, .3f);
    }
}
