using Engine;
using static Forge.Canvas;

namespace Forge;

/// <summary>The four heroes as they are found, without their weapons, and what holds them.</summary>
internal sealed class Captives() : Family(Page.Scene)
{
    private const int ShieldSize = 56, ShieldFrames = 8, FireFrames = 6;

    /// <summary>She leans on the bars and drums with her fingers.</summary>
    private static readonly Motion Loiter = new("Loiter", 500, 140, 140, 140, 500, 400)
    {
        { p => ref p.ArmRight, 1.5f, 1.6f, 1.5f, 1.6f, 1.5f },
        { p => ref p.ElbowRight, .9f },
        { p => ref p.SpreadLeft, .6f },
        { p => ref p.ElbowLeft, 1.2f },
        { p => ref p.Look, 0, 0, 0, 0, -.7f, -.3f },
        { p => ref p.Crouch, 0, .03f, 0, .03f, 0 },
    };

    private static readonly Motion Bound = new("Bound", 700, 500, 700, 200)
    {
        { p => ref p.Fall, 1.5f },
        { p => ref p.Nod, .2f, .3f, .2f, .55f },
        { p => ref p.Lean, 0, .05f, 0, .12f },
        { p => ref p.ArmLeft, p => ref p.ArmRight, 0 },
    };

    /// <summary>She sits up, gets to her feet and smooths her apron.</summary>
    private static readonly Motion Rise = new("Rise", 250, 200, 350, 140, 140, 200, 200, 300)
    {
        { p => ref p.Fall, 1.5f, 1.4f, 1.3f, .7f, .2f, 0 },
        { p => ref p.Lean, .2f, .7f, 1.2f, .9f, .5f, .2f, .2f, 0 },
        { p => ref p.Crouch, 0, 0, .1f, .4f, .3f, 0 },
        { p => ref p.ArmLeft, p => ref p.ArmRight, .3f, .9f, 1.4f, 1, .5f, .7f, .2f, 0 },
    };

    public override void Fill(Sketchbook book)
    {
        book.AddFigure("Captives/Thief", Unarmed(Thief.Body()), FigureClip.Running("Run"), FigureClip.Rest(Loiter));
        book.AddFigure("Captives/Professor", Unarmed(Professor.Body()), FigureClip.Running("Run"), FigureClip.Rest(Motions.Fidget));
        book.AddFigure("Captives/Witch", Roped(Unarmed(Witch.Body())),
            new(ParameterKind.Trigger, "Up", Rise) { Ends = "UpEnd" }, new(ParameterKind.Trigger, "UpIdle", Motions.Idle),
            FigureClip.Running("RunDownstairs", ParameterKind.Trigger), FigureClip.Running("Run", ParameterKind.Trigger), FigureClip.Rest(Bound));
        book.AddFigure("Captives/Ghoul", GhoulHero.Body(), FigureClip.Running("Run"), FigureClip.Rest(Motions.Idle));
        book.AddBiped("MovingNPC", GhoulHero.Body());
        AddShield(book);
        AddWitchfire(book);
    }

    private static Biped Unarmed(Biped body)
    {
        body.Holds = null;
        return body;
    }

    private static Biped Roped(Biped body)
    {
        body.OnBody += (m, p) =>
        {
            if (p.Motion == Bound.Name) foreach (int height in new[] { -4, 2, 6 }) m.Ring("wood", new(0, height, 0), 5, .9f, .3f);
        };
        return body;
    }

    private static void AddShield(Sketchbook book)
    {
        const string on = "Captives/Shield On", off = "Captives/Shield Off";
        book.Frames(on, ShieldSize / 2, ShieldSize - 10, ShieldFrames, frame => Bubble((float)frame / ShieldFrames, gone: 0));
        book.Frames(off, ShieldSize / 2, ShieldSize - 10, ShieldFrames, frame => Bubble(frame * .4f, (frame + 1f) / ShieldFrames));
        var falling = PropBook.Clip(off, 1, ShieldFrames, .14f, loop: false, "OnShieldOff");
        falling.frames[0].sound = "Professor/ShieldOff";
        book.Look("Captives/Shield", new()
        {
            rows = { new() { kind = ParameterKind.Trigger, parameter = "OnDisableShield", clip = "Off" }, new() { clip = "On" } },
            clips = { ["Off"] = falling, ["On"] = PropBook.Clip(on, 1, ShieldFrames, .09f, loop: true) },
        });
    }

    /// <summary>A rim with bands that climb through it. It dissolves from the top.</summary>
    private static Picture Bubble(float time, float gone) => Picture.Of(ShieldSize, ShieldSize, (x, y) =>
    {
        const float radius = ShieldSize / 2 - 1;
        float across = (x - radius - .5f) / radius, down = (y - radius - .5f) / radius, away = float.Hypot(across, down);
        if (away > 1 || (down + 1) / 2 + Noise.At(x / 2, y / 2) * .25f < gone * 1.2f) return 0;
        float band = (down - MathF.Sqrt(1 - away * away) * .3f + 2 + time * .66f) * 1.5f % 1;
        bool isGlint = away is > .68f and < .8f && across < -.25f && down < -.3f, isDot = (x + y) % 2 == 0;
        return away > .95f || isGlint ? Glow("blue", 4) : away > .85f && isDot ? Glow("blue", 3) : band < .08f && isDot ? Glow("blue", 3.6f) : 0;
    });

    private static void AddWitchfire(Sketchbook book)
    {
        const string name = "Captives/Witchfire";
        const int width = 64, height = 26;
        book.Frames(name, width / 2, height - 10, FireFrames, frame => Picture.Of(width, height, (x, y) =>
        {
            float flicker = Pose.Wave((float)frame / FireFrames + x / 8 * .37f), tongue = 1 - MathF.Abs(x % 8 - 3.5f - flicker * (height - y) / 14) / 4;
            float heat = tongue * (17 + flicker * 5) - (height - 2 - y);
            return heat < 0 || y == height - 1 && tongue < .6f ? 0 : Glow("sea", 2 + heat / 4);
        }));
        book.Look(name, new() { rows = { new() { clip = "Idle" } }, clips = { ["Idle"] = PropBook.Clip(name, 1, FireFrames, .1f, loop: true) } });
    }
}
