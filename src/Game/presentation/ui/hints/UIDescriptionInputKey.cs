using Localization;

/// <summary>One hint: the key that is in force for the device in use, and what it does.</summary>
public sealed class UIDescriptionInputKey : Component
{
    private const string Mouse = "Keys/MouseLeft";

    private KeyCap cap = null!;
    private TextView description = null!;

    public DesciptionKey? descriptionKey { get; private set; }

    public static UIDescriptionInputKey Make(SceneObject strip)
    {
        var line = Widgets.Hint(strip, "", "");
        line.SetActive(false);
        return line.Add<UIDescriptionInputKey>(item => (item.cap, item.description) = (line.GetBelow<KeyCap>(inactive: true)!, line.GetBelow<TextView>(inactive: true)!));
    }

    public void SetDescription(DesciptionKey request)
    {
        descriptionKey = request;
        ShowText();
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    protected override void Enabled()
    {
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        LocalizationManager.OnChangeLanguage += ShowText;
    }

    protected override void Disabled()
    {
        GlobalInputManager.OnChangeInputDevice -= ChangeDevice;
        LocalizationManager.OnChangeLanguage -= ShowText;
    }

    private void ShowText()
    {
        if (descriptionKey != null) description.text = LocalizationManager.GetText(descriptionKey.description);
    }

    private void ChangeDevice(InputDeviceType device)
    {
        if (descriptionKey is not { key: var kind }) return;
        var name = InputActionKeyName.GetKeyName(device, kind);
        cap.key = device == InputDeviceType.XJoystick ? KeyCap.ButtonPicture(name) : kind == ActionDescriptionInputType.SelectRoom ? Mouse : name;
    }
}
