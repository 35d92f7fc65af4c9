namespace GamePlayEvents;

/// <summary>Runs a list of events, each at once and in order. What makes it do so is for the kinds to say.</summary>
public abstract class GamePlayEventTrigger : Component
{
    public GamePlayEvent?[] gamePlayEvents = [];

    /// <summary>A missing event ends the list.</summary>
    public void RunEvent(object? sender)
    {
        foreach (var gamePlayEvent in gamePlayEvents)
        {
            if (gamePlayEvent == null)
            {
                Log.Error("Missing event on trigger " + Object.name);
                return;
            }
            gamePlayEvent.Run(sender);
        }
    }
}
