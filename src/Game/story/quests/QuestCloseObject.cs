using GamePlayEvents;

/// <summary>A shut thing that opens when it gets the items it asked for, on the answer "Open", or by a hook.</summary>
public sealed class QuestCloseObject : QuestObject, ISuccessfulQuestEvent, IAnswerCallback
{
    /// <summary>Runs when the hero uses it while it is shut; mostly a dialogue or a request for items.</summary>
    public GamePlayEvent? closeEvent;
    public bool isOpen;

    /// <summary>Run when it opens, after <see cref="OnOpen"/>.</summary>
    public GamePlayEvent?[] events = [];
    public SoundClip? openSound;

    public event Action OnOpen = delegate { };

    public override bool isActivate => isOpen;

    public override void Use(UnitPlayer player) => FakeUse();

    /// <summary>As if the hero had used it.</summary>
    public void FakeUse()
    {
        if (!isOpen) closeEvent?.Run(this);
    }

    public void OnSuccessfulQuestEvent() => Open();

    public void Call(string message)
    {
        if (message == IAnswerCallback.Open) Open();
    }

    /// <summary>Opening it again repeats sound, hook and events.</summary>
    public void Open()
    {
        SetOpentStatus();
        PlayOpenSound();
        OnOpen();
        foreach (var opened in events) opened?.Run(this);
    }

    /// <summary>Opens it without sound, hook or events, for a continued zone.</summary>
    public void SetOpentStatus()
    {
        isOpen = true;
        SetRoomItemField(false);
    }

    public void PlayOpenSound() => SoundManager.PlayAt(position, openSound);
}
