using Engine;

namespace Forge;

/// <summary>
/// The way out of a zone: a ring of stones in the floor. The trigger "Activate" tears it open, "SetToLoop" shows it open at once.
/// It lies flat; its pivot is its middle.
/// </summary>
public sealed class ExitPortal() : Family(Page.Scene)
{
    private const string Portal = "Props/ExitPortal";
    private const int Width = 76, Height = 60, Opening = 8, Turning = 8;
    private const float Squash = .72f, Well = 23, Stones = 34, OpeningSeconds = .1f, TurningSeconds = .09f;

    public override void Fill(Sketchbook book)
    {
        book.Frames(Portal, Width / 2, Height / 2, 1 + Opening + Turning, frame =>
            frame <= Opening ? Draw((float)frame / Opening, frame / (float)Turning) : Draw(1, (frame - Opening) / (float)Turning));
        book.Look(Portal, new()
        {
            rows =
            {
                new() { kind = ParameterKind.Trigger, parameter = "Activate", clip = "Activate", next = "Loop" },
                new() { kind = ParameterKind.Trigger, parameter = "SetToLoop", clip = "Loop" },
                new() { clip = "Idle" },
            },
            clips =
            {
                ["Activate"] = PropBook.Clip(Portal, 2, Opening, OpeningSeconds, end: "OnOpenComplete"),
                ["Loop"] = PropBook.Clip(Portal, 2 + Opening, Turning, TurningSeconds, loop: true),
                ["Idle"] = PropBook.Clip(Portal, 1, 1, 1),
            },
        });
    }

    /// <param name="time">One turn of the whirl from 0 to 1; it has three arms, so a third of a turn repeats.</param>
    private static Picture Draw(float open, float time) => Picture.Of(Width, Height, (x, y) =>
    {
        float dx = x - Width / 2f + .5f;
        float dy = (y - Height / 2f + .5f) / Squash;
        float away = MathF.Sqrt(dx * dx + dy * dy);
        float angle = MathF.Atan2(dy, dx) / MathF.Tau + .5f;
        if (away > Stones) return 0;
        if (away > Well) return Stone(x, y, away, angle, open, dy > 0);
        float edge = Well * open;
        if (away > edge) return Cover(x, y, away, angle, open, edge);
        float arm = angle * 3 + away / 13 - time + (Noise.Smooth(dx / 5, dy / 5, 3) - .5f) * .3f;
        float crest = 1 - MathF.Abs(arm - MathF.Floor(arm) - .5f) * 2, depth = away / Well;
        int step = (int)Math.Clamp(crest * 3.4f * (.35f + depth * .85f) + (edge - away < 1.5f ? 1.5f : 0), 0, 5);
        return depth < .16f || step == 0 ? Picture.Solid | Palette.Ink : Picture.Glowing | Palette.Of("sea", step);
    });

    private static uint Stone(int x, int y, float away, float angle, float open, bool near)
    {
        const int count = 12;
        float place = angle * count % 1, rim = MathF.Min(away - Well, Stones - away);
        if (rim < 1 || place < .1f) return Picture.Solid | Palette.Ink;
        bool rune = MathF.Abs(away - 28.5f) < 2.2f && place is > .4f and < .75f && Noise.At(x, y, 6) > .42f;
        if (rune) return open > angle ? Picture.Glowing | Palette.Of("sea", 4) : Floors.Tone("stone", 1);
        int step = away - Well < 3 ? near ? 4 : 1 : Stones - away < 3 ? near ? 1 : 4 : 3;
        return Floors.Tone("stone", Noise.Cloud(x / 5f, y / 5f, 9) > .6f ? Math.Max(1, step - 1) : step);
    }

    /// <summary>The slab over the well breaks from the middle.</summary>
    private static uint Cover(int x, int y, float away, float angle, float open, float edge)
    {
        float crack = MathF.Abs((angle * 7 + Noise.Smooth(away / 5, angle * 9, 2) * .6f) % 1 - .5f) * away;
        if (crack < .9f) return open > 0 && away < edge + 7 ? Picture.Glowing | Palette.Of("sea", 4) : Floors.Tone("stone", 0);
        return Floors.Tone("stone", Well - away < 2 ? 0 : Noise.Cloud(x / 6f, y / 5f, 14) > .55f ? 2 : 1);
    }
}
