using Engine;
using static Forge.Colossus;

namespace Forge;

/// <summary>The water that guards things in the Harbour Office: the curtain before the radio, and the dome over the priest.</summary>
internal sealed class HarbourWaters() : Family(Page.Scene)
{
    private const int Frames = 6, Width = 112, Height = 104, Foot = 10;
    private const int HalfCurtain = 38, PipeHeight = 68;            // pixels
    private const float HalfDome = 46, DomeHeight = 78, FrameSeconds = .09f;

    public override void Fill(Sketchbook book)
    {
        Add(book, "Arenas/Dagon/Curtain", new() { kind = ParameterKind.Flag, parameter = "Dry" }, 10, "Dagon/Dry", Curtain);
        Add(book, "Arenas/Dagon/Shield", new() { kind = ParameterKind.Trigger, parameter = "Hide" }, 20, "Dagon/Dome", Dome);
    }

    /// <summary>A look that flows until its row is set, and then runs out once.</summary>
    /// <param name="pixel">Gets x and y from the foot, the time within one round, and how far the water has gone, 0 to 1.</param>
    private static void Add(Sketchbook book, string name, AnimatorRow ends, int endFrames, string sound, Func<int, int, float, float, uint> pixel)
    {
        book.Frames(name, Width / 2, Height - Foot, Frames + endFrames, frame => Picture.Of(Width, Height,
            (x, y) => pixel(x - Width / 2, Height - Foot - y, frame % Frames / (float)Frames, Math.Max(0, frame + 1 - Frames) / (float)endFrames)));
        ends.clip = "End";
        var look = new LookData { rows = { ends, new() { clip = "Flow" } } };
        look.clips["End"] = PropBook.Clip(name, Frames + 1, endFrames, FrameSeconds);
        look.clips["End"].frames[0].sound = sound;
        look.clips["Flow"] = PropBook.Clip(name, 1, Frames, FrameSeconds, loop: true);
        book.Look(name, look);
    }

    /// <summary>A brass main with holes in it, on two standpipes.</summary>
    private static uint Curtain(int x, int y, float time, float gone)
    {
        float aside = MathF.Abs(x + .5f), side = MathF.Sign(x + .5f);
        if (Pipe(y - PipeHeight, aside % 15 < 2) is not 0 and var main && aside < HalfCurtain + 7) return main;
        if (y is >= 0 and < PipeHeight && Pipe((HalfCurtain + 3 - aside) * side, y % 22 < 3) is not 0 and var stand) return stand;
        if (aside >= HalfCurtain || y > PipeHeight * (1 - gone * gone) - gone * 8 * Noise.At(x, 1) || y < -6) return 0;

        float streak = Hides.Saw(MathF.Sqrt(MathF.Max(0, PipeHeight - y)) / 3.2f - time + Noise.At(x / 2, 2) * 3), foam = Noise.Smooth(x / 3f, time * 9, 3);
        if (gone < 1 && MathF.Abs(y) < 1 + foam * 4) return Veil(Palette.Of("blue", 4), .5f + foam * .45f, x, y);
        if (y < 0 || gone == 1) return 0;
        float body = .3f + .7f * Anatomy.Ease(aside + MathF.Abs(y - 46) * .5f, 14, 32);      // thin before the radio
        return streak > .72f && x % 2 == 0 ? Veil(Palette.Of("blue", 4), (streak - .1f) * body, x, y)
            : Veil(Palette.Of("blue", 3), (.16f + Noise.At(x / 2, 4) * .22f + streak * .14f) * body, x, y);
    }

    /// <param name="across">Pixels from its axis towards the light.</param>
    private static uint Pipe(float across, bool isJoint) => (MathF.Abs(across) - (isJoint ? 1 : 0)) switch
    {
        > 3.6f => 0,
        > 2.6f => Picture.Solid | Palette.Ink,
        _ => Tone("gold", .42f + across * .07f + (isJoint ? .1f : 0), 0, 0),
    };

    /// <summary>Ripples run down it. When it goes, it opens at the top and sinks into a ring.</summary>
    private static uint Dome(int x, int y, float time, float gone)
    {
        float across = (x + .5f) / HalfDome, floor = -7 * MathF.Sqrt(MathF.Max(0, 1 - across * across)), up = MathF.Max(0, y - 14) / (DomeHeight - 14);
        float away = MathF.Sqrt(across * across + up * up), level = (DomeHeight + 12) * (1 - gone) - 10 + 3 * MathF.Sin(x / 5f + time * MathF.Tau);
        if (away > 1 || y < floor || gone == 1 || gone > 0 && y > level + floor) return 0;
        if (away > .965f || y < floor + 1.5f || gone > 0 && y > level + floor - 2) return Veil(Palette.Of("sea", 4), .85f, x, y);
        if (away is > .76f and < .84f && across is > -.62f and < -.3f && up > .4f) return Veil(Palette.Of("sea", 5), .7f, x, y);
        float ripple = Hides.Saw((y - floor * 2) / 22f + time + .12f * MathF.Sin(x / 6f));
        return Veil(Palette.Of("sea", ripple > .9f ? 4 : 3), .1f + MathF.Pow(away, 5) * .4f + (ripple > .9f ? .18f : 0), x, y);
    }
}
