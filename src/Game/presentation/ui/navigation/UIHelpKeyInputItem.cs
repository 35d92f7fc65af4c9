/// <summary>Names the key of one action on a help page.</summary>
public sealed class UIHelpKeyInputItem : Component
{
    public const string Path = "UI/HelpKey";
    public required KeyCap keyName;
    public InputActionType keyType;

    /// <summary>A controller has one stick or pad for this key and its neighbours.</summary>
    public bool isKeyboardOnly;

    public void Init()
    {
        // Init is both the event's handler and called directly by Enabled. Removing a handler that
        // was not added does no harm.
        GameInitializer.OnGameInitializationSuccessful -= Init;
        // Read at this moment; a later change of device shows when Init runs again.
        bool isController = GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick;
        string name = InputActionKeyName.GetKeyName(isController ? InputDeviceType.XJoystick : InputDeviceType.Keyboard, keyType);
        keyName.key = isController ? KeyCap.ButtonPicture(name) : name;
        keyName.Get<LayoutWish>()!.isFree = isController && isKeyboardOnly;
        // Hidden with a controller when isKeyboardOnly is set, shown in the other cases. Assigning
        // both values lets a later Init with the keyboard bring the key back.
        foreach (var part in keyName.Object.GetAllBelow<Graphic>()) part.enabled = !(isController && isKeyboardOnly);
    }

    [Template(Path)]
    private static SceneObject Plan()
    {
        var own = new SceneObject("Key");
        // The key cap is made before the component is added, because Enabled may call Init at once
        // and that needs it.
        own.Add(new UIHelpKeyInputItem { keyName = KeyCap.Make(own) });
        return own;
    }

    protected override void Enabled()
    {
        if (GameInitializer.isInitialized) Init();
        else GameInitializer.OnGameInitializationSuccessful += Init;
    }

    protected override void Destroyed() => GameInitializer.OnGameInitializationSuccessful -= Init;
}
