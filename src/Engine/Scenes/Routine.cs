using System.Collections;

namespace Engine;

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
