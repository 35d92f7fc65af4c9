/// <summary>Lets the menus' key for "use" press the selected control, as Return does in other programs.</summary>
public sealed class InputModuleActionAdapter : Component
{
    protected override void Started()
    {
        if (GameInitializer.isInitialized) Init();
        else GameInitializer.OnGameInitializationSuccessful += Init;
    }

    protected override void Destroyed() => GameInitializer.OnGameInitializationSuccessful -= Init;

    private void Init()
    {
        GameInitializer.OnGameInitializationSuccessful -= Init;
        if (Get<UiEvents>() != null)
            UiEvents.isSubmitPressed = static () => GlobalInputManager.getInterfaceActions is { use.WasPressed: true } && !GlobalInputManager.isKeyTaken;
    }
}
