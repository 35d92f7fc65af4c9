namespace Sounds;

/// <summary>Each playing source holds a priority slot of its own. When voices run out, the sound with the highest number falls silent.</summary>
public sealed partial class AudioSourceObject
{
    private const int MinPriority = 1;                              // 0 is the music's
    private const int DefaultPriority = 128;                        // when all are taken
    private static readonly bool[] priorities = new bool[255];

    private float priorityTimer;                                    // seconds of game time until the slot is free

    /// <summary>The slot that it holds, or 0 for none.</summary>
    public int clipPriority { get; private set; }

    public static int GetLowestPriority() => Array.IndexOf(priorities, false, MinPriority) is > 0 and var free ? free : DefaultPriority;

    public static void TakePriority(int slot) => priorities[slot] = true;

    public static void ReleasePriority(int slot) => priorities[slot] = false;

    private void TakeSlot(float seconds)
    {
        ReleaseSlot();
        AudioSource.priority = clipPriority = GetLowestPriority();
        TakePriority(clipPriority);
        priorityTimer = seconds;
    }

    private void ReleaseSlot()
    {
        ReleasePriority(clipPriority);
        clipPriority = 0;
    }

    private void RunPriorityTimer()
    {
        if (clipPriority == 0) return;
        priorityTimer -= Clock.delta;
        if (priorityTimer <= 0) ReleaseSlot();
    }

    [Reset]
    private static void Reset() => Array.Clear(priorities);
}
