using System.Numerics;

namespace Forge;

/// <summary>The customs man: a bell of a cape under a peaked cap. The cape opens when he raises his carbine.</summary>
internal sealed class LurkerRifle() : Family(Page.Scene)
{
    private static readonly Motion Aim = new(WindUps.Kneel)
    {
        { p => ref p.Crouch, 0, .1f },
        { p => ref p.LegLeft, -.2f, -.4f },
        { p => ref p.Flare, .6f, 1, 1, 1, .4f },
    };

    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Skin = Lurker.Skin, Top = new("blue", -.1f), Legs = new("stone", 0), Boots = new("bone", -.05f),
        Chest = 3.4f, Belly = 2.6f, Thick = 1.15f, Leg = 13, Torso = 10.5f, Arm = 13, Shaft = .6f,
        Askew = -.1f, Apart = 2.4f, Ahead = 2,
        OnHead = Lurker.FishFace,
        OnBody = Cape,
        Hat = PeakedCap,
        Holds = new(Carbine, Tip: new(0, 1, 19)) { Grip = new(-1, -.6f, -2), Carry = new(.5f, 1, -.12f, Spread: -.1f) },
        Gait = Gaits.Stalk, Blow = WindUps.Sweep, Shot = Aim, Death = Deaths.Empty,
    }, stain: Lurker.Stain);

    /// <summary>Open, it stands out behind him like a wing and shows its lining.</summary>
    private static void Cape(Model m, Pose p) => m.Bone(new(0, 11, 0), p.Limp > 0 ? 0 : p.Flare * .5f + p.Stride * .12f, 0, 0, () =>
    {
        float width = 9.5f + p.Flare * 2.5f + p.Empty * 3, sway = p.Time * MathF.Tau;
        m.Blend(1.5f, () =>
        {
            m.Ball("blue", new(0, -2.4f, 0), new Vector3(5.6f, 3, 4.8f), -.1f);
            m.Cone("blue", new(0, -9, -.4f), 6.5f, width, 5, .85f, ripple: .8f, folds: 8, foldPhase: sway, lit: -.14f).Textured(.1f, .25f);
        });
        m.Cone(p.Flare > .5f ? "red" : "bone", new(0, -15.6f, -.4f), .6f, width + .2f, width, .85f, ripple: .8f, folds: 8, foldPhase: sway);
        m.Cone("bone", new(0, .2f, 0), 1, 3.2f, 3.8f, lit: .1f);
        for (int i = 0; i < 3; i++) m.Ball("gold", new(-2.4f - i * .5f, -3.5f - i * 3.4f, 4 + i * .7f), 1, .3f);
    });

    private static void PeakedCap(Model m, Pose p)
    {
        m.Cone("blue", new(0, 1, 0), 1.3f, 3.8f, 4, lit: -.2f);
        m.Bone(new(0, 3, .3f), -.12f, 0, 0, () => m.Cone("bone", Vector3.Zero, 1, 4.6f, 5.8f, lit: .1f));
        m.Ball("coat", new(0, .2f, 4), new Vector3(3.6f, .7f, 3.6f), -.2f).Glossy(.3f);
        m.Ball("gold", new(0, 1.8f, 4.2f), 1.1f, .3f);
    }

    private static void Carbine(Model m, Pose p)
    {
        m.Limb("wood", new(0, -1.2f, -7), new(0, 0, 9), 1.6f, 1, .2f);
        m.Limb("stone", new(0, 1, 0), new(0, 1, 19), .9f, .8f, .35f);
        m.Limb("stone", new(0, 1, 17.5f), new(0, 2.4f, 17.5f), .6f, .6f, .3f);
    }
}
