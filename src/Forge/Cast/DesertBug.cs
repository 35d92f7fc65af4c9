using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>A beetle out of a museum's case, with the pin still through it. While it lies buried only the pin shows.</summary>
internal sealed class DesertBug() : Family(Page.Scene)
{
    private static readonly Motion
        Buried = new("Buried", 900, 120) { { p => ref p.Tilt, .1f, .22f } },
        Rise = new("Rise", 120, 120, 120, 120, 120)
        {
            { p => ref p.Sunk, 1, .7f, .4f, .1f, 0 },
            { p => ref p.Bob, -12, -8, -4, 2, 0 },
            { p => ref p.Lean, -.6f, -.7f, -.5f, -.2f, .1f },
            { p => ref p.Jaw, 1, 0, 1, 1, 0 },
        };

    public override void Fill(Sketchbook book)
    {
        var beetle = new Crawler
        {
            Thighs = "blue", Shins = "gold", Pairs = 3, Hip = 4.5f, Knee = 7, Span = 14, Thick = .85f, Lit = -.12f, Keel = 2.7f,
            Pace = 2.9f, IsArmed = true, Body = Body,
        };
        book.AddEnemy(Name, pose => Grounded(pose.Motion == Buried.Name ? new() : beetle.Build(pose), pose), beetle.Yaw, attackSpeed: .52f, stain: "green", own:
        [
            new("Buried", Buried, "Buried") { Loops = true },
            new("Rise", Rise, "Spawn") { Kind = ParameterKind.Trigger, End = ["OnSpawnEnd"], Sound = "Foes/Unearth" },
            .. beetle.Clips,
        ]);
    }

    /// <summary>Adds the heap that it lies in, or throws aside.</summary>
    private static Model Grounded(Model m, Pose p)
    {
        bool isBuried = p.Motion == Buried.Name;
        if (isBuried) m.Bone(new(0, -3, 0), 0, 0, p.Tilt, () => Pin(m));
        if (isBuried || p.Sunk > 0)
            m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () =>
            {
                float spread = isBuried ? 2.6f : 5.5f - p.Sunk * 2;
                for (int clod = -2; clod <= 2; clod++)
                    m.Ball("coat", new(clod * spread, 1, clod % 2 * 1.5f), new Vector3(3.2f, 3.2f - MathF.Abs(clod) * .7f, 3), .1f).Textured(.3f, .6f);
            });
        return m;
    }

    private static void Body(Model m, Pose p) => m.Bone(Vector3.Zero, 0, .4f, 0, () =>
    {
        m.Ball("gold", new(0, .5f, -3), new Vector3(5, 3.4f, 7.5f), -.3f);
        foreach (int side in Sides)
            m.Bone(new(0, 3, 3), p.Charge * .7f, side * -p.Charge * .3f, 0, () =>
            {
                m.Ball("blue", new(side * 2.3f, -.3f, -6), new Vector3(4, 4.4f, 8), -.2f).Glossy(.4f);
                m.Rod("gold", .6f, .55f, 0, new(side * 5, -1.5f, -.5f), new(side * 6.3f, -1.5f, -6), new(side * 4, -1.5f, -13));
            });
        m.Ball("blue", new(0, 2.6f, 5), new Vector3(4.6f, 3.4f, 3), -.15f).Glossy(.4f);
        m.Ball("gold", new(0, 1.5f, 8.6f), new Vector3(3, 2.3f, 2.4f), -.1f);
        m.Mark(new(-2, 2.4f, 9.2f), "#E");
        foreach (int side in Sides)
            m.Bone(new(0, 1.2f, 10), side * (.1f + p.Jaw * .45f) - .1f, 0, 0, () =>
                m.Rod("bone", 1, .45f, .2f, Vector3.Zero, new(0, -side * 2.6f, 3), new(0, -side, 6.5f)));
        m.Bone(new(0, 2, -1), -.12f, 0, -p.Limp * 1.5f, () => Pin(m));
        m.Swell("green", p, new(0, 1, 14));
        m.Warn(p, new(0, 5, 16));
    });

    private static void Pin(Model m)
    {
        m.Limb("stone", Vector3.Zero, new(0, 16, 0), .7f, .7f, .5f);
        m.Ball("red", new(0, 17.5f, 0), 2.3f, .1f).Glossy(.5f);
    }
}
