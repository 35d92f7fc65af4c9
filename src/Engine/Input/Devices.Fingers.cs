namespace Engine;

public enum FingerPhase { Began, Held, Ended }

/// <summary>One finger on the screen; it is reported once more, as ended, in the frame after it left.</summary>
public readonly record struct Finger(int id, Vector2 position, FingerPhase phase);

/// <summary>
/// Fingers. In touch mode the mouse is one of them while its left button is held, and one finger at a time is the pointer:
/// the first that no control on the screen takes, and after it has left the next one that comes down.
/// </summary>
public static partial class Devices
{
    private const int MouseFinger = 0;
    private static readonly List<Finger> fingerList = [], lastFingers = [];
    private static readonly HashSet<int> ignored = [];              // were on the screen as the focus went, and still are
    private static int? restingFinger;                              // came down where it may rest, and presses nothing

    /// <summary>True in touch mode; set by the host at start-up.</summary>
    public static bool isTouch;

    public static IReadOnlyList<Finger> fingers => fingerList;

    /// <summary>The id of the finger that is the pointer and holds its left button; null while there is none.</summary>
    internal static int? pointingFinger { get; private set; }

    /// <summary>A stick or ring on the screen holds this finger from now on, so the next that comes down can be the pointer.</summary>
    /// <param name="mayRest">It doesn't keep a window waiting that has opened by itself.</param>
    public static void GiveToControl(int finger, bool mayRest)
    {
        if (mayRest) restingFinger = finger;
        if (finger != pointingFinger) return;
        pointingFinger = null;
        buttons.Forget(PointerButton.Left);
    }

    private static void TakeFingers(InputSnapshot snapshot)
    {
        lastFingers.Clear();
        lastFingers.AddRange(fingerList);
        fingerList.Clear();
        bool isMouseHeld = isTouch && snapshot.buttons.Contains(PointerButton.Left);
        if (ignored.Count > 0) DropLifted(snapshot, isMouseHeld);
        if (hasFocus)
        {
            if (isMouseHeld) Touch(MouseFinger, snapshot.pointer);
            if (snapshot.fingers.Count > 0)                         // to look through an empty one leaves garbage, too
                foreach (var (id, at) in snapshot.fingers) Touch(id, at);
        }
        foreach (var last in lastFingers)
        {
            if (last.phase == FingerPhase.Ended || IsOnScreen(fingerList, last.id)) continue;
            fingerList.Insert(0, last with { phase = FingerPhase.Ended });      // so one that comes down finds the control free
            if (!hasFocus) ignored.Add(last.id);
        }
    }

    private static void DropLifted(InputSnapshot snapshot, bool isMouseHeld) =>
        ignored.RemoveWhere(id => id == MouseFinger ? !isMouseHeld : !snapshot.fingers.ContainsKey(id));

    /// <summary>A finger that rests elsewhere, as on a stick, doesn't take over: it would press what lies below it.</summary>
    private static void PointWithFinger(HashSet<PointerButton> held)
    {
        int? last = pointingFinger;
        pointingFinger = null;
        pointerMove = Vector2.Zero;
        held.Remove(PointerButton.Left);
        foreach (var (id, place, phase) in fingerList)
        {
            if (last == null ? phase != FingerPhase.Began : id != last || phase == FingerPhase.Ended) continue;
            pointingFinger = id;
            if (phase == FingerPhase.Held) pointerMove = place - pointer;
            pointer = place;
            held.Add(PointerButton.Left);
            return;
        }
    }

    private static void Touch(int id, Vector2 at)
    {
        if (ignored.Contains(id)) return;
        bool isHeld = IsOnScreen(lastFingers, id);
        if (!isHeld && id == restingFinger) restingFinger = null;
        fingerList.Add(new(id, at, isHeld ? FingerPhase.Held : FingerPhase.Began));
    }

    private static bool IsOnScreen(List<Finger> among, int id)
    {
        foreach (var finger in among) if (finger.id == id && finger.phase != FingerPhase.Ended) return true;
        return false;
    }

    private static void ResetFingers()
    {
        isTouch = false;
        fingerList.Clear();
        ignored.Clear();
        pointingFinger = null;
        restingFinger = null;
    }
}
