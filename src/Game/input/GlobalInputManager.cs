/// <summary>The kind of device in use.</summary>
public enum InputDeviceType { Keyboard = 0, XJoystick = 1, Touch = 2 }

/// <summary>The pointer's appearance: hidden, the menu's arrow or the reticle.</summary>
public enum CursorType { None = 0, UI = 1, Aim = 2 }

/// <summary>The input hub of the whole process: both action sets, the kind of device, the pointer and the controller's motor.</summary>
public static partial class GlobalInputManager
{
    private static PlayerActionKey? playerActions;
    private static InterfaceActionsKeys? interfaceActions;
    private static VibrationHandler? vibrationHandler;
    private static bool isInit, wasDisabled;

    /// <summary>Raised only when the kind changes.</summary>
    public static event Action<InputDeviceType>? OnChangeInputDevice;

    public static InputDeviceType currentInputDeviceType { get; private set; }

    /// <summary>The mode asked for last; it shows while keyboard and mouse are in use.</summary>
    public static CursorType currentCursorType { get; private set; }

    /// <summary>True while the console is open, when keys are text and trigger no actions.</summary>
    public static bool isDisabledAllUserInput => Talvex.isOpen;

    /// <summary>Null before start-up.</summary>
    public static PlayerActionKey? getPlayerActionKey => playerActions;

    /// <summary>Null before start-up.</summary>
    public static InterfaceActionsKeys? getInterfaceActions => interfaceActions;

    /// <summary>Called once at start-up, after the profile is loaded.</summary>
    public static void Initialize()
    {
        if (isInit) return;
        isInit = true;
        playerActions = new();
        interfaceActions = new();
        GlobalTime.onUpdate += Update;
        GlobalTime.onApplicationFocus += FocusApp;
        LoadBindings();
        Devices.LastUsedChanged += ChengeActiveDevice;
        ChengeActiveDevice(Devices.lastUsed);
        vibrationHandler = new(SetVibration);
    }

    public static InputAction? GetPlayerActionOfType(ActionDescriptionInputType type) =>
        interfaceActions?.GetPlayerActionOfType(type) ?? playerActions?.GetPlayerActionOfType(type);

    public static void SetActiveCursor(CursorType type)
    {
        currentCursorType = type;
        if (currentInputDeviceType == InputDeviceType.Keyboard) ShowCursor(type);
    }

    /// <summary>Shakes the controller: how strongly, 0 to 1, and for how many seconds of real time.</summary>
    public static void Vibration(float intensity, float lifeTimeSc) => vibrationHandler?.Vibrate(Math.Clamp(intensity, 0, 1), lifeTimeSc);

    private static void Update()
    {
        if (isDisabledAllUserInput)
        {
            if (!wasDisabled) SetVibration(0);
            wasDisabled = true;
            return;
        }
        wasDisabled = false;
        if (!TakeNewKey())
        {
            interfaceActions!.UpdateMove();
            interfaceActions.UpdateCommonAction();
            interfaceActions.UpdateNumberKey();
            playerActions!.Update();
        }
        vibrationHandler!.Update();
    }

    private static void ChengeActiveDevice(DeviceKind device)
    {
        Log.Info("Device type: " + device);
        var type = device switch
        {
            DeviceKind.KeyboardAndMouse => InputDeviceType.Keyboard,
            DeviceKind.Controller => InputDeviceType.XJoystick,
            DeviceKind.Touch => InputDeviceType.Touch,
        };
        ShowCursor(CursorType.None);
        bool isNew = type != currentInputDeviceType;
        currentInputDeviceType = type;
        SetActiveCursor(currentCursorType);
        if (!isNew) return;
        Log.Info("Device type " + type);
        OnChangeInputDevice?.Invoke(type);
    }

    private static void ShowCursor(CursorType type)
    {
        UICursorView.SetStateView(type);
        Devices.isPointerHeld = type == CursorType.Aim;
        Devices.isPointerLocked = type == CursorType.None && !Devices.isTouch;      // a locked pointer can't tap
    }

    private static void FocusApp(bool isFocus)
    {
        if (isFocus) SetActiveCursor(currentCursorType);
    }

    private static void SetVibration(float value) => Devices.SetRumble(value);

    [Reset]
    private static void Reset()
    {
        playerActions = null;
        interfaceActions = null;
        vibrationHandler = null;
        isInit = false;
        wasDisabled = false;
        currentInputDeviceType = InputDeviceType.Keyboard;
        currentCursorType = CursorType.None;
        OnChangeInputDevice = null;
        ResetBindingState();
    }
}
