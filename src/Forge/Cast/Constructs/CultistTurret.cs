using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>A harpoon gun on a capstan, behind a hatch cover. It is drawn for the sectors 4 to 12 of 16; the game mirrors them for the others.</summary>
internal sealed class CultistTurret() : Family(Page.Scene)
{
    private const int Sectors = 16, FallenSector = 8;
    private const float Depth = 1.5f;                               // how much deeper it aims than its sector says, as the floor is seen foreshortened

    private const float Barrel = 15, Foreshortened = 7;             // pixels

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
        m.Lathe("stone", 0, 0, 0, (0, 12), (2, 11.5f), (3, 8), (8, 7));
        for (int turn = 0; turn < 3; turn++) m.Ring("bone", new(0, 3.6f + turn * 1.9f, 0), 8.6f - turn * .3f, 1.1f, turn % 2 * -.15f);
        m.Bone(new(0, 10 + p.Bob, 0), 0, p.Twist, p.Tilt, () =>
        {
            m.Limb("wood", new(0, -1, -4), new(0, 20, -3), 2.4f, 1.9f, .05f);
            Shield(m, p);
            m.Bone(new(0, 22, p.Push), -.1f, 0, 0, () => Gun(m, p));
            if (p.Jaw == 0 && p.Limp == 0)
                m.Rod("bone", .75f, .75f, .25f, new(0, 22, Muzzle(p) + 4 + p.Push), new(-6, 9, 15), new(-11, 1, 8), new(-8.5f, -4, 1));
        });
        Fixture.FallApart(m, p.Limp);
        return m;
    }

    /// <summary>How far the barrel reaches. It is drawn longer the more it points at the viewer, or it would be a stub.</summary>
    private static float Muzzle(Pose p) => Barrel + Foreshortened * MathF.Max(0, MathF.Cos(p.Twist));

    /// <summary>A long bare barrel, and the harpoon in it.</summary>
    private static void Gun(Model m, Pose p)
    {
        float muzzle = Muzzle(p);
        m.Limb("stone", new(0, 0, -9), new(0, 0, muzzle), 2.7f, 2, .2f).Glossy(.3f);
        m.Ring("gold", new(0, 0, muzzle - .5f), 2, .9f, .05f, Dread.Along(Vector3.UnitZ));
        if (p.Jaw == 0) m.Bone(new(0, 0, muzzle - Barrel), 0, 0, 0, () => Harpoon(m, p));
    }

    private static void Harpoon(Model m, Pose p)
    {
        m.Limb("wood", new(0, 0, 15), new(0, 0, 24), .8f, .8f, .2f);
        m.Limb("stone", new(0, 0, 24), new(0, 0, 32), 1.6f, .5f, .6f);
        foreach (int side in Sides) m.Limb("stone", new(0, 0, 29), new(side * 2.6f, side * 3.8f, 22.5f), 1.1f, .5f, .5f);
        if (p.Charge == 1) m.Glint(new(0, 0, 33));
    }

    /// <summary>A bossed hatch cover, out of which one eye bulges far enough to be seen from the side.</summary>
    private static void Shield(Model m, Pose p)
    {
        m.Ball("red", new(0, 6, 4), new Vector3(10.5f, 9.5f, 3), -.12f).Textured(.14f, .3f);
        m.Ring("stone", new(0, 6, 4), 9.8f, 1.3f, .15f, Dread.Along(Vector3.UnitZ));
        m.Ball("bone", new(0, 4.6f, 6), 5, .3f);
        m.Ball("red", new(0, 4.6f, 9.8f), new Vector3(3, 3, 2.2f), .1f).Glowing(p.Limp > 0 ? 0 : .7f + p.Charge * .3f);
        m.Ball("coat", new(0, 4.6f, 11.8f), new Vector3(1, 1.5f, 1), -1);
    }
}
