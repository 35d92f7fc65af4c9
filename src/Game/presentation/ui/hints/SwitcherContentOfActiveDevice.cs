/// <summary>Shows one thing to players with a keyboard, another to those with a controller, and neither on a touch screen.</summary>
public sealed class SwitcherContentOfActiveDevice : Component
{
    public SceneObject? keyboardContent, joystickContents;

    protected override void Enabled()
    {
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    protected override void Disabled() => GlobalInputManager.OnChangeInputDevice -= ChangeDevice;

    private void ChangeDevice(InputDeviceType device)
    {
        keyboardContent?.SetActive(device == InputDeviceType.Keyboard);
        joystickContents?.SetActive(device == InputDeviceType.XJoystick);
    }
}
