using GamePlayEvents;

/// <summary>Lets a hook run events, at this object's place, and passes the answer "Open" on to another hook.</summary>
public sealed class QuestGameplayEventHelper : Component, IAnswerCallback
{
    public GamePlayEvent[] gamePlayEvents = [];

    public event Action OnOpen = delegate { };

    public void Run()
    {
        foreach (var gamePlayEvent in gamePlayEvents) gamePlayEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message == IAnswerCallback.Open) Open();
    }

    public void Open() => OnOpen();
}
