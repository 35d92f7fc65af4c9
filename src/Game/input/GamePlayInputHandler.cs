/// <summary>Passes each frame's input to the hero, the map and the battle screen.</summary>
[FrameOrder(frame: -100)]
public sealed class GamePlayInputHandler : Component
{
    /// <summary>Both bumpers of a controller mean the help. Two fingers are never quite together, so the map's bumper waits this long for the other.</summary>
    private const float BumperGap = .1f;                            // seconds of real time

    private readonly UnitStateInput noInput = new();
    private bool wasDisabled, isMapAsked;
    private float mapTime, helpTime = float.NegativeInfinity;

    public static GamePlayInputHandler? Inst { get; private set; }

    /// <summary>Null until the game has started up, which may be later than this scene.</summary>
    private static PlayerActionKey? keyInput => GlobalInputManager.getPlayerActionKey;

    public event Action<UnitStateInput>? OnUnitInput;
    public event Action<MiniMapInput>? OnMapInput;
    public event Action? OnInventoryUse, OnMapUse, OnEscape, OnHelp;

    protected override void Created() => Inst = this;

    protected override void Frame()
    {
        if (keyInput is not { } keys) return;
        noInput.Clear();
        bool isDisabled = GlobalInputManager.isDisabledAllUserInput, isFirst = isDisabled && !wasDisabled;
        wasDisabled = isDisabled;
        if (isFirst) OnUnitInput?.Invoke(noInput);                  // or the hero would run on
        if (isDisabled) return;
        if (GamePlayStateManager.Inst is { isWindowOpen: true }) ClosingPress.Note();

        // Without the focus all controls are let go, and what is aimed while its control is held would fly.
        bool isEnabled = Devices.hasFocus && GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable };
        OnUnitInput?.Invoke(isEnabled ? UnitStateInput.GetStateInput(keys, PlayerManager.instancePlayer?.heroType ?? HeroType.None) : noInput);
        if (MiniMap.Instance is { IsShowing: true }) OnMapInput?.Invoke(new(keys));
        if (isEnabled) TellScreens(keys);
        else isMapAsked = false;
    }

    private void TellScreens(PlayerActionKey keys)
    {
        var (isMap, isHelp) = MapOrHelp(keys);
        if (keys.inventory.WasPressed) OnInventoryUse?.Invoke();
        if (isMap) OnMapUse?.Invoke();
        if (keys.escape.WasPressed) OnEscape?.Invoke();
        if (isHelp) OnHelp?.Invoke();
    }

    /// <summary>Returns which of the two is due in this frame; never both.</summary>
    private (bool IsMap, bool IsHelp) MapOrHelp(PlayerActionKey keys)
    {
        var device = GlobalInputManager.currentInputDeviceType;
        if (keys.help.WasPressed) helpTime = Clock.realNow;
        if (keys.map.WasPressed) (isMapAsked, mapTime) = (true, Clock.realNow);
        bool isHelp = device switch
        {
            InputDeviceType.Keyboard => keys.help.WasPressed,
            InputDeviceType.XJoystick => isMapAsked && MathF.Abs(mapTime - helpTime) <= BumperGap,
            InputDeviceType.Touch => false,
        };
        bool isMap = isMapAsked && !isHelp && (device != InputDeviceType.XJoystick || Clock.realNow > mapTime + BumperGap);
        if (isMap || isHelp) isMapAsked = false;
        return (isMap, isHelp);
    }

    [Reset]
    private static void Reset() => Inst = null;
}
