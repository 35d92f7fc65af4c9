using GamePlayEvents;

/// <summary>Somebody or something to talk to, with a hook for each callback of the answers.</summary>
public sealed class QuestDialogObject : QuestObject, IAnswerCallback
{
    /// <param name="trigger">An answer's callback.</param>
    public sealed record DialogEvent(string trigger, Action events);

    public GamePlayEvent? dialogue;
    public DialogEvent[] events = [];

    /// <summary>There is nothing more to say.</summary>
    public bool isOpen;

    public override bool isActivate => isOpen;

    public override void Use(UnitPlayer player)
    {
        if (!isOpen) dialogue?.Run(this);
    }

    public void Call(string message) => HookOf(message)?.events();

    public bool Understands(string message) => HookOf(message) != null;

    /// <summary>Ends the conversation for good. This is not the component's hook of the same name.</summary>
    public new void Disabled()
    {
        isOpen = true;
        SetRoomItemField(false);
    }

    private DialogEvent? HookOf(string message) => Array.Find(events, entry => entry.trigger == message);
}
