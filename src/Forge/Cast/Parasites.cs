using System.Numerics;

namespace Forge;

/// <summary>A set of false teeth on six legs.</summary>
internal sealed class Parasites() : Family(Page.Scene)
{
    /// <summary>The game fits leap, fall and throw to their flights, and counts on clips of one second.</summary>
    private static readonly Motion
        Leap = new("Leap", 300, 400, 300) { { p => ref p.Jaw, .6f, 1, 1 }, { p => ref p.Lean, -.4f, -.1f, .3f }, { p => ref p.Bob, 2, 3, 1 } },
        Fall = new("Fall", 300, 400, 300) { { p => ref p.Jaw, 1, .5f, 1 }, { p => ref p.Lean, -.4f, -.8f, -.5f }, { p => ref p.LegRight, .6f, 1, .4f } },
        Gnaw = new("Gnaw", 110, 110, 110, 110) { { p => ref p.Jaw, .7f, 0, .3f, 0 }, { p => ref p.Stride, .7f }, { p => ref p.Bob, 0, -1, 0, -1 } };

    /// <summary>What every kind of parasite can do.</summary>
    public static EnemyClip[] Clips =>
    [
        new("Leap", Leap, "Jump") { End = ["OnJumpEnd"] }, new("Fall", Fall, "Detach") { End = ["OnDetachEnd"] },
        new("Tumble", Fall, "Throw"), new("Gnaw", Gnaw, "Cling") { Loops = true },
    ];

    public override void Fill(Sketchbook book) => book.AddEnemy("Parasite", new Crawler
    {
        Thighs = "skin", Shins = "skin", Pairs = 3, Hip = 3, Knee = 6.5f, Span = 10, Thick = .7f, Lit = .15f, Pace = 3.8f, IsArmed = true, Body = Dentures,
    }, attackSpeed: .9f, own: Clips);

    private static void Dentures(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () =>
    {
        float gape = p.Jaw + (p.Motion == "Move" ? p.Frame % 2 * .25f : 0);
        m.Ball("red", new(-.5f, 2.5f, 0), new Vector3(4.5f, 2.5f + gape, 1.5f) * (1 - p.Limp * .8f), -.7f);
        Plate(m, up: 1);
        m.Bone(Vector3.Lerp(new(0, 7 + gape * 2.5f, 0), new(-7, 4, -2), p.Limp), 0, 0, gape * .3f, () => Plate(m, up: -1));
        m.Warn(p, new(6, 13, 0));
    });

    /// <summary>A gum with its teeth, which point up or down. The stamp parts them; one of the upper row is gold.</summary>
    private static void Plate(Model m, int up)
    {
        m.Ball("red", Vector3.Zero, new Vector3(5.8f, 1.6f, 2.6f), .12f).Glossy(.2f);
        m.Box("bone", new(.4f, up * 2, 1.6f), new(5, 1.1f, 1), .5f, .3f);
        m.Mark(new(.4f, up * 2, 2.7f), up < 0 ? ["nkookookxx", "mknnknnkww"] : ["nnkookookn", "mmknnknnkm"]);
    }
}
