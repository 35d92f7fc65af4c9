namespace Engine;

/// <summary>Which of the three clocks something runs on.</summary>
public enum ClockKind
{
    /// <summary>Scaled; stands still in pause.</summary>
    Game,

    /// <summary>Frame time without scale.</summary>
    Frame,

    /// <summary>Real time, which also runs on while frames are late.</summary>
    Real,
}

/// <summary>
/// The time of the current frame on each clock. The scale follows from holds: pause, frozen time and slow motion each have their own,
/// so that the end of one never lifts another.
/// </summary>
public static class Clock
{
    private const float LongestFrame = 1 / 3f;                      // seconds; a longer one, as after a suspended window, counts as this
    private static readonly List<(object Owner, float Scale, bool OutlivesScene)> holds = [];
    private static double game, frame, real;

    public static float now => (float)game;
    public static float delta { get; private set; }

    /// <summary>The length of the frame in sixtieths of a second. Numbers that hold for a frame at 60 a second are multiplied by it.</summary>
    public static float sixtieths => delta * 60;

    public static float frameNow => (float)frame;
    public static float frameDelta { get; private set; }

    /// <summary>The same without scale.</summary>
    public static float frameSixtieths => frameDelta * 60;

    public static float realNow => (float)real;
    public static int frameCount { get; private set; }

    /// <summary>The smallest scale that anyone holds, 1 without holds.</summary>
    public static float scale { get; private set; } = 1;

    /// <summary>A window has stopped the game, or another program's has the focus. Stops that are part of play, such as a god's stare, don't count.</summary>
    public static bool isPaused => holds.Exists(static h => h is { Scale: 0, OutlivesScene: true });

    public static float NowOn(ClockKind clock) => clock switch { ClockKind.Game => now, ClockKind.Frame => frameNow, ClockKind.Real => realNow };

    public static float DeltaOn(ClockKind clock) => clock == ClockKind.Game ? delta : frameDelta;

    /// <summary>Sets the time scale that this owner asks for; 1 releases the hold.</summary>
    /// <param name="outlivesScene">For stops that are no part of play.</param>
    public static void Hold(object owner, float scale, bool outlivesScene = false)
    {
        holds.RemoveAll(h => ReferenceEquals(h.Owner, owner));
        if (scale != 1) holds.Add((owner, scale, outlivesScene));
        FindScale();
    }

    public static void Release(object owner) => Hold(owner, 1);

    /// <summary>Ends the holds whose owners go with their scene.</summary>
    internal static void ReleaseSceneHolds()
    {
        holds.RemoveAll(h => !h.OutlivesScene);
        FindScale();
    }

    internal static void Advance(float seconds)
    {
        frameCount++;
        real += seconds;
        frameDelta = MathF.Min(seconds, LongestFrame);
        frame += frameDelta;
        delta = frameDelta * scale;
        game += delta;
    }

    private static void FindScale() => scale = holds.Count == 0 ? 1 : holds.Min(h => h.Scale);

    /// <summary>Resets the clocks. Scene loads don't: game time runs on across them.</summary>
    [Reset]
    private static void Reset()
    {
        holds.Clear();
        game = 0;
        frame = 0;
        real = 0;
        scale = 1;
        frameCount = 0;
        delta = 0;
        frameDelta = 0;
    }
}
