using Localization;

/// <summary>One hint: the key that is in force for the device in use, and what it does.</summary>
public sealed class UIDescriptionInputKey : Component
{
    private const string mouseIco = "Keys/MouseLeft";

    private KeyCap ico = null!;
    private TextView description = null!;

    public DesciptionKey? descriptionKey { get; private set; }

    public static UIDescriptionInputKey Make(SceneObject strip)
    {
        var line = Widgets.Hint(strip, "", "");
        line.SetActive(false);
        return line.Add<UIDescriptionInputKey>(item => (item.ico, item.description) = (line.GetBelow<KeyCap>(inactive: true)!, line.Find("Text")!.Get<TextView>()!));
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
        if (descriptionKey is not { key: var descritionKeyType }) return;
        var name = InputActionKeyName.GetKeyName(device, descritionKeyType);
        ico.key = device == InputDeviceType.XJoystick ? KeyCap.ButtonPicture(name) : descritionKeyType == ActionDescriptionInputType.SelectRoom ? mouseIco : name;
    }
}
