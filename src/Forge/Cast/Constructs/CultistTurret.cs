using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>A harpoon gun on a capstan, behind a hatch cover. It is drawn for the sectors 4 to 12 of 16; the game mirrors them for the others.</summary>
internal sealed class CultistTurret() : Family(Page.Scene)
{
    private const int Sectors = 16, FallenSector = 8;
    private const float Depth = 1.5f;                               // how much deeper it aims than its sector says, as the floor is seen foreshortened

    private static readonly Motion Turn = new("Idle", 500, 500) { { p => ref p.Bob, 0, .4f } };

    private static readonly Motion Fire = new("Fire", 50, 50, 60, 90)
    {
        { p => ref p.Charge, .5f, 1, 0 }, { p => ref p.Push, -2, -4.5f, 1, -2 }, { p => ref p.Jaw, 0, 0, 1, 0 },
    };

    private static readonly Motion BlowUp = new(Fixture.Break, "Die", 120, 120, 100, 100, 100, 100)
    {
        { p => ref p.Limp, 0, 0, .3f, .6f, .85f, 1 }, { p => ref p.Bob, 0, 1, 8, 5, 1, 0 }, { p => ref p.Jaw, 0 },
    };

    public override void Fill(Sketchbook book)
    {
        var actor = new Actor(book, "Enemies/" + Name, Build) { Stain = "coat" };
        var look = new LookData();
        var death = look.clips["Die"] = actor.Clip(Aimed(BlowUp, FallenSector), 0);
        death.frames[BlowUp.Key].events.Add("OnStartExplode");
        death.frames[^1].endEvents.Add("OnDieEnd");
        look.rows.Add(new() { kind = ParameterKind.Trigger, parameter = "Die", clip = "Die" });
        foreach (var (motion, end) in new[] { (Fire, "FireEnd"), (Turn, "AnimEnd") })
            for (int sector = 0; sector < Sectors; sector++)
            {
                int drawn = sector is < 4 or > 12 ? (Sectors * 3 / 2 - 1 - sector) % Sectors : sector;
                var clip = look.clips[motion.Name + drawn] = actor.Clip(Aimed(motion, drawn), 0, variant: $"{drawn}");
                clip.loop = true;
                clip.frames[^1].endEvents.Add(end);
                if (motion == Fire) clip.frames[Fire.Key].events.Add("FireTrigger");
                look.rows.Add(new() { kind = ParameterKind.Integer, parameter = motion.Name + "Sector", value = sector, clip = motion.Name + drawn });
            }
        book.Look("Enemies/" + Name, look);
    }

    private static Motion Aimed(Motion motion, int sector)
    {
        float angle = (sector + .5f) * MathF.Tau / Sectors;
        return new(motion) { { p => ref p.Twist, MathF.Atan2(MathF.Cos(angle), -MathF.Sin(angle) * Depth) } };
    }

    private static Model Build(Pose p)
    {
        var m = new Model();
        m.Lathe("stone", 0, 0, .05f, (0, 11), (2, 10.5f), (3, 6.5f), (7, 4.6f), (10, 6.5f));
        m.Bone(new(0, 10 + p.Bob, 0), 0, p.Twist, p.Tilt, () =>
        {
            m.Cone("stone", Vector3.Zero, 1.4f, 7, 7, lit: .1f).Textured(.15f);
            for (int i = 0; i < 3; i++) m.Bone(Vector3.Zero, 0, (i - 1) * 1.1f, 0, () => m.Limb("wood", new(0, 0, -6), new(0, 0, -15), 1.1f, .9f, .25f));
            m.Limb("gold", Vector3.Zero, new(0, 7, 0), 2.4f, 1.8f, -.15f);
            m.Bone(new(0, 9, p.Push), 0, 0, 0, () => Gun(m, p));
            Hatch(m);
        });
        Fixture.FallApart(m, p.Limp);
        return m;
    }

    private static void Gun(Model m, Pose p)
    {
        m.Limb("stone", new(0, 0, -9), new(0, 0, 14), 3.6f, 2.4f, .12f).Glossy(.3f);
        foreach (int along in new[] { -4, 14 }) m.Ring("gold", new(0, 0, along), 3.2f - along * .05f, .9f, 0, Dread.Along(Vector3.UnitZ));
        m.Limb("gold", new(0, 2, -8), new(0, 6, -9), .8f, .8f);
        m.Ball("red", new(0, 7.5f, -9), 2.3f).Glowing(.8f + p.Charge * .2f);
        if (p.Jaw > 0) return;
        m.Limb("bone", new(0, 0, 15), new(0, 0, 26), 1, .6f, .3f);
        foreach (int side in Sides) m.Limb("bone", new(0, 0, 26), new(side * 2.4f, side * 3.6f, 20), 1, .5f, .3f);
        if (p.Charge == 1) m.Glint(new(0, 0, 27));
    }

    /// <summary>Two wings of boards that meet under the barrel like a prow, so that it shows from the side too.</summary>
    private static void Hatch(Model m)
    {
        foreach (int side in Sides)
            m.Bone(new(0, 0, 14), 0, side * .55f, 0, () =>
            {
                for (int board = 0; board < 3; board++)
                {
                    float half = board == 0 ? 6.5f : 9.5f;
                    m.Box("red", new(side * (2.2f + board * 4.6f), half - 8, 0), new(2.1f, half, 1), .3f, board % 2 * -.12f - .1f).Textured(.18f, .3f);
                }
                m.Box("stone", new(side * 6.8f, -4.5f, 1), new(7, 1, .5f), .3f, .1f);
                m.Ring("gold", new(side * 9, 4.5f, 1.5f), 2, .65f, .1f, Dread.Along(Vector3.UnitZ));
            });
    }
}
