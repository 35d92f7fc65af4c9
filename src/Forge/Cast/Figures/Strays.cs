using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>The white cat of the pier, and the crows of the graveyard.</summary>
internal sealed class Strays() : Family(Page.Scene)
{
    private static readonly Motion
        Sit = new("Sit", 600, 500, 600, 500, 600, 500)
        {
            { p => ref p.Lean, -.75f },
            { p => ref p.Bob, -3 },
            { p => ref p.Nod, .5f, .5f, .55f, .7f, .55f, .5f },
        },
        Hiss = new(Beast.Bristle, "Hiss", 50, 70, 60, 70, 50, 50),
        Perch = new("Perch", 900, 700, 500) { { p => ref p.Look, 0, .7f, -.3f } },
        Peck = new("Peck", 80, 90, 80, 90, 120) { { p => ref p.Lean, .4f, .95f, .6f, .95f, .3f } },
        Startle = new("Startle", 70, 150) { { p => ref p.Lean, -.2f, -.45f }, { p => ref p.Look, .3f, -.5f }, { p => ref p.Bob, 0, 1 } },
        Fly = new("Fly", 60, 50, 60, 50) { { p => ref p.Flare, 1.1f, .3f, -.6f, .3f }, { p => ref p.Lean, .3f }, { p => ref p.Bob, 2 } };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("EnvironmentUnit", new Beast
        {
            Ramp = "bone", Lit = .22f, Length = 7, Height = 6.4f, Sprawl = 1.6f, Hoop = .8f, Chest = 2.5f, Waist = 2.1f, Haunch = 2.8f, Thick = .8f,
            Neck = new(0, 2, 2.2f), Tail = 10, TailThick = 1.2f, TailCurl = 1.9f, OnNeck = CatHead,
        }, own: [EnemyClip.Idle.For("Idle", Sit), EnemyClip.Rage.For("Rage", Hiss)]);
        book.AddFigure("Figures/Crow", Bird, Facing.Long,
            new(ParameterKind.Trigger, "Fly", Fly) { Next = Fly.Name },
            new(ParameterKind.Trigger, "Startle", Startle) { Ends = "OnAnimEnd", Next = Perch.Name },
            new(ParameterKind.Trigger, "Peck", Peck) { Next = Perch.Name }, FigureClip.Rest(Perch));
    }

    private static void CatHead(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -.7f, 0, () =>
    {
        m.Ball("bone", new(0, 1, 1), new Vector3(3.5f, 2.9f, 2.9f), .3f);
        foreach (int side in Sides) m.Limb("bone", new(side * 2.2f, 2.6f, .6f), new(side * 3, 5.8f - p.Jaw, .4f), 1.3f, .3f, .25f);
        m.Ring("red", new(0, -1.6f, 0), 2, .6f, .1f);
        m.Stamp(new(0, .8f, 3.8f), Vector3.UnitZ, p.Limp > .5f ? ["k...k"] : ["C...C", p.Jaw > .3f ? ".#q#." : "..h.."], inset: 0, facing: -1);
    });

    private static Model Bird(Pose p)
    {
        var m = new Model();
        bool flies = p.Motion == Fly.Name;
        foreach (int side in flies ? [] : Sides) m.Limb("bone", new(side * 1.2f, 4, side * .8f), new(side * 1.2f, 0, side * 1.2f), .5f, .5f, -.1f);
        m.Bone(new(0, 5 + p.Bob, 0), p.Lean, 0, 0, () =>
        {
            m.Limb("blue", new(0, 0, -2), new(0, 2, 1.6f), 2.4f, 2.7f, -.26f).Glossy(.25f);
            m.Limb("blue", new(0, 0, -3), new(0, -1, -8.4f), 1.5f, 1, -.2f);
            foreach (int side in Sides)
                if (!flies) m.Limb("blue", new(side * 2, 2, 1), new(side * 1.6f, .4f, -5), 1.5f, .7f, -.1f);
                else
                    for (int feather = 0; feather < 3; feather++)
                        m.Limb("blue", new(side, 2, 0), new(side * 11 * MathF.Cos(p.Flare), 2 + 11 * MathF.Sin(p.Flare), 1 - feather * 2.6f), 1.9f, .7f, -.18f);
            m.Bone(new(0, 5, 3), 0, -p.Look, 0, () =>
            {
                m.Ball("blue", Vector3.Zero, 2.2f, -.24f).Glossy(.25f);
                m.Limb("bone", new(0, 0, 2), new(0, -.8f, 5.6f), 1, .4f, .3f);
                m.Mark(new(-1.8f, .6f, .8f), "x");
            });
        });
        return m;
    }
}
