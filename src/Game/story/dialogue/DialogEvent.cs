namespace GamePlayEvents;

/// <summary>Opens a dialogue on behalf of the sender, who is told the chosen answer's callback.</summary>
public sealed class DialogEvent : GamePlayEvent
{
    public required DialogProperty dialogProperty;

    public override void Run(object? sender) => EventDialogManager.ShowDialog(dialogProperty, sender);
}
