using Localization;

/// <summary>One hint: the key that is in force for the device in use, and what it does. The hint of a menu key can be clicked.</summary>
public sealed class UIDescriptionInputKey : Component, IClickNotice, IPointerNotice
{
    private const string mouseIco = "Keys/MouseLeft", pressedStickIco = "Keys/R3";
    private static readonly InputActionType[] WalkKeys =
        [InputActionType.UpMove, InputActionType.LeftMove, InputActionType.DownMove, InputActionType.RightMove];

    private Image area = null!;
    private KeyCap ico = null!;
    private TextView description = null!;

    public DesciptionKey? descriptionKey { get; private set; }

    public static UIDescriptionInputKey Make(SceneObject strip)
    {
        var line = Widgets.Hint(strip, "", "");
        line.SetActive(false);
        line.Add<SeeThrough>();
        return line.Add(new UIDescriptionInputKey
        {
            area = line.Add<Image>(image => image.color = Color.Transparent),
            ico = line.GetBelow<KeyCap>(inactive: true)!,
            description = line.Find("Text")!.Get<TextView>()!,
        });
    }

    /// <summary>Without the strip behind it, a hint needs a dark ground of its own.</summary>
    public void ShowGround(bool isShown) =>
        area.color = isShown ? new(Theme.Ink.R, Theme.Ink.G, Theme.Ink.B, Theme.HintsOpacity) : Color.Transparent;

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left || descriptionKey is not { key: var key }) return;
        descriptionKey.onClick?.Invoke();
        var selected = Selection.Current;
        GlobalInputManager.getInterfaceActions?.Press(key);
        if (key == ActionDescriptionInputType.Use && Selection.Current == selected) Selection.Submit();
    }

    public void OnPointerEnter(PointerEvent pointer) => description.color = Theme.Lit;

    public void OnPointerExit(PointerEvent pointer) => description.color = Theme.Text;

    public void SetDescription(DesciptionKey request)
    {
        descriptionKey = request;
        ShowText();
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    /// <summary>Hints over the running game let the pointer through, or they would stop a shot.</summary>
    protected override void LateFrame() => area.takesPointer = UIDescriptionInputPanel.instance is { lift: 0 }
        && descriptionKey is { key: var key, choosesFrom: null or { hasChoice: false } }
        && (descriptionKey.onClick != null || GlobalInputManager.getInterfaceActions?.GetPlayerActionOfType(key) != null);

    protected override void Enabled()
    {
        description.color = Theme.Text;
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
        ico.key = descritionKeyType switch
        {
            ActionDescriptionInputType.Toggle when device == InputDeviceType.XJoystick => pressedStickIco,
            _ when device == InputDeviceType.XJoystick => KeyCap.ButtonPicture(name),
            ActionDescriptionInputType.SelectRoom => mouseIco,
            ActionDescriptionInputType.FireLeft when descriptionKey.meansAllDirections => mouseIco,
            ActionDescriptionInputType.MoveLeft when descriptionKey.meansAllDirections =>
                string.Join(' ', WalkKeys.Select(action => InputActionKeyName.GetKeyName(device, action))),
            _ => name,
        };
    }
}
