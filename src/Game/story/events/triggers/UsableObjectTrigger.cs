namespace GamePlayEvents;

/// <summary>A room object that runs its events when the hero uses it, once or repeatedly.</summary>
public abstract class UsableObjectTrigger : GamePlayEventTrigger, IInteractiveItem, IAnswerCallback
{
    protected const string AnimOpen = "Open";

    public bool isReusable;

    /// <summary>True when it is spent and no longer offered to the hero.</summary>
    public bool isUsed;

    private SpriteOutline? outline;

    public event Action OnUse = delegate { };

    public Vector2 position => Object.position;
    public bool isActivate => isUsed;

    public void ShowOutline(bool isShow) => (outline ??= Get<SpriteOutline>())?.SetActive(isShow);

    public void Use(UnitPlayer player)
    {
        isUsed = !isReusable;
        SetRoomItemField(isReusable);
        RunEvent(this);
        OnUse();
    }

    /// <summary>An answer in a dialogue may open it.</summary>
    public void Call(string message)
    {
        if (message == AnimOpen) Open();
    }

    /// <summary>Puts it into its spent state without running its events.</summary>
    public void Open()
    {
        ShowOpened();
        isUsed = true;
        SetRoomItemField(false);
        ShowOutline(false);
    }

    /// <summary>Whether the map shows it as a goal.</summary>
    public void SetRoomItemField(bool val) => Get<RoomItem>()?.SetQuestObject(val);

    protected abstract void ShowOpened();
}
