/// <summary>Names the keyboard's key of one action on a help page.</summary>
public sealed class UIHelpKeyInputItem : Component
{
    public const string Path = "UI/HelpKey";
    public required KeyCap keyName;
    public InputActionType keyType;

    public void Init()
    {
        GameInitializer.OnGameInitializationSuccessful -= Init;
        keyName.key = InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, keyType);
    }

    [Template(Path)]
    private static SceneObject Plan()
    {
        var own = new SceneObject("Key");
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
