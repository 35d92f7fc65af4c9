using System.Numerics;

namespace Forge;

/// <summary>The butcher: square as his block, in a striped apron, with a ham for a club.</summary>
internal sealed class FatZombie2() : Family(Page.Scene)
{
    private static readonly string[] Sullen = ["XX..XX", "......", ".WWWW.", "WW..WW"], Awake = ["##..##", "#w..w#", ".WWWW.", "WW##WW", "..##.."];

    private static readonly Motion
        Swipe = new(Hulk.Smash) { { p => ref p.SpreadRight, .9f, .9f, -.3f, -.5f, 0 }, { p => ref p.Twist, .3f, .5f, -.6f, -.7f, -.2f } },
        SitDown = new(Hulk.Kneel, "Die", 90, 90, 90, 90, 90, 90)
        {
            { p => ref p.Lean, -.2f, -.3f, -.4f, -.3f, -.5f, -.7f },
            { p => ref p.Push, -1, -3, -7, -11, -13 },
            { p => ref p.Nod, 0, 0, .2f, .5f, .9f },
            { p => ref p.ArmLeft, p => ref p.ArmRight, .6f, .8f, .5f, 0, -.4f },
            { p => ref p.Tool, -.8f, -.4f, 0 },
        };

    public override void Fill(Sketchbook book) => book.AddRising(Name, new()
    {
        Skin = "ghoul", Top = "red", Shoulders = 10.5f, Thick = 2.6f, Leg = 9, Torso = 18, Arm = 16, Hunch = .05f, Lit = -.18f,
        OnNeck = Head, OnBody = Apron, InRight = Ham,
    }, height: 34, attackSpeed: .38f, stain: "red", Rising.Clips(buried: .68f, [Hulk.Smash, Swipe], Rising.Dies(SitDown)));

    private static void Apron(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -.3f, 0, () =>
    {
        m.Box("red", new(0, 8.5f, -.5f), new(9.6f, 9, 6), 2, -.2f).Textured(.14f, .25f);
        for (int i = -3; i <= 3; i++)
        {
            float top = Math.Abs(i) < 3 ? 14 : 8, bottom = -4 + Noise.At(i, 0) * 1.5f;
            m.Box(i % 2 == 0 ? "bone" : "red", new(i * 2.3f, (top + bottom) / 2, 6), new(1.2f, (top - bottom) / 2, .8f), .1f, i % 2 == 0 ? .3f : .05f);
        }
    });

    private static void Head(Model m, Pose p) => m.Bone(new(0, 2.5f, 2), -.1f, -.35f, -.12f, () =>
    {
        m.Box("ghoul", Vector3.Zero, new(4.4f, 4, 3.8f), 2.4f, .3f);
        m.Stamp(new(0, -.2f, 3.8f), Vector3.UnitZ, p.Jaw > .3f || p.Charge > 0 ? Awake : Sullen, inset: 0);
        m.Limb("coat", new(-2.5f, 4, 0), new(2.5f, 4.2f, -.5f), .9f, .6f, -.2f);
    });

    private static void Ham(Model m, Pose p) => m.Upright(p.Tool - .55f, () => m.Bone(Vector3.Zero, 0, .7f, 0, () =>
    {
        m.Limb("bone", new(0, 0, -4), new(0, 0, 7), 1.4f, 1, .45f);
        m.Limb("gold", new(0, 0, 7.5f), new(0, 0, 13), 1.6f, 4.6f, -.3f).Textured(.14f);
        m.Bone(new(-3, 0, 14.6f), 0, .6f, 0, () =>
        {
            m.Ball("bone", Vector3.Zero, new Vector3(1.4f, 4.2f, 3.6f), .3f);
            m.Ball("red", new(-.7f, 0, 0), new Vector3(1.2f, 3.1f, 2.6f), .15f);
            m.Ball("bone", new(-1.6f, 0, 0), .9f, .5f);
        });
        m.Warn(p, new(0, 0, 18));
    }));
}
