namespace Engine;

/// <summary>What the player is using.</summary>
public enum DeviceKind { KeyboardAndMouse, Controller, Touch }

/// <summary>
/// Keyboard, pointer, fingers and controllers as they are in this frame. Pressed and released hold for exactly one frame
/// and are the same for whoever asks.
/// </summary>
public static partial class Devices
{
    private static readonly Held<Key> keys = new();
    private static readonly Held<PointerButton> buttons = new();
    private static InputSnapshot? fed;

    /// <summary>The system's pointer should stay in place and out of sight; it still reports movement.</summary>
    public static bool isPointerLocked;

    /// <summary>The game draws a pointer of its own.</summary>
    public static bool isPointerHidden;

    public static bool HasFocus { get; private set; } = true;

    /// <summary>Pixels of the window from its upper left corner.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>Since the last frame, also while the pointer is locked.</summary>
    public static Vector2 PointerMove { get; private set; }

    /// <summary>Notches in this frame, away from the user is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Notches in the frame before: one turn over several frames is one turn.</summary>
    public static float LastWheel { get; private set; }

    /// <summary>Text typed in this frame, with '\b' for Backspace and '\r' for Return, repeated while the key is held.</summary>
    public static string Text { get; private set; } = "";

    public static bool IsDown(Key key) => keys.IsDown(key);
    public static bool WasDown(Key key) => keys.WasDown(key);
    public static bool WasPressed(Key key) => keys.WasPressed(key);
    public static bool WasReleased(Key key) => keys.WasReleased(key);

    /// <summary>Consumes this frame's press of a key; later callers see the key only as held.</summary>
    public static bool TakePress(Key key) => keys.TakePress(key);

    public static bool IsDown(PointerButton button) => buttons.IsDown(button);
    public static bool WasDown(PointerButton button) => buttons.WasDown(button);
    public static bool WasPressed(PointerButton button) => buttons.WasPressed(button);
    public static bool WasReleased(PointerButton button) => buttons.WasReleased(button);

    /// <summary>The key that went down in this frame, or <see cref="Key.None"/>. Left and right modifiers are told apart.</summary>
    public static Key PressedKey => keys.FirstPressed() ?? Key.None;

    /// <summary>Any key, button, control or finger went down in this frame.</summary>
    public static bool IsAnythingPressed =>
        keys.FirstPressed() != null || buttons.FirstPressed() != null || ActiveController.FirstPressed() != null
            || fingers.Exists(static f => f.Phase == FingerPhase.Began);

    /// <summary>Sets the input that the following frames read.</summary>
    public static void Feed(InputSnapshot snapshot) => fed = snapshot;

    internal static void Begin()
    {
        var snapshot = fed ??= new();
        bool hadFocus = HasFocus;
        HasFocus = snapshot.hasFocus;
        TakeKeys(snapshot);
        TakePointer(snapshot);
        TakeControllers(snapshot);
        snapshot.ForgetMoments();
        FindLastUsed();
        if (hadFocus != HasFocus) Guard(App.RaiseFocus, HasFocus);
    }

    private static void TakeKeys(InputSnapshot snapshot)
    {
        var now = keys.Turn();
        Text = HasFocus ? snapshot.text : "";
        if (!HasFocus) return;
        now.UnionWith(snapshot.keys);
        for (var either = Key.Shift; either <= Key.Control; either++)
            if (now.Contains(either + (Key.LeftShift - Key.Shift)) || now.Contains(either + (Key.RightShift - Key.Shift))) now.Add(either);
    }

    private static void TakePointer(InputSnapshot snapshot)
    {
        var now = buttons.Turn();
        if (HasFocus) now.UnionWith(snapshot.buttons);
        LastWheel = Wheel;
        (PointerMove, Wheel) = HasFocus ? (snapshot.pointerMove, snapshot.wheel) : (Vector2.Zero, 0);
        TakeFingers(snapshot);
        if (!isTouch || now.Contains(PointerButton.Left)) Pointer = snapshot.pointer;
    }

    [Reset]
    private static void Reset()
    {
        keys.Clear();
        buttons.Clear();
        fed = null;
        HasFocus = true;
        isPointerLocked = false;
        isPointerHidden = false;
        isTouch = false;
        Pointer = Vector2.Zero;
        PointerMove = Vector2.Zero;
        Wheel = 0;
        LastWheel = 0;
        Text = "";
        ResetControllers();
    }
}
