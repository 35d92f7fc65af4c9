using System.Diagnostics;

namespace Desktop;

/// <summary>Measures frames, and waits when they come faster than allowed.</summary>
internal sealed class FramePace
{
    private static readonly TimeSpan CoarsestSleep = TimeSpan.FromMilliseconds(2);
    private readonly Stopwatch clock = Stopwatch.StartNew();
    private TimeSpan last;

    /// <summary>Waits for the next frame and returns the seconds since the one before.</summary>
    /// <param name="limit">Frames a second at most; 0 for no limit.</param>
    public float Next(int limit)
    {
        if (limit > 0)
        {
            var due = last + TimeSpan.FromSeconds(1.0 / limit);
            while (due - clock.Elapsed > CoarsestSleep) Thread.Sleep(1);
            while (clock.Elapsed < due) Thread.SpinWait(20);
        }
        var now = clock.Elapsed;
        float seconds = (float)(now - last).TotalSeconds;
        last = now;
        return seconds;
    }
}
