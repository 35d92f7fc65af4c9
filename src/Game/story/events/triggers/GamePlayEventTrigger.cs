namespace GamePlayEvents;

/// <summary>Runs a list of events at once and in order. Subclasses decide when.</summary>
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
