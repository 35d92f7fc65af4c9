/// <summary>Passes each frame's input to the hero, the map and the battle screen.</summary>
[FrameOrder(frame: -100)]
public sealed class GamePlayInputHandler : Component
{
    private readonly UnitStateInput noInput = new();
    private bool wasDisabled;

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

        // Without the focus all controls are let go, and what is aimed while its control is held would fly.
        bool isEnabled = Devices.hasFocus && GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable };
        OnUnitInput?.Invoke(isEnabled ? UnitStateInput.GetStateInput(keys, PlayerManager.instancePlayer?.heroType ?? HeroType.None) : noInput);
        if (MiniMap.Instance is { IsShowing: true }) OnMapInput?.Invoke(new(keys));
        if (isEnabled) TellScreens(keys);
    }

    private void TellScreens(PlayerActionKey keys)
    {
        if (keys.inventory.WasPressed) OnInventoryUse?.Invoke();
        if (keys.map.WasPressed && !keys.help.WasPressed) OnMapUse?.Invoke();
        if (keys.escape.WasPressed) OnEscape?.Invoke();
        bool isHelp = GlobalInputManager.currentInputDeviceType switch
        {
            InputDeviceType.Keyboard => keys.help.WasPressed,
            InputDeviceType.XJoystick => keys.help.WasPressed && keys.map.WasPressed,
            InputDeviceType.Touch => false,
        };
        if (isHelp) OnHelp?.Invoke();
    }

    [Reset]
    private static void Reset() => Inst = null;
}
