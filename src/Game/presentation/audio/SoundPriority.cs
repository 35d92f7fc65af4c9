namespace Sounds;

/// <summary>The place of a sound among all that play, the lowest number first. It is free again when the sound has ended.</summary>
public struct SoundPriority
{
    private const int MinPriority = 1;                              // 0 is the music's
    private const int DefaultPriority = 128;                        // when all are taken
    private static readonly bool[] priorities = new bool[255];

    private float priorityTimer;                                    // seconds left

    /// <summary>0 while it holds none.</summary>
    public int slot { get; private set; }

    /// <param name="seconds">Game time after which the sound is over.</param>
    public void TakePriority(float seconds)
    {
        ReleasePriority();
        slot = GetLowestPriority();
        priorityTimer = seconds;
        priorities[slot] = true;
    }

    public void ReleasePriority()
    {
        priorities[slot] = false;
        slot = 0;
    }

    public void Pass(float seconds)
    {
        if (slot > 0 && (priorityTimer -= seconds) <= 0) ReleasePriority();
    }

    private static int GetLowestPriority() => Array.IndexOf(priorities, false, MinPriority) is > 0 and var free ? free : DefaultPriority;

    [Reset]
    private static void Reset() => Array.Clear(priorities);
}
