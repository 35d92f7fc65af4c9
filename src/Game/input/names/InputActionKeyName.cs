/// <summary>Gives the displayed name of an action's key for the device in use.</summary>
public static class InputActionKeyName
{
    private const string NoAction = "Null", NoKey = "None", Joined = " + ";

    /// <summary>A binding with a name shorter than its usual one.</summary>
    public readonly record struct KeyName(Binding bindingSource, string Name);

    public static readonly IReadOnlyList<KeyName> keys =
    [
        new(PadControl.Action1, "A"), new(PadControl.Action2, "B"), new(PadControl.Action3, "X"), new(PadControl.Action4, "Y"),
        new(PadControl.DPadUp, "D - Up"), new(PadControl.DPadRight, "D-Right"), new(PadControl.DPadDown, "D-Down"),
        new(PadControl.LeftBumper, "LB"), new(PadControl.LeftTrigger, "LT"), new(PadControl.RightBumper, "RB"), new(PadControl.RightTrigger, "RT"),
        new(PadControl.RightStickButton, "RS"),
        new(PadControl.LeftStickUp, "LS"), new(PadControl.LeftStickRight, "LS"), new(PadControl.LeftStickDown, "LS"), new(PadControl.LeftStickLeft, "LS"),
        new(PadControl.RightStickUp, "RS"), new(PadControl.RightStickRight, "RS"), new(PadControl.RightStickDown, "RS"), new(PadControl.RightStickLeft, "RS"),
        new(Key.UpArrow, "↑"), new(Key.RightArrow, "→"), new(Key.DownArrow, "↓"), new(Key.LeftArrow, "←"),
        new(Key.Space, "˽"), new(Key.Return, "↵"), new(Key.Escape, "Esc"),
    ];

    public static string GetKeyName(InputDeviceType device, InputAction? action) =>
        action == null ? NoAction : device == InputDeviceType.XJoystick ? GetXJoystickKeyName(action) : GetKeyboardKeyName(action);

    public static string GetKeyName(InputDeviceType device, ActionDescriptionInputType type) =>
        GetKeyName(device, GlobalInputManager.GetPlayerActionOfType(type));

    public static string GetKeyName(InputDeviceType device, InputActionType type) => GetKeyName(device, GetPlayerAction(type));

    private static InputAction? GetPlayerAction(InputActionType type) => GlobalInputManager.getPlayerActionKey?.Find(type.ToString());

    private static string GetXJoystickKeyName(InputAction action)
    {
        foreach (var binding in action.Bindings) if (binding is ControlBinding control) return ShortName(control) ?? ControlNames.Of(control.Control);
        return NoKey;
    }

    private static string GetKeyboardKeyName(InputAction action)
    {
        foreach (var binding in action.Bindings) if (binding is KeyBinding key) return ShortName(key) ?? string.Join(Joined, key.Keys.Select(ControlNames.Of));
        return NoKey;
    }

    private static string? ShortName(Binding binding)
    {
        foreach (var row in keys) if (row.bindingSource == binding) return row.Name;
        return null;
    }
}
