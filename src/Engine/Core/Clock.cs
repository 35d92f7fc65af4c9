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

    public static float Now => (float)game;
    public static float Delta { get; private set; }
    public static float FrameNow => (float)frame;
    public static float FrameDelta { get; private set; }
    public static float RealNow => (float)real;
    public static int FrameCount { get; private set; }

    /// <summary>The smallest scale that anyone holds, 1 without holds.</summary>
    public static float Scale { get; private set; } = 1;

    public static float NowOn(ClockKind clock) => clock switch { ClockKind.Game => Now, ClockKind.Frame => FrameNow, ClockKind.Real => RealNow };

    public static float DeltaOn(ClockKind clock) => clock == ClockKind.Game ? Delta : FrameDelta;

    /// <summary>Sets the time scale that this owner asks for; 1 releases the hold.</summary>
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
        FrameCount++;
        real += seconds;
        FrameDelta = MathF.Min(seconds, LongestFrame);
        frame += FrameDelta;
        Delta = FrameDelta * Scale;
        game += Delta;
    }

    private static void FindScale() => Scale = holds.Count == 0 ? 1 : holds.Min(h => h.Scale);

    /// <summary>Resets the clocks. Scene loads don't: game time runs on across them.</summary>
    [Reset]
    private static void Reset()
    {
        holds.Clear();
        game = 0;
        frame = 0;
        real = 0;
        Scale = 1;
        FrameCount = 0;
        Delta = 0;
        FrameDelta = 0;
    }
}
