using System.Numerics;
using static Forge.Dread;
using static Forge.Growths;
using static Forge.Pose;

namespace Forge;

/// <summary>The ferryman, a diving suit under a ship's bell; and the keeper, who wears the top of his lighthouse and carries an anchor.</summary>
internal sealed class Divers() : Family(Page.Scene)
{
    private const float Turn = .35f;                                // radians by which the head is turned to the viewer

    private static readonly Motion
        Dive = new("Dive", 60, 70, 45, 45, 45, 90)
        {
            { p => ref p.Sunk, 0, 0, .2f, .5f, .8f, 1.3f },
            { p => ref p.Bob, -3, 2, 0 },
            { p => ref p.Tilt, -.2f, .2f, -.15f, .1f, 0 },
            { p => ref p.ArmLeft, p => ref p.ArmRight, .2f, .5f },
            { p => ref p.SpreadLeft, p => ref p.SpreadRight, .6f, 1.2f, 1.5f },
            { p => ref p.Flare, .4f, .7f, 1 },
        },
        Surface = new Motion("Surface", 80, 60, 60, 130, 50, 110, 130)
        {
            { p => ref p.Sunk, 1.3f, .65f, .25f, 0 },
            { p => ref p.Flare, .6f, 1, 1, .8f, .5f, 0 },
            { p => ref p.Charge, 0, 0, .5f, 1, 0 },
            { p => ref p.ArmRight, 2.4f, 2.4f, 2.6f, 2.8f, 1.2f, 1, .5f },
            { p => ref p.SpreadRight, .5f, .5f, .5f, .45f, 0 },
            { p => ref p.Tool, -1.4f, -1.4f, -1.4f, -1.65f, .3f, .6f, .1f },
            { p => ref p.Lean, 0, 0, -.1f, -.3f, .38f, .32f, .1f },
            { p => ref p.Bob, 0, 0, 0, 1, -4, -3.5f, -1 },
        }.KeyAt(4),
        Flare = new(EnemyMotions.Cast)
        {
            { p => ref p.ArmLeft, p => ref p.ArmRight, .3f, .6f, .5f, .4f, .2f },
            { p => ref p.SpreadLeft, p => ref p.SpreadRight, .7f, 1.5f, 1.3f, .9f, .4f },
            { p => ref p.Lean, 0, -.3f, -.1f, 0 },
            { p => ref p.Bob, -2, 2, -3, -2, 0 },
        },
        Beam = new(Flare)
        {
            { p => ref p.SpreadLeft, p => ref p.SpreadRight, .4f },
            { p => ref p.ArmLeft, p => ref p.ArmRight, -.4f, -.8f, -.8f, -.4f, 0 },
            { p => ref p.Lean, .2f, .4f, .5f, .3f, .1f },
            { p => ref p.Nod, .1f, .3f, .3f, .2f, 0 },
        };

    public override void Fill(Sketchbook book)
    {
        var ferryman = Suit(shoulders: 12, leg: 15, torso: 19);
        ferryman.OnNeck = Bell;
        ferryman.InRight = Oar;
        Add(book, "DagonAvatar", ferryman, height: 60, attackSpeed: .45f, rim: null, AvatarClips.Death(Hulk.Kneel, 1300, "Foes/ShipsBell"));

        var keeper = Suit(shoulders: 15, leg: 19, torso: 22);
        keeper.Thick = 4;
        keeper.Arm = 28;
        keeper.OnBody += Oilskin;
        keeper.OnNeck = Lighthouse;
        keeper.InRight = Anchor;
        Add(book, "DagonAvatarBoss", keeper, height: 78, attackSpeed: .36f, rim: "sea", AvatarClips.Death(Hulk.Kneel, 2200, "Foes/Foghorn"),
            AvatarClips.Entrance(Flare, "Foes/Foghorn"), AvatarClips.Spell("Cast", Flare, "Foes/Foghorn"), AvatarClips.Spell("CastBeam", Beam, "Special"));
    }

    private static void Add(Sketchbook book, string name, Hulk body, float height, float attackSpeed, string? rim, params EnemyClip[] own) =>
        book.AddEnemy(name, pose => Whirl(body.Build(pose).Lowered(pose.Sunk * height), pose, body.Shoulders), body.Yaw, attackSpeed, "sea", rim,
        [
            new("Surface", Surface, "Attack2End")
            { Begin = ["Phase2Start"], Key = ["AttackTrigger"], End = ["Phase2End"], Warns = true, Sound = "Foes/Plunge" },
            new("Dive", Dive, "Attack2Start") { End = ["Phase1End"], Sound = "Foes/ShipsBell" },
            AvatarClips.Walk(Hulk.Trudge), .. own, .. body.Clips,
        ]);

    private static Hulk Suit(float shoulders, float leg, float torso) => new()
    {
        Skin = "sea", Top = "sea", Legs = "sea", Boots = "gold", Shoulders = shoulders, Leg = leg, Torso = torso, Lit = -.14f, Hunch = .12f,
        OnBody = (m, p) =>
        {
            m.Ball("gold", new(0, torso - 2, .5f), new Vector3(shoulders * .8f, 4.5f, shoulders * .68f), -.12f).Textured(.14f);
            m.Ball("wood", new(0, 2, 0), new Vector3(shoulders * .66f, 2, shoulders * .56f), -.15f);
            for (int i = -2; i <= 1; i++) m.Box("stone", new(i * 4.4f, 1.5f, shoulders * .56f - i * i * .7f), new(1.6f, 2.6f, 1.2f), .4f, .2f);
            m.Ball("stone", new(-2, torso * .55f, shoulders * .55f), new Vector3(3.6f, 3.6f, 1.6f), .15f);
            m.Rod("red", 1.2f, 1.2f, -.2f, new(-5, torso, -5), new(-shoulders - 3, torso + 4, -8), new(-shoulders - 7, 8, -9), new(-6, 0, -6));
            m.Rags("green", p, new(-shoulders, torso - 1, 4), new(-shoulders * .5f, torso - 3, 8), 3, 10, 1.1f);
        },
    };

    /// <summary>Water that opens in the floor around him.</summary>
    private static Model Whirl(Model m, Pose p, float radius)
    {
        if (p.Flare == 0) return m;
        m.Ring("sea", new(0, 4, 0), (radius + 4) * p.Flare, 1.3f, .3f).Glowing(.8f);
        for (int i = 0; i < 9; i++)
        {
            var outward = new Vector3(MathF.Sin(i * .7f), 0, MathF.Cos(i * .7f)) * (radius + 3) * p.Flare;
            m.Limb("sea", outward + new Vector3(0, 4, 0), outward * 1.25f + new Vector3(0, 8 + (i + p.Frame) % 3 * 4, 0), 1.5f, .5f).Glowing(1);
        }
        return m;
    }

    private static void Bell(Model m, Pose p) => m.Bone(new(0, 1, 1), -.15f, -Turn, p.Tilt * 2 + p.Jaw * .2f * Wave(p.Time * 3 + .2f), () =>
    {
        m.Lathe("gold", 0, 0, .02f, (0, 10.5f), (2, 9), (6, 7), (13, 6), (16, 4), (17, 1.5f));
        m.Ring("gold", new(0, .6f, 0), 10, 1.1f, .25f);
        m.Ring("gold", new(0, 19, 0), 2.4f, 1, .1f, Along(Vector3.UnitZ));
        m.Ring("stone", new(0, 8.5f, 6.6f), 3.6f, 1, .3f, Along(Vector3.UnitZ));
        m.Ball("sea", new(0, 8.5f, 6), new Vector3(3.2f, 3.2f, 1.4f), -1);
        m.Stamp(new(0, 8.5f, 7.4f), Vector3.UnitZ, p.Charge > 0 ? ["LLL", "L#L", "LLL"] : ["KLK", ".#."], glows: true, inset: 0, facing: -1);
    });

    /// <summary>Its blade is turned in his fist as it comes down, so that it always shows its flat.</summary>
    private static void Oar(Model m, Pose p)
    {
        float pitch = p.Tool - (p.Motion is "Smash" or "Surface" or "Die" ? 0 : 1.35f);
        m.Upright(pitch, () =>
        {
            m.Limb("wood", new(2, 0, -9), new(3, 0, 26), 1.2f, 1.2f, .2f);
            m.Bone(new(3, 0, 34), 0, 0, pitch < -.5f ? -.7f : .8f, () =>
            {
                m.Box("bone", Vector3.Zero, new(4, .9f, 9), .8f, .1f).Textured(.1f);
                m.Box("red", new(0, 0, 4), new(4.2f, 1.1f, 1.3f), .4f);
            });
            m.Warn(p, new(3, 0, 44));
        });
    }

    private static void Oilskin(Model m, Pose p)
    {
        m.Tatters("gold", p, new(0, 3, -1), 10.5f, 13, 14, 2.6f, -.35f);
        m.Ring("bone", new(-15, 17, -1), 7, 2.2f, .1f, Along(new(.8f, .5f, .5f)));
        foreach (int side in Sides) m.Ball("red", new(-15, 17 + side * 4.6f, -1 - side * 4.6f), 2.7f, -.1f);
    }

    /// <summary>A striped shaft, the gallery, and the lamp under its cap. It has been turned to shine down.</summary>
    private static void Lighthouse(Model m, Pose p) => m.Bone(new(0, 1, 0), -.1f, -Turn, 0, () =>
    {
        for (int i = 0; i < 3; i++) m.Cone(i % 2 == 0 ? "bone" : "red", new(0, 2 + i * 3.6f, 0), 1.8f, 7.6f - i * .6f, 7 - i * .6f, lit: .05f);
        m.Cone("stone", new(0, 11.5f, 0), .8f, 8, 10, lit: -.1f);
        m.Ring("stone", new(0, 15, 0), 9.6f, .6f, .3f);
        var lamp = m.Cone(p.IsShooting && p.Charge > 0 ? "sea" : "gold", new(0, 18, 0), 5.5f, 5.6f, 5.6f, lit: -.9f * p.Limp);
        if (p.Limp == 0 || p.Frame == 2) lamp.Glowing(1);
        for (int i = 0; i < 5; i++)
        {
            var outward = new Vector3(MathF.Sin((i + .5f) * MathF.Tau / 5), 0, MathF.Cos((i + .5f) * MathF.Tau / 5));
            m.Limb("stone", outward * 5.8f + new Vector3(0, 12, 0), outward * 5.8f + new Vector3(0, 24, 0), .6f, .6f, -.3f);
            m.Limb("stone", outward * 9.6f + new Vector3(0, 12, 0), outward * 9.6f + new Vector3(0, 15, 0), .55f, .55f, .2f);
        }
        m.Lathe("red", 0, 0, -.12f, (24, 8), (26, 6), (29, 1.4f), (32, .8f));
        m.Stamp(new(0, 18.5f, 5.8f), Vector3.UnitZ, [".#.", "###", "###", ".#."], inset: 0, facing: -1);
        if (p.Charge < 1 || p.Motion is "Smash" or "Surface") return;
        for (int i = 0; i < 8; i++)
        {
            var ray = new Vector3(MathF.Sin((i + .5f) * MathF.Tau / 8), MathF.Cos((i + .5f) * MathF.Tau / 8), 0);
            m.Limb("sea", new Vector3(0, 19, 0) + ray * 12, new Vector3(0, 19, 0) + ray * 22, 1.4f, .5f).Glowing(1);
        }
    });

    private static void Anchor(Model m, Pose p) => m.Upright(p.Tool, () => m.Bone(Vector3.Zero, 0, .6f, 0, () =>
    {
        m.Limb("stone", new(0, 0, -5), new(0, 0, 24), 1.5f, 1.9f, .25f).Textured(.2f);
        m.Limb("wood", new(0, -6, 5), new(0, 6, 5), 1.2f, 1.2f, .1f);
        foreach (int side in Sides)
        {
            m.Rod("stone", 2, 1.3f, .25f, new(0, 0, 25), new(0, side * 6, 23), new(0, side * 10, 18));
            m.Limb("stone", new(0, side * 10, 19), new(0, side * 10.5f, 13), 2.4f, .5f, .4f);
        }
        if (p.Motion is "Smash" or "Surface") m.Warn(p, new(0, 0, 28));
    }));
}
