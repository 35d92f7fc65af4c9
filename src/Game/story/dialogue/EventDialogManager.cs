namespace GamePlayEvents;

/// <summary>Opens the dialogue window, tells it what to show, and applies the chosen answer.</summary>
public static class EventDialogManager
{
    public const string Screen = "Dialog";

    /// <summary>The dialogue that is shown, or was shown last.</summary>
    public static DialogProperty? currentDialog { get; set; }
    public static object? currentSender { get; set; }

    public static void ShowDialog(DialogProperty dialogProperty, object? sender) => EventWindow.WhenHeroLives(() =>
    {
        currentDialog = dialogProperty;
        currentSender = sender;
        GameplayUIManager.Inst?.ShowUIElement(Screen);
        GamePlayStateManager.Inst?.SetPause(true);
    });

    /// <summary>An event that opens another dialogue replaces the sender: later events and the callback go to the new one.</summary>
    public static void UseAnswer(AnswerItem answer)
    {
        GamePlayStateManager.Inst?.SetPause(false);
        GameplayUIManager.Inst?.ShowUIElement(GameplayUIManager.Battle);
        foreach (var gameEvent in answer.gameEvents) gameEvent?.Run(currentSender);
        (currentSender as IAnswerCallback)?.Call(answer.callback);
    }

    [Reset]
    private static void Reset()
    {
        currentDialog = null;
        currentSender = null;
    }
}
