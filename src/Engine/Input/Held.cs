namespace Engine;

/// <summary>Tracks which controls are held in this frame and in the previous one.</summary>
internal sealed class Held<T> where T : struct, Enum
{
    private HashSet<T> now = [], before = [];

    public bool IsDown(T one) => now.Contains(one);

    /// <summary>True when the control was held in the previous frame.</summary>
    public bool WasDown(T one) => before.Contains(one);
    public bool WasPressed(T one) => now.Contains(one) && !before.Contains(one);
    public bool WasReleased(T one) => !now.Contains(one) && before.Contains(one);

    /// <summary>Consumes a press: returns true once, and afterwards the control counts as held since the previous frame.</summary>
    public bool TakePress(T one) => now.Contains(one) && before.Add(one);

    /// <summary>The control counts as up in this frame.</summary>
    public void Forget(T one) => now.Remove(one);

    /// <summary>The first control that went down in this frame, or null.</summary>
    public T? FirstPressed()
    {
        foreach (var one in now) if (!before.Contains(one)) return one;
        return null;
    }

    public bool IsAnyDown(Func<T, bool> test)
    {
        foreach (var one in now) if (test(one)) return true;
        return false;
    }

    /// <summary>Begins a new frame, in which nothing is held yet.</summary>
    public HashSet<T> Turn()
    {
        (now, before) = (before, now);
        now.Clear();
        return now;
    }

    public void Clear()
    {
        now.Clear();
        before.Clear();
    }
}
