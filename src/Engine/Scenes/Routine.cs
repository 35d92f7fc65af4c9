using System.Collections;

namespace Engine;

/// <summary>The waits that a routine may yield, besides null (one frame), another routine, or an enumerator.</summary>
public sealed class Wait
{
    internal enum Kind { Frames, Seconds, EndOfFrame, Until }

    internal readonly Kind kind;
    internal readonly float amount;
    internal readonly ClockKind clock;
    internal readonly Func<bool>? condition;

    private Wait(Kind kind, float amount = 0, ClockKind clock = ClockKind.Game, Func<bool>? condition = null)
    {
        this.kind = kind;
        this.amount = amount;
        this.clock = clock;
        this.condition = condition;
    }

    public static readonly Wait EndOfFrame = new(Kind.EndOfFrame);
    public static Wait Frames(int count) => new(Kind.Frames, count);
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);
    public static Wait RealSeconds(float seconds) => new(Kind.Seconds, seconds, ClockKind.Frame);
    public static Wait Until(Func<bool> condition) => new(Kind.Until, condition: condition);

    /// <summary>A routine that waits for this, and then acts.</summary>
    public IEnumerator Then(Action? action)
    {
        yield return this;
        action?.Invoke();
    }
}

/// <summary>
/// Work spread over frames, written in the order in which it happens. It ends for good when it is stopped or its object is switched off;
/// what it holds in a <c>using</c> is given back however it ends.
/// </summary>
public sealed class Routine
{
    private static readonly List<Routine> all = [];

    private readonly Component owner;
    private readonly Stack<IEnumerator> steps = new();
    private Wait? wait;
    private Routine? awaited;
    private float due;
    private int dueFrame;
    private bool isInside;

    public bool isDone { get; private set; }

    private Routine(Component owner, IEnumerator first)
    {
        this.owner = owner;
        steps.Push(first);
    }

    internal static Routine Start(Component owner, IEnumerator first)
    {
        var routine = new Routine(owner, first);
        if (!owner.Object.isActiveInScene || !owner.exists)
        {
            routine.Stop();
            return routine;
        }
        (owner.routines ??= []).Add(routine);
        all.Add(routine);
        routine.Continue();
        return routine;
    }

    /// <summary>Ends it without running what would have followed. May be called from inside.</summary>
    public void Stop()
    {
        if (isDone) return;
        isDone = true;
        owner.routines?.Remove(this);
        if (!isInside) GiveBack();
    }

    internal static void RunDue(bool atEnd)
    {
        int count = all.Count;                                      // who starts now has had its first piece
        for (int i = 0; i < count; i++)
        {
            var routine = all[i];
            if (!routine.owner.exists) routine.Stop();
            if (!routine.isDone && routine.wait?.kind == Wait.Kind.EndOfFrame == atEnd) routine.ContinueIfDue();
        }
        if (atEnd) all.RemoveAll(static r => r.isDone);
    }

    private void ContinueIfDue()
    {
        try
        {
            if (IsDue()) Continue();
        }
        catch (Exception fault)                                     // of the condition it waits for
        {
            Log.Exception(fault);
            Stop();
        }
    }

    private bool IsDue()
    {
        if (awaited != null) return awaited.isDone;
        if (wait == null) return Clock.frameCount >= dueFrame;
        return wait.kind switch
        {
            Wait.Kind.Frames => Clock.frameCount >= dueFrame,
            Wait.Kind.Seconds => Clock.NowOn(wait.clock) >= due,
            Wait.Kind.EndOfFrame => true,
            Wait.Kind.Until => wait.condition!(),
        };
    }

    private void Continue()
    {
        wait = null;
        awaited = null;
        isInside = true;
        try
        {
            while (!isDone && steps.TryPeek(out var current))
            {
                if (!current.MoveNext())
                {
                    (steps.Pop() as IDisposable)?.Dispose();
                    continue;
                }
                if (isDone || !Take(current.Current)) break;
            }
            if (steps.Count == 0) Stop();
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
            Stop();
        }
        isInside = false;
        if (isDone) GiveBack();
    }

    /// <summary>Records what a routine yielded; returns true when it continues at once.</summary>
    private bool Take(object? yielded)
    {
        switch (yielded)
        {
            case IEnumerator more:
                steps.Push(more);
                return true;
            case Routine other:
                awaited = other;
                return other.isDone;
            case Wait asked:
                wait = asked;
                due = Clock.NowOn(asked.clock) + asked.amount;
                dueFrame = Clock.frameCount + Math.Max(1, (int)asked.amount);
                return false;
            case null:
                dueFrame = Clock.frameCount + 1;
                return false;
            default:
                throw new InvalidOperationException($"A routine can't wait for {yielded}");
        }
    }

    private void GiveBack()
    {
        while (steps.TryPop(out var open))
            try { (open as IDisposable)?.Dispose(); }
            catch (Exception fault) { Log.Exception(fault); }
    }

    [Reset]
    private static void Reset() => all.Clear();
}

/// <summary>Changes something smoothly over a time and ends exactly at the end.</summary>
public static class Tween
{
    /// <param name="change">Gets the share of the time that has passed, 0 to 1; 1 comes exactly once, last.</param>
    public static Routine Run(Component owner, float seconds, Action<float> change, ClockKind clock = ClockKind.Game, Action? end = null) =>
        owner.StartRoutine(Steps(seconds, change, clock, end));

    /// <summary>Rises with the time from 0 to the length, falls back to 0, and so on.</summary>
    public static float PingPong(float time, float length) => length - MathF.Abs(time % (2 * length) - length);

    /// <summary>The same as <see cref="Run"/> as steps, to be awaited inside a routine.</summary>
    public static IEnumerator Steps(float seconds, Action<float> change, ClockKind clock = ClockKind.Game, Action? end = null)
    {
        for (float passed = 0; passed < seconds; passed += Clock.DeltaOn(clock))
        {
            change(passed / seconds);
            yield return null;
        }
        change(1);
        end?.Invoke();
    }
}
