namespace Engine;

public enum FingerPhase { Began, Held, Ended }

/// <summary>One finger on the screen; it is reported once more, as ended, in the frame after it left.</summary>
public readonly record struct Finger(int id, Vector2 position, FingerPhase phase);

/// <summary>Fingers. In touch mode the mouse is one of them while its left button is held.</summary>
public static partial class Devices
{
    internal const int MouseFinger = 0;
    private static readonly List<Finger> fingerList = [], lastFingers = [];

    /// <summary>True in touch mode; set by the host at start-up.</summary>
    public static bool isTouch;

    public static IReadOnlyList<Finger> fingers => fingerList;

    private static void TakeFingers(InputSnapshot snapshot)
    {
        lastFingers.Clear();
        lastFingers.AddRange(fingerList);
        fingerList.Clear();
        if (hasFocus)
        {
            if (isTouch && buttons.IsDown(PointerButton.Left) && !snapshot.fingers.ContainsKey(MouseFinger)) Touch(MouseFinger, snapshot.pointer);
            if (snapshot.fingers.Count > 0)                         // to look through an empty one leaves garbage, too
                foreach (var (id, at) in snapshot.fingers) Touch(id, at);
        }
        foreach (var last in lastFingers)
            if (last.phase != FingerPhase.Ended && !IsOnScreen(fingerList, last.id)) fingerList.Add(last with { phase = FingerPhase.Ended });
    }

    private static void Touch(int id, Vector2 at) => fingerList.Add(new(id, at, IsOnScreen(lastFingers, id) ? FingerPhase.Held : FingerPhase.Began));

    private static bool IsOnScreen(List<Finger> among, int id)
    {
        foreach (var finger in among) if (finger.id == id && finger.phase != FingerPhase.Ended) return true;
        return false;
    }
}
