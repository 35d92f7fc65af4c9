using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The runner of the lamp works, all rods, with a bulb for a head; and that bulb on its own, whose cap is a jaw.</summary>
internal sealed class Bulbs() : Family(Page.Scene)
{
    private static readonly Stuff Brass = new("gold", -.22f, Worn: .15f), Steel = new("stone", .2f);
    private static readonly string[] Asleep = ["uu.uu", ".....", ".vuv."], Awake = ["p#.#p", "##.##", ".u.u.", "..u.."];

    private static readonly Motion Headless = new(Deaths.Sit, "Headless");
    private static readonly Motion Hover = new(Flyer.Hover) { { p => ref p.Jaw, 0, .5f, 1, 0, .6f, 1 } };
    private static readonly Motion Dart = new(Flyer.Dart) { { p => ref p.Jaw, 0, .6f, 1, 0, .6f, 1 } };

    /// <summary>What the head does within reach of the hero.</summary>
    private static readonly Motion Snap = new("Snap", 70, 90, 60, 80)
    {
        { p => ref p.Jaw, .7f, 1.3f, 0, 0 }, { p => ref p.Push, -1, -2, 4, 2 }, { p => ref p.Lean, -.2f, -.4f, .3f, .1f }, { p => ref p.Bob, 1, 2, -1, 0 },
    };

    public override void Fill(Sketchbook book)
    {
        var runner = new Biped
        {
            Skin = Steel, Top = Brass, Legs = Brass, Boots = Steel, Forearms = Steel,
            Head = 1.3f, Chest = 3, Belly = 1.2f, Thick = .8f, Hand = 1.1f, Leg = 15, Torso = 9, Arm = 13, Neck = 1, Foot = 4,
            Hunch = .3f, Askew = -.12f, Crouch = .16f, Apart = 3, Ahead = 2.5f, Hocks = true,
            OnHead = Head, OnBody = Works, Holds = new(Prongs, Tip: new(0, 0, 9)),
            Gait = Gaits.Lope, Blow = WindUps.Leap, Death = Deaths.Sit,
        };
        book.AddBiped("ConstructFast", runner, attackSpeed: .48f, stain: "coat");
        new Actor(book, "Enemies/ConstructFast", runner.Build) { Stain = "coat" }.Draw(Headless, Headless.Milliseconds.Length - 1, Staging.Foe.Yaw);

        book.AddEnemy("FlyingHead", new Flyer { Body = Flying, Depth = 6 }, stain: "coat", own:
        [
            EnemyClip.Idle with { Motion = Hover }, EnemyClip.Move with { Motion = Dart }, EnemyClip.Stand with { Motion = Hover },
            new("Snap", Snap, "Snap") { Loops = true },
        ]);
    }

    private static void Head(Model m, Pose p)
    {
        if (p.Motion == Headless.Name) m.Talons("red", Vector3.Zero, new(0, 4, 1));
        else m.Bone(new(0, 2.5f, 0), 0, 0, 0, () => Bulb(m, p));
    }

    /// <summary>Drawn from the top of its cap. The filament is a face.</summary>
    private static void Bulb(Model m, Pose p)
    {
        float glow = .72f + p.Charge * .28f, swell = 1 + p.Charge * .18f;
        m.Blend(1.5f, () =>
        {
            m.Ball("gold", new(0, 5.6f, 0), 4.7f * swell, .25f).Glowing(glow);
            m.Cone("gold", new(0, 1.4f, 0), 1.4f, 2.3f, 3, lit: .1f).Glowing(glow - .2f);
        });
        m.Limb("bone", new(0, 10 * swell, 0), new(0, 11.6f * swell, 0), .8f, .4f, .2f);
        m.Ball("bone", new(-2.8f, 7.6f, 2.2f), 1.2f).Glowing(1);
        m.Cone("stone", new(0, -.9f, 0), .9f, 2.6f, 2.6f, lit: .15f);
        m.Mark(new(.6f, 5, 4.6f), p.Jaw > .3f || p.Charge > 0 ? Awake : Asleep);
    }

    private static void Works(Model m, Pose p)
    {
        m.Ribs("stone", new(0, 3.5f, 0), new(0, 8, 0), 2, 3.2f, .6f, .2f);
        m.Limb("stone", new(-2.4f, 0, 0), new(2.4f, 0, 0), 1.3f, 1.3f, .15f);
        m.Rod("red", .6f, .55f, -.1f, new(0, 7, -3), new(0, 4, -6),
            new(Pose.Wave(p.Time), -1, -7 - p.Stride * 3), new(0, -4 + p.Stride * 4, -6 - p.Stride * 6));
    }

    private static void Prongs(Model m, Pose p)
    {
        m.Box("bone", new(0, 0, 1.5f), new(1.2f, 2.2f, 1.5f), .6f, .1f);
        foreach (int side in Sides) m.Limb("stone", new(0, side * 1.7f, 3), new(0, side * 1.9f, 9), .65f, .45f, .45f);
    }

    private static void Flying(Model m, Pose p) => m.Bone(Vector3.Zero, 0, .1f, 0, () =>
    {
        if (p.Limp < .7f) m.Bone(Vector3.Zero, -p.Jaw * .2f, -.3f, 0, () => Bulb(m, p)); else Shards(m);
        m.Bone(new(0, -2, -3), p.Jaw * .65f, 0, 0, () =>
        {
            m.Cone("stone", new(0, -2.2f, 3.8f), 1.5f, 2.4f, 4.2f, lit: .25f);
            m.Spikes("bone", new(-3.6f, -.8f, 5.4f), new(2, -.8f, 7.6f), 3, new(0, 3, 0), .9f, .5f);
        });
        foreach (int side in Sides)
            m.Tentacle(side < 0 ? "red" : "blue", new(side * 1.5f, -2, -3), MathF.PI + .6f + side * .4f, p.Stride * .5f + p.Limp * .6f - .7f + side * .3f,
                length: 12, thickness: 1.2f, time: p.Time + side * .25f, sway: 1.2f, pieces: 5, lit: .15f, floor: -20);
    });

    private static void Shards(Model m)
    {
        for (int i = 0; i < 6; i++)
        {
            var at = new Vector3(MathF.Sin(i * 2.4f) * (4 + i), 0, MathF.Cos(i * 2.4f) * (3 + i * .6f));
            m.Limb("bone", at, at + new Vector3(2, 1.5f, i % 3 - 1), 1.3f, .3f, .3f);
        }
    }
}
