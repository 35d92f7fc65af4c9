using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>A tall penguin with the ice company's cap and satchel. Stuck, it tugs at its foot; free, it waddles.</summary>
internal sealed class DeliveryPenguin() : Family(Page.Scene)
{
    private const float Yaw = .6f;

    private static readonly Motion Tug = new("Tug", 110, 110, 110, 110, 160, 1300, 900, 500)
    {
        { p => ref p.Lean, .15f, .35f, .2f, .4f, -.1f, 0 },
        { p => ref p.SpreadLeft, 1.3f, .5f, 1.4f, .5f, .8f, .25f },
        { p => ref p.LegRight, 2, 3, 1, 3, 0 },
        { p => ref p.Jaw, 1, 1, 1, 0 },
        { p => ref p.Nod, -.3f, -.3f, -.3f, 0, 0, -.35f, .5f, -.35f },
    };

    private static readonly Motion Waddle = new("Move", 90, 90, 90, 90)
    {
        { p => ref p.Tilt, -.18f, 0, .18f, 0 },
        { p => ref p.Bob, 0, 1, 0, 1 },
        { p => ref p.LegRight, 2.5f, 0, -2, 0 },
        { p => ref p.LegLeft, -2, 0, 2.5f, 0 },
        { p => ref p.SpreadLeft, .9f },
        { p => ref p.Lean, .12f },
    };

    public override void Fill(Sketchbook book)
    {
        book.AddFigure("Figures/StuckPenguin", Build, Yaw, FigureClip.Rest(Tug) with { Sound = "Icehouse/Squawk" });
        book.AddFigure("Enemies/Penguin", Build, Yaw, new(Engine.ParameterKind.Flag, "Move", Waddle), FigureClip.Rest(Motions.Idle));
    }

    private static Model Build(Pose p)
    {
        var m = new Model();
        foreach (var (side, step) in new[] { (-1, p.LegLeft), (1, p.LegRight) })
            m.Ball("gold", new(side * 3, 1 + MathF.Max(0, step) * .6f, 2.4f + step), new Vector3(2, 1, 3), .1f);
        if (p.Motion == Tug.Name) m.Box("blue", new(-4.4f, 2, 4), new(3.4f, 2.4f, 3.2f), .5f, .35f).Glossy(.6f);
        m.Bone(new(0, 1.5f + p.Bob, 0), p.Lean, 0, p.Tilt, () =>
        {
            m.Ball("coat", new(0, 9, -.6f), new Vector3(6, 9.6f, 5.4f), -.12f);
            m.Ball("bone", new(0, 8.4f, 1.6f), new Vector3(4.8f, 8, 4.4f), .3f);
            m.Limb("coat", new(0, 3, -3), new(0, 0, -7), 2.4f, .7f, -.12f);
            foreach (int side in Sides)
                m.Bone(new(side * 5, 14, 0), 0, 0, side * p.SpreadLeft, () => m.Ball("coat", new(0, -4.6f, 0), new Vector3(1.2f, 5.4f, 2.2f), -.05f));
            m.Rod("red", .7f, .7f, 0, new(3.4f, 16, 2), new(0, 12, 5.8f), new(-4, 7.6f, 4.6f));
            m.Bone(new(-5, 5.6f, 3.8f), 0, -.7f, 0, () =>
            {
                m.Box("red", Vector3.Zero, new(3.2f, 2.6f, 1.4f), .6f, .05f);
                m.Mark(new(0, 0, 1.5f), "x");
            });
            m.Bone(new(0, 19.6f, .4f), p.Nod, 0, 0, () => Head(m, p));
        });
        return m;
    }

    private static void Head(Model m, Pose p)
    {
        m.Ball("coat", Vector3.Zero, 4, -.12f);
        foreach (int side in Sides) m.Ball("gold", new(side * 2.8f, -2.2f, 1), new Vector3(1.3f, 1.8f, 1.5f), .25f);
        m.Limb("gold", new(0, -.2f, 3), new(1.4f, -.6f, 8.6f), 1.2f, .5f, .1f);
        m.Limb("red", new(0, -1, 3), new(1.2f, -1.2f - p.Jaw * 2.6f, 7.4f), .8f, .5f, .2f);
        m.Cone("red", new(0, 4.2f, -.4f), 1.2f, 2.8f, 3.2f, lit: .05f);
        m.Stamp(new(-.6f, 1, 3.8f), Vector3.UnitZ, ["o..o"], inset: 0);
    }
}
