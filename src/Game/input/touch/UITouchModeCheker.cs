/// <summary>Tells its listeners whether the touch screen is in use, when it is enabled and at every change of device.</summary>
public sealed class UITouchModeCheker : Component
{
    public Action? OnTouchActive, OnTouchDisable;

    /// <summary>Makes an element active only while the touch screen is in use.</summary>
    public static void ShowOnTouch(SceneObject element)
    {
        element.SetActive(false);
        element.parent!.Add(new UITouchModeCheker { OnTouchActive = () => element.SetActive(true), OnTouchDisable = () => element.SetActive(false) });
    }

    protected override void Enabled()
    {
        GlobalInputManager.OnChangeInputDevice -= Check;
        GlobalInputManager.OnChangeInputDevice += Check;
        Check(GlobalInputManager.currentInputDeviceType);
    }

    protected override void Destroyed() => GlobalInputManager.OnChangeInputDevice -= Check;

    private void Check(InputDeviceType device) => (device == InputDeviceType.Touch ? OnTouchActive : OnTouchDisable)?.Invoke();
}
