using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>The spirit of the parlour and the spectators of the stalls.</summary>
internal sealed class Bystanders() : Family(Page.Scene)
{
    private static readonly Staging Front = new("", -.35f, Face: .1f);

    private static readonly Motion
        Sip = new("Sip", 450, 450, 450, 450, 160, 160, 700, 160)
        {
            { p => ref p.Bob, 0, 1, 2, 1, 0, 0, 1, 1 },
            { p => ref p.ArmRight, .4f, .4f, .4f, .4f, .7f, 1, 1.1f, .7f },
            { p => ref p.ElbowRight, 1.1f, 1.1f, 1.1f, 1.1f, 1.5f, 1.9f, 2.2f, 1.5f },
            { p => ref p.SpreadRight, .5f },
            { p => ref p.Jaw, 0, 0, 0, 0, 0, 1, 1, 0 },
        },
        Watch = new("Watch", 700, 500, 700, 500) { { p => ref p.Bob, 0, 0, -1, -1 } },
        Stare = new(Watch, "Stare", 900, 600, 900, 600) { { p => ref p.Tilt, 0, .1f, .18f, .1f } };

    public override void Fill(Sketchbook book)
    {
        var guest = new Biped
        {
            Skin = new("bone", .3f), Top = new("sea", .12f), Legless = true, Head = 4.4f, Chest = 4.4f, Belly = 4.8f, Leg = 14, Torso = 10, Arm = 11, Droop = 0,
            OnHead = (m, p) =>
            {
                foreach (int side in Sides) m.Ball("sea", new(side * 4, 0, -.6f), new Vector3(1.3f, 2.2f, 2.4f), .3f);
                m.Stamp(new(0, -.6f, 4.3f), Vector3.UnitZ, [".H..H.", ".H..H.", "......", "JJJJJJ", p.Jaw > 0 ? "J.GG.J" : "J....J"], inset: 0);
            },
            OnBody = (m, p) =>
            {
                m.Cone("bone", new(0, 6, 4.2f), 3.6f, 1, 3.2f, squash: .4f, lit: .4f);
                foreach (int side in Sides)
                    m.Rod("sea", 2.4f, .6f, .2f, new(side * 2.2f, -1, 0), new(side * 2.2f, -5, 0), new(side * 2 + Pose.Wave(p.Time * 2), -8.5f, 0));
            },
            Holds = new((m, _) =>
            {
                m.Limb("stone", Vector3.Zero, new(0, 0, 5), .6f, .6f, .55f);
                m.Ball("stone", new(0, 0, 6), 1.5f, .6f);
            }),
        };
        book.AddFigure("Figures/Spirit", pose => Luminous(guest.Build(pose, Front)), Front.Yaw, FigureClip.Rest(Sip));
        var sips = book.Looks["Figures/Spirit"].clips[Sip.Name].frames;
        sips[4].events.Add("BeginInvisibility");                    // he thins while the soup goes down
        sips[^1].events.Add("EndInvisibility");
        book.AddFigure("Figures/Spectator", Spectator, 0, new(ParameterKind.Flag, "Stares", Stare), FigureClip.Rest(Watch));
    }

    private static Model Luminous(Model m)
    {
        foreach (var part in m.Parts) part.Glowing(part.Ramp == "sea" ? .55f : .85f);
        return m;
    }

    /// <summary>Seen from behind, over the back of his seat. One who stares has turned only his head.</summary>
    private static Model Spectator(Pose p)
    {
        var m = new Model();
        m.Ball("red", new(0, 9, 0), new Vector3(7.4f, 8, 4), -.12f).Textured(.12f);
        m.Ring("bone", new(0, 15, .6f), 4, 1.2f, .15f);
        m.Bone(new(0, 20 + p.Bob, 1), 0, 0, p.Tilt, () =>
        {
            bool stares = p.Motion == Stare.Name;
            m.Hood(p, Garb.Robe with { Lit = 0 }, point: new(stares ? 3 : -2, 8, stares ? -5 : 3));
            if (stares)
            {
                m.Ball("bone", new(0, 0, .4f), 3.9f, .1f);
                m.Sleeper(p);
            }
            else m.Limb("gold", new(-2, 8, 3), new(-4, 4, 5), .6f, 1.2f, .2f);
        });
        return m;
    }
}
