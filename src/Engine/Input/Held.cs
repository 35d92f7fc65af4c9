namespace Engine;

/// <summary>What is held in this frame and was in the one before.</summary>
internal sealed class Held<T> where T : struct, Enum
{
    private HashSet<T> now = [], before = [];

    public bool IsDown(T one) => now.Contains(one);

    /// <summary>In the frame before.</summary>
    public bool WasDown(T one) => before.Contains(one);
    public bool WasPressed(T one) => now.Contains(one) && !before.Contains(one);
    public bool WasReleased(T one) => !now.Contains(one) && before.Contains(one);

    /// <summary>True once for a press; from then on it counts as held since before.</summary>
    public bool TakePress(T one) => now.Contains(one) && before.Add(one);

    /// <summary>The first that went down in this frame, or none.</summary>
    public T? FirstPressed()
    {
        foreach (var one in now) if (!before.Contains(one)) return one;
        return null;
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
