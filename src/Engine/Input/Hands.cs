namespace Engine;

/// <summary>Simulated input for tests and screenshots. It reaches the next frame by the same path as real devices.</summary>
public static class Hands
{
    private static InputSnapshot snapshot = new();

    /// <summary>Down in the next frame, up in the one after.</summary>
    public static void Press(Key key) => Now.Tap(key);
    public static void Press(PointerButton button) => Now.Tap(button);
    public static void Press(PadControl control, int controller = 0) => Plugged(controller).Tap(control, controller);

    /// <summary>Down until it is released.</summary>
    public static void Hold(Key key) => Now.keys.Add(key);
    public static void Hold(PointerButton button) => Now.buttons.Add(button);
    public static void Hold(PadControl control, int controller = 0) => Plugged(controller).controllers[controller][control] = 1;

    public static void Release(Key key) => Now.keys.Remove(key);
    public static void Release(PointerButton button) => Now.buttons.Remove(button);
    public static void Release(PadControl control, int controller = 0) => Now.controllers[controller][control] = 0;

    /// <summary>Puts the pointer on a place of the window.</summary>
    public static void MoveTo(Vector2 place)
    {
        Now.pointerMove += place - snapshot.pointer;
        snapshot.pointer = place;
    }

    public static void Wheel(float notches) => Now.wheel += notches;

    public static void Type(string text) => Now.text += text;

    /// <summary>Tilts the sticks; right and up are positive.</summary>
    public static void LeftStick(float x, float y, int controller = 0) => Plugged(controller).controllers[controller].leftStick = new(x, y);
    public static void RightStick(float x, float y, int controller = 0) => Plugged(controller).controllers[controller].rightStick = new(x, y);

    public static void Touch(int finger, Vector2 place) => Now.fingers[finger] = place;
    public static void Lift(int finger) => Now.fingers.Remove(finger);

    public static void Plug(int controller = 0, string name = "Controller")
    {
        Now.controllers[controller].isConnected = true;
        snapshot.controllers[controller].name = name;
    }

    /// <summary>Pulls a controller out, whatever is held on it.</summary>
    public static void Pull(int controller = 0) => Now.controllers[controller].Clear();

    /// <summary>Takes the focus from the window, or gives it back.</summary>
    public static void Focus(bool isHere) => Now.hasFocus = isHere;

    private static InputSnapshot Now
    {
        get
        {
            Devices.Feed(snapshot);
            return snapshot;
        }
    }

    private static InputSnapshot Plugged(int controller)
    {
        if (!Now.controllers[controller].isConnected) Plug(controller);
        return snapshot;
    }

    [Reset]
    private static void Reset() => snapshot = new();
}
