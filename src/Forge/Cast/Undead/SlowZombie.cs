using System.Numerics;

namespace Forge;

/// <summary>The dinner guest: a napkin in his collar, his head on one shoulder, and the ladle that he never gave back.</summary>
internal sealed class SlowZombie() : Family(Page.Scene)
{
    private const float Covered = .7f;                              // the limp from which the napkin lies on his face

    private static readonly string[] Dozing = ["BB.##", "...#o", ".....", ".BBB."], Hungry = ["##.##", "#w.w#", ".....", ".###.", ".###."];

    private static readonly Motion Shamble = new(Gaits.Lurch, "Move", 120, 100, 90, 120, 90, 90) { { p => ref p.Stride, .8f } };

    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Skin = new("green", .25f, Worn: .1f), Top = new("green", -.2f, Worn: .16f), Legs = new("coat", 0), Boots = new("bone", -.1f),
        Head = 4, Chest = 4.2f, Belly = 4, Leg = 11.5f, Torso = 11.5f, Arm = 14, Neck = 1.2f,
        Hunch = .22f, Askew = .85f, Droop = 3, Crouch = .1f, Apart = 2.6f, Ahead = 2.6f,
        Hem = new(Length: 4.5f, Width: 5.2f, Torn: 1, Open: .8f),
        OnHead = Face,
        OnBody = (m, p) =>
        {
            if (p.Limp < Covered) m.Bone(new(-1.2f, 10.4f, 3.8f), -.25f, -.5f, .08f * Pose.Wave(p.Time), () => Napkin(m));
        },
        Holds = new(Ladle, Tip: new(0, -1, 14)) { Carry = new(.35f, .6f, -.3f) },
        Gait = Shamble,
    }, attackSpeed: .42f, stain: "green",
        own: Rising.Clips(buried: .72f, [WindUps.Chop, WindUps.Sweep], Rising.Dies(Deaths.OnBack), Rising.Dies(Deaths.Sit)));

    private static void Face(Model m, Pose p)
    {
        m.Ball("coat", new(0, 2, -1.2f), new Vector3(3.9f, 2.8f, 3.6f), -.15f).Glossy(.3f);
        m.Stamp(new(0, -.4f, 3.9f), Vector3.UnitZ, p.Jaw > .3f || p.Charge > 0 ? Hungry : Dozing, inset: 0);
        if (p.Limp >= Covered) m.Ball("bone", new(0, 0, 1.5f), new Vector3(5.4f, 5.6f, 3.6f), .6f);
    }

    private static void Napkin(Model m)
    {
        m.Box("bone", new(0, -4.4f, 0), new(3.3f, 3.3f, .6f), .3f, .45f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 4));
        m.Box("bone", new(0, -1.8f, 0), new(3.4f, 1.8f, .6f), .3f, .45f);
        m.Mark(new(.5f, -4.5f, .7f), "r.", "rr", ".r");
    }

    private static void Ladle(Model m, Pose p)
    {
        m.Rod("stone", .7f, .7f, .4f, new(0, -1.5f, -3), new(0, 0, -1.5f), new(0, 0, 10));
        m.Ball("stone", new(0, -1.4f, 12.5f), new Vector3(3, 2.5f, 3), .35f);
        m.Cone("red", new(0, .7f, 12.5f), .5f, 2.4f, 2.4f, lit: -.05f);
    }
}
