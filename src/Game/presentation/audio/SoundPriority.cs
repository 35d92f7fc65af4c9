namespace Sounds;

/// <summary>The place of a sound among all that play, the lowest number first. It is free again when the sound has ended.</summary>
public struct SoundPriority
{
    private const int MinPriority = 1;                              // 0 is the music's
    private const int DefaultPriority = 128;                        // when all are taken
    private static readonly bool[] priorities = new bool[255];

    private float left;

    /// <summary>0 while it holds none.</summary>
    public int slot { get; private set; }

    /// <param name="seconds">Game time after which the sound is over.</param>
    public void Take(float seconds)
    {
        Release();
        int free = Array.IndexOf(priorities, false, MinPriority);
        (slot, left) = (free > 0 ? free : DefaultPriority, seconds);
        priorities[slot] = true;
    }

    public void Release()
    {
        priorities[slot] = false;
        slot = 0;
    }

    public void Pass(float seconds)
    {
        if (slot > 0 && (left -= seconds) <= 0) Release();
    }

    [Reset]
    private static void Reset() => Array.Clear(priorities);
}
