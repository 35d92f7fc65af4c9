namespace Engine;

/// <summary>Controllers, and which device the player used last.</summary>
public static partial class Devices
{
    private const float LeastMove = 2;                              // pixels in a frame; a table that shakes is no player
    private static readonly Controller[] controllers = [.. Enumerable.Range(0, InputSnapshot.MostControllers).Select(i => new Controller(i))];

    /// <summary>All places for controllers, taken or empty.</summary>
    public static IReadOnlyList<Controller> Controllers => controllers;

    /// <summary>The controller that was used last. When it is pulled out another one follows, or an empty place, where nothing is held.</summary>
    public static Controller ActiveController { get; private set; } = controllers[0];

    /// <summary>A controller has come or gone. What was held on it is released in the same frame.</summary>
    public static event Action<Controller> ControllerChanged = delegate { };

    public static DeviceKind LastUsed { get; private set; }

    /// <summary>Raised before any hook of the frame in which the player takes up another kind of device.</summary>
    public static event Action<DeviceKind> LastUsedChanged = delegate { };

    /// <summary>The motors; without any the strength is still kept.</summary>
    public static IRumble? Rumble { get; set; }

    public static float RumbleStrength { get; private set; }

    public static float Strength(PadControl control) => ActiveController.Strength(control);
    public static bool IsDown(PadControl control) => ActiveController.IsDown(control);
    public static bool WasDown(PadControl control) => ActiveController.WasDown(control);
    public static bool WasPressed(PadControl control) => ActiveController.WasPressed(control);
    public static bool WasReleased(PadControl control) => ActiveController.WasReleased(control);

    /// <summary>Shakes the active controller, 0 to 1, until the next call. Whoever plays with the keyboard feels nothing.</summary>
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

    /// <summary>Tells everyone; a listener that fails is logged and stops neither the others nor the frame.</summary>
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
