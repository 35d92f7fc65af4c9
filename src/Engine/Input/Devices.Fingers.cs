namespace Engine;

public enum FingerPhase { Began, Held, Ended }

/// <summary>One finger on the screen; it is reported once more, as ended, in the frame after it left.</summary>
public readonly record struct Finger(int Id, Vector2 Position, FingerPhase Phase);

/// <summary>Fingers. In touch mode the mouse is one of them while its left button is held.</summary>
public static partial class Devices
{
    private const int MouseFinger = 0;
    private static readonly List<Finger> fingers = [], lastFingers = [];

    /// <summary>True in touch mode; set by the host at start-up.</summary>
    public static bool isTouch;

    public static IReadOnlyList<Finger> Fingers => fingers;

    private static void TakeFingers(InputSnapshot snapshot)
    {
        lastFingers.Clear();
        lastFingers.AddRange(fingers);
        fingers.Clear();
        if (HasFocus)
        {
            if (isTouch && buttons.IsDown(PointerButton.Left) && !snapshot.fingers.ContainsKey(MouseFinger)) Touch(MouseFinger, snapshot.pointer);
            if (snapshot.fingers.Count > 0)                         // to look through an empty one leaves garbage, too
                foreach (var (id, at) in snapshot.fingers) Touch(id, at);
        }
        foreach (var last in lastFingers)
            if (last.Phase != FingerPhase.Ended && !fingers.Exists(f => f.Id == last.Id)) fingers.Add(last with { Phase = FingerPhase.Ended });
    }

    private static void Touch(int id, Vector2 at)
    {
        bool isKnown = lastFingers.Exists(f => f.Id == id && f.Phase != FingerPhase.Ended);
        fingers.Add(new(id, at, isKnown ? FingerPhase.Held : FingerPhase.Began));
    }
}
