/// <summary>Names the key of one action on a help page.</summary>
public sealed class UIHelpKeyInputItem : Component
{
    public KeyCap keyName = null!;
    public InputActionType keyType;

    public void Init()
    {
        GameInitializer.OnGameInitializationSuccessful -= Init;
        keyName.key = InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, keyType);
    }

    protected override void Enabled()
    {
        if (GameInitializer.isInitialized) Init();
        else GameInitializer.OnGameInitializationSuccessful += Init;
    }

    protected override void Destroyed() => GameInitializer.OnGameInitializationSuccessful -= Init;
}
