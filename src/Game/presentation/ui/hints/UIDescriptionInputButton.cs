/// <summary>Presses its button by the menu key that the button's hint names, or by a click on that hint.</summary>
public sealed class UIDescriptionInputButton : Component
{
    public required DesciptionKey description;
    public Button? button;

    private InputAction? action;
    private int shownFrame;

    /// <summary>A button must not answer the key press that made it appear.</summary>
    private bool IsListening => isRunning && shownFrame != Clock.frameCount && !GlobalInputManager.isDisabledAllUserInput && !GlobalInputManager.isKeyTaken;

    protected override void Enabled()
    {
        button ??= Get<Button>();
        shownFrame = Clock.frameCount;
        action = GlobalInputManager.getInterfaceActions?.GetPlayerActionOfType(description.key);
        GlobalInputManager.getInterfaceActions?.OnHintClick += PressIfOwn;
    }

    protected override void Disabled() => GlobalInputManager.getInterfaceActions?.OnHintClick -= PressIfOwn;

    protected override void Frame()
    {
        if (action is { WasPressed: true } && IsListening) button?.Click();
    }

    private void PressIfOwn(ActionDescriptionInputType key)
    {
        if (key == description.key && IsListening) button?.Click();
    }
}
