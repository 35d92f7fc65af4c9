using Localization;

namespace GamePlayEvents;

/// <summary>Marrowick's farewell at the last train.</summary>
public sealed class FarewellEvent : GamePlayEvent
{
    public required DialogProperty dialogProperty;

    /// <summary>The message for a hero who has been away with this train.</summary>
    public required LocalText messageAgain;

    public override void Run(object? sender)
    {
        bool isBack = StoryController.currentStory is { isBackFromLastTrain: true };
        EventDialogManager.ShowDialog(isBack ? dialogProperty with { messageId = messageAgain } : dialogProperty, sender);
    }
}
