using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>A harbour searchlight that has left its roof. It looks through a slit in its shutter, which opens before it shoots.</summary>
internal sealed class Searchlight() : Family(Page.Scene)
{
    private const float Radius = 8.5f, Depth = 5.5f;                // pixels of the drum

    /// <summary>Squats and braces, so that the lens is where the shot leaves.</summary>
    private static readonly Motion Shine = new(EnemyMotions.Shoot)
    {
        { p => ref p.ArmLeft, p => ref p.ArmRight, -.3f, -.7f, -.7f, -.9f, -.3f },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .5f, .8f, .8f, .9f, .4f },
        { p => ref p.Twist, 0 }, { p => ref p.Bob, -1, -3, -3, -2, -1 }, { p => ref p.Jaw, .5f, 1, 1, 1, .3f },
    };

    public override void Fill(Sketchbook book) => book.AddEnemy("ConstructMiddle", new Hulk
    {
        Top = "stone", Skin = "stone", Legs = "stone", Boots = "stone", Lit = .12f,
        Shoulders = 10.5f, Thick = 1.3f, Leg = 13, Torso = 6, Arm = 16, Hunch = .08f, Trunk = false,
        OnNeck = Lamp, OnBody = Yoke, InLeft = (m, _) => Pincers(m), InRight = (m, p) => Pincers(m).Warn(p, new(0, -6, 0)),
    }, attackSpeed: .45f, stain: "coat", own: EnemyClip.Shoot with { Motion = Shine });

    /// <summary>The fork that the drum swivels in, and the cable that it has torn from the roof.</summary>
    private static void Yoke(Model m, Pose p)
    {
        m.Cone("gold", Vector3.Zero, 1.2f, 4.6f, 3.6f, lit: -.3f);
        foreach (int side in Sides) m.Rod("gold", 1.2f, 1, -.25f, Vector3.Zero, new(side * 9.5f, 3, -1), new(side * 9.8f, 11, 0));
        m.Tentacle("red", new(0, 0, -3), -2.2f, -1, 17, 1, curl: 1.2f, time: p.Time, lit: -.2f, floor: -13);
    }

    private static Model Pincers(Model m)
    {
        foreach (int side in Sides) m.Rod("stone", .9f, .4f, .45f, Vector3.Zero, new(side * 2.2f, -3, .5f), new(side * .8f, -6, 1));
        return m;
    }

    private static void Lamp(Model m, Pose p) => m.Bone(new(0, 5, 0), -.25f - p.Limp * .75f, -.05f, 0, () =>
    {
        var facing = Dread.Along(Vector3.UnitZ);
        m.Bone(Vector3.Zero, MathF.PI / 2, 0, 0, () =>
        {
            m.Cone("sea", Vector3.Zero, Depth, Radius - 2, Radius, lit: -.1f).Textured(.18f, .3f);
            m.Ball("sea", new(0, -Depth, 0), new Vector3(Radius - 2.5f, 3, Radius - 2.5f), -.2f);
            m.Cone(p.Limp < .5f ? "red" : "stone", new(0, Depth, 0), .4f, Radius - 1, Radius - 1, lit: -.6f).Glowing(.6f + p.Jaw * .25f);
        });
        m.Ring("gold", new(0, 0, Depth), Radius - .3f, 1, .1f, facing);
        m.Ring("gold", new(0, 0, -2), Radius - 1.3f, .6f, -.2f, facing);
        m.Lathe("stone", 0, -1, .15f, (Radius - 1.5f, 2), (Radius + 2, 1.6f), (Radius + 2.2f, 3), (Radius + 3.5f, .8f));
        if (p.Limp < .5f) Shutter(m, p);
        m.Swell("red", p, new(0, 0, Depth + 2), 4);
    });

    private static void Shutter(Model m, Pose p)
    {
        m.Ring("red", new(0, 0, Depth + .4f), 4.4f, .6f, -.2f, Dread.Along(Vector3.UnitZ));
        m.Ball("gold", new(0, 0, Depth + .3f), new Vector3(3.6f, 2.8f, 1)).Glowing(1);
        m.Mark(new(0, 0, Depth + 1.4f), "#", "#", "#");
        foreach (int side in Sides)
        {
            float shut = 1 - p.Jaw * .6f, height = 2.4f * shut;
            m.Box("stone", new(0, side * (Radius - 1.6f - height), Depth + 1), new(3.5f + 2.3f * shut, height, .5f), .4f, side * .1f + .15f);
        }
    }
}
