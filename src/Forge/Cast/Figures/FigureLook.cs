using Engine;

namespace Forge;

/// <summary>One clip of a figure that a scene moves, and what plays it.</summary>
internal sealed record FigureClip(ParameterKind Kind, string Parameter, Motion Motion)
{
    /// <summary>The event at its end. A clip that has one plays once.</summary>
    public string? Ends { get; init; }

    /// <summary>The motion that follows it. A clip that has one plays once.</summary>
    public string? Next { get; init; }

    /// <summary>Heard as it begins.</summary>
    public string? Sound { get; init; }

    /// <summary>Its feet are heard.</summary>
    public bool Steps { get; init; }

    public static FigureClip Rest(Motion motion) => new(ParameterKind.Always, "", motion);

    public static FigureClip Running(string parameter, ParameterKind kind = ParameterKind.Flag) => new(kind, parameter, HeroMotions.Run) { Steps = true };
}

internal static class FigureLook
{
    private static readonly int[] Footfalls = [1, 4];               // frames of a gait

    /// <summary>The first clip whose parameter is set plays.</summary>
    public static void AddFigure(this Sketchbook book, string name, Biped body, params FigureClip[] clips) =>
        book.AddFigure(name, pose => body.Build(pose, Staging.Side), Staging.Side.Yaw, clips);

    public static void AddFigure(this Sketchbook book, string name, Func<Pose, Model> build, float yaw, params FigureClip[] clips)
    {
        var actor = new Actor(book, name, build);
        var look = new LookData();
        foreach (var wanted in clips)
        {
            var clip = look.clips[wanted.Motion.Name] = actor.Clip(wanted.Motion, yaw);
            clip.frames[0].sound = wanted.Sound;
            clip.loop = wanted is { Ends: null, Next: null };
            if (wanted.Ends != null) clip.frames[^1].endEvents.Add(wanted.Ends);
            if (wanted.Steps) foreach (int frame in Footfalls) clip.frames[frame].sound = "Walks/Feet";
            look.rows.Add(new() { kind = wanted.Kind, parameter = wanted.Parameter, clip = wanted.Motion.Name, next = wanted.Next });
        }
        book.Look(name, look);
    }
}
