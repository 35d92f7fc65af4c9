/// <summary>Presses its button by the menu key that the button's hint names.</summary>
public sealed class UIDescriptionInputButton : Component
{
    public required DesciptionKey description;
    public Button? button;

    private InputAction? action;

    protected override void Enabled()
    {
        button ??= Get<Button>();
        action = GlobalInputManager.getInterfaceActions?.GetPlayerActionOfType(description.key);
    }

    protected override void Frame()
    {
        if (action is { WasPressed: true } && !GlobalInputManager.isDisabledAllUserInput && !GlobalInputManager.isKeyTaken) button?.Click();
    }
}
