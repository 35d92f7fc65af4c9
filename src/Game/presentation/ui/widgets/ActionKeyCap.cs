/// <summary>Makes a key cap show the key of an action for the device in use. Without an action, and on a touch screen, the cap is hidden.</summary>
public sealed class ActionKeyCap : Component
{
    public KeyCap cap = null!;

    private InputDeviceType? shownFor;

    public ActionDescriptionInputType? action
    {
        get;
        set
        {
            field = value;
            shownFor = null;
        }
    }

    protected override void Enabled() => shownFor = null;

    protected override void LateFrame()
    {
        var device = GlobalInputManager.currentInputDeviceType;
        if (device == shownFor || !GameInitializer.isInitialized) return;
        shownFor = device;
        cap.Object.SetActive(device != InputDeviceType.Touch && action != null);
        if (action is not { } shown) return;
        var name = InputActionKeyName.GetKeyName(device, shown);
        cap.key = device == InputDeviceType.XJoystick ? KeyCap.ButtonPicture(name) : name;
    }
}

public static partial class Widgets
{
    /// <summary>The button must have been made with a key; that key now follows the action and the device.</summary>
    public static Button WithKey(this Button button, ActionDescriptionInputType action)
    {
        button.Object.Add(new ActionKeyCap { cap = button.Object.GetBelow<KeyCap>(inactive: true)!, action = action });
        return button;
    }
}
