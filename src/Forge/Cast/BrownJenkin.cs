using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The pawnshop's ferret, in a stiff collar. Its back is a hoop that tightens before it bites.</summary>
internal sealed class BrownJenkin() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book) => book.AddEnemy(Name, pose => Ferret(pose).Build(pose), Facing.Long, attackSpeed: .7f, own:
    [
        EnemyClip.Rage with { Motion = Beast.Bristle, Flags = ["Rage", "Spawn"], End = ["OnRageEnd", "OnSpawnEnd"] },
        .. new Beast { Gait = Beast.Scamper }.Clips,
    ]);

    private static Beast Ferret(Pose pose)
    {
        float gallop = pose.Stride * Pose.Wave(pose.Time), stretch = MathF.Max(0, pose.Push) * .6f + pose.Limp * 6 + gallop * 1.5f - pose.Charge * 3;
        float length = 13 + stretch, hoop = (8.5f - stretch * .8f) * (1 - pose.Limp);
        return new()
        {
            Ramp = "gold", Paws = "bone", Lit = -.24f,
            Length = length, Height = 4.6f, Sprawl = 1.6f, Hoop = hoop, Chest = 0, Waist = 1.2f, Haunch = 2.6f, Thick = .8f,
            Neck = new(0, 2.5f, 3), Tail = 10, TailThick = 2.1f, TailCurl = 1.1f,
            OnBody = (m, _) => Back(m, length, hoop),
            OnNeck = Head,
            OnTail = (m, _) => m.Ball("bone", Vector3.Zero, 1.1f, .1f),
        };
    }

    private static void Back(Model m, float length, float hoop)
    {
        new Curve(Vector3.Zero, new(0, hoop * .75f, length * .13f), new(0, hoop, length * .42f), new(0, hoop * .62f, length * .74f), new(0, .5f, length))
            .Draw(m, "gold", -.2f, 2.7f, 2.9f, 2.6f, 2.2f, 2.1f);
        m.Spikes("gold", new(0, hoop * .8f + 1.5f, length * .1f), new(0, hoop * .9f + 1.5f, length * .55f), 4, new(0, 3, -2), 1, -.3f);
    }

    private static void Head(Model m, Pose p)
    {
        m.Bone(new(0, -1.2f, -1.2f), .9f, 0, 0, () => m.Cone("bone", Vector3.Zero, 1.5f, 2.9f, 3.7f, lit: .45f));
        m.Ball("red", new(-1.5f, -3.6f, 1), new Vector3(1, 1.6f, 1.2f), .05f);
        m.Bone(new(0, 1.6f, 2), 0, -.45f, 0, () =>
        {
            m.Limb("gold", Vector3.Zero, new(0, -.8f, 3), 2.7f, 1.7f, -.2f);
            m.Limb("bone", new(0, -1, 2), new(0, -1.2f, 5.2f), 1.6f, .9f, .2f);
            m.Ball("coat", new(0, -.8f, 6), .8f, -.4f);
            foreach (int side in Sides) m.Ball("bone", new(side * 2.2f, 2.6f, -.8f), 1.1f, -.05f);
            if (p.Jaw > 0) m.Limb("red", new(0, -2, 1), new(0, -2.6f - p.Jaw * 2.4f, 4), 1.1f, .55f);
            m.Mark(new(-1.6f, .6f, 2), "##s#");
            m.Warn(p, new(0, 1, 8));
        });
    }
}
