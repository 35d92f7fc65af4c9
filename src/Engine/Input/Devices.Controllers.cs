namespace Engine;

/// <summary>Controllers, and which device the player used last.</summary>
public static partial class Devices
{
    private const float LeastMove = 2;                              // pixels in a frame; a table that shakes is no player
    private static readonly Controller[] controllers = [.. Enumerable.Range(0, InputSnapshot.MostControllers).Select(i => new Controller(i))];

    /// <summary>All controller slots, connected or empty.</summary>
    public static IReadOnlyList<Controller> Controllers => controllers;

    /// <summary>The controller used last. When it is unplugged, another one takes over, or an empty slot with nothing held.</summary>
    public static Controller ActiveController { get; private set; } = controllers[0];

    /// <summary>Raised when a controller is connected or disconnected. Its held controls are released in the same frame.</summary>
    public static event Action<Controller> ControllerChanged = delegate { };

    public static DeviceKind LastUsed { get; private set; }

    /// <summary>Raised before any hook of the frame in which the player takes up another kind of device.</summary>
    public static event Action<DeviceKind> LastUsedChanged = delegate { };

    /// <summary>The rumble motors, or null; the strength is stored either way.</summary>
    public static IRumble? Rumble { get; set; }

    public static float RumbleStrength { get; private set; }

    public static float Strength(PadControl control) => ActiveController.Strength(control);
    public static bool IsDown(PadControl control) => ActiveController.IsDown(control);
    public static bool WasDown(PadControl control) => ActiveController.WasDown(control);
    public static bool WasPressed(PadControl control) => ActiveController.WasPressed(control);
    public static bool WasReleased(PadControl control) => ActiveController.WasReleased(control);

    /// <summary>Rumbles the active controller, 0 to 1, until the next call. Does nothing while the keyboard is in use.</summary>
    public static void SetRumble(float strength)
    {
        RumbleStrength = Math.Clamp(strength, 0, 1);
        if (ActiveController.isConnected) Rumble?.Set(ActiveController.index, LastUsed == DeviceKind.Controller ? RumbleStrength : 0);
    }

    private static void TakeControllers(InputSnapshot snapshot)
    {
        for (int i = 0; i < controllers.Length; i++)
            if (controllers[i].Take(snapshot.controllers[i], HasFocus)) Guard(ControllerChanged, controllers[i]);
        var next = Array.Find(controllers, c => c.FirstPressed() != null)
            ?? (ActiveController.isConnected ? ActiveController : Array.Find(controllers, c => c.isConnected));
        if (next == null || next == ActiveController) return;
        if (ActiveController.isConnected) Rumble?.Set(ActiveController.index, 0);
        ActiveController = next;
    }

    private static void FindLastUsed()
    {
        var hands = isTouch ? DeviceKind.Touch : DeviceKind.KeyboardAndMouse;
        bool isHandsUsed = keys.FirstPressed() != null || buttons.FirstPressed() != null || fingers.Count > 0 || Wheel != 0
            || !isTouch && PointerMove.LengthSquared() >= LeastMove * LeastMove;
        if (ActiveController.FirstPressed() != null) Use(DeviceKind.Controller);
        else if (isHandsUsed || !ActiveController.isConnected) Use(hands);
    }

    private static void Use(DeviceKind kind)
    {
        if (LastUsed == kind) return;
        LastUsed = kind;
        Guard(LastUsedChanged, kind);
    }

    /// <summary>Raises an event; a listener that throws is logged and stops neither the others nor the frame.</summary>
    private static void Guard<T>(Action<T> notice, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(notice))
            try { listener(value); }
            catch (Exception fault) { Log.Exception(fault); }
    }

    private static void ResetControllers()
    {
        for (int i = 0; i < controllers.Length; i++) controllers[i] = new(i);
        ActiveController = controllers[0];
        LastUsed = DeviceKind.KeyboardAndMouse;
        Rumble = null;
        RumbleStrength = 0;
        ControllerChanged = delegate { };
        LastUsedChanged = delegate { };
    }
}
