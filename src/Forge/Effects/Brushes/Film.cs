using Engine;

namespace Forge;

/// <summary>A short animation that plays once by itself, for short-lived effects.</summary>
/// <param name="Milliseconds">How long each frame stays; the last length serves all further frames.</param>
internal sealed record Film(string Name, int Frames, params int[] Milliseconds)
{
    public bool Loops { get; init; }

    /// <summary>Events that are raised when a frame begins and when the animation ends.</summary>
    public (int Frame, string Name)[] Events { get; init; } = [];
    public string[] End { get; init; } = [];

    /// <summary>Names another film whose sprites this one reuses.</summary>
    public string? Like { get; init; }

    public ClipData Clip() => new()
    {
        loop = Loops,
        frames = [.. Enumerable.Range(0, Frames).Select(i => new FrameData
        {
            sprite = $"Effects/{Like ?? Name}_{i}",
            seconds = Milliseconds[Math.Min(i, Milliseconds.Length - 1)] / 1000f,
            events = [.. Events.Where(e => e.Frame == i).Select(e => e.Name)],
            endEvents = i == Frames - 1 ? [.. End] : [],
        })],
    };
}

internal static class Films
{
    /// <summary>Adds the sprites of a film and a look that plays them.</summary>
    /// <param name="draw">Draws the frame of that number.</param>
    /// <param name="foot">The point of the picture that lies on the effect's place; its middle if not given.</param>
    public static void Add(this Sketchbook book, Film film, Func<int, Picture> draw, (int X, int Y)? foot = null)
    {
        var (x, y) = foot ?? Middle(draw(0));
        book.AddFrames(film.Name, film.Frames, x, y, draw);
        book.Add(film);
    }

    /// <summary>Adds numbered sprites without a look.</summary>
    public static void AddFrames(this Sketchbook book, string name, int frames, int footX, int footY, Func<int, Picture> draw)
    {
        for (int i = 0; i < frames; i++)
        {
            int frame = i;
            book.Add($"Effects/{name}_{frame}", footX, footY, () => draw(frame));
        }
    }

    /// <summary>Adds only the look; its sprites are those of another film.</summary>
    public static void Add(this Sketchbook book, Film film)
    {
        var look = new LookData { clips = { ["Play"] = film.Clip() } };
        look.rows.Add(new() { kind = ParameterKind.Always, clip = "Play", group = "Play" });
        book.Look($"Effects/{film.Name}", look);
    }

    private static (int X, int Y) Middle(Picture picture) => (picture.Width / 2, picture.Height / 2);
}
