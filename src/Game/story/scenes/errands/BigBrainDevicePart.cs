using GamePlayEvents;

/// <summary>One side of the <see cref="BigBrainDeviceMain"/>. It is complete once it has got the items it asks for, and its key says so.</summary>
public sealed class BigBrainDevicePart : QuestObject, ICloneSceneObject, ISuccessfulQuestEvent
{
    public required SpriteView spriteRenderer;

    /// <summary>The picture of the complete part.</summary>
    [SpriteName] public string activated = "";

    /// <summary>Runs when the hero uses it.</summary>
    public GamePlayEvent? startEvent;
    public string sourceKey = "";

    /// <summary>Remembers the completion. Its hook calls <see cref="OnSuccessfulQuestEvent"/> in a continued zone.</summary>
    public QuestStatusHelper? qStatus;

    /// <summary>It is complete.</summary>
    public bool isOpen;
    public bool isCanBeUsed = true;

    /// <summary>Raised when it is complete, also in a continued zone.</summary>
    public event Action OnComplete = delegate { };

    public override bool isActivate => isOpen;
    public string getSourceKey => sourceKey;

    /// <summary>Its key is on.</summary>
    public bool IsComplete => Keys?.GetStatus(this, isActive: false) == true;

    private static ZoneObjectsStatus? Keys => ZoneManager.Instance?.objectsStatus;

    public override void ShowOutline(bool isShow)
    {
        if (isCanBeUsed) base.ShowOutline(isShow);
    }

    public override void Use(UnitPlayer player)
    {
        if (!isOpen && isCanBeUsed) startEvent?.Run(this);
    }

    public void OnSuccessfulQuestEvent()
    {
        isOpen = true;
        Keys?.SetStatus(sourceKey, true);
        ShowOutline(false);
        isCanBeUsed = false;
        spriteRenderer.sprite = activated;
        SetRoomItemField(false);
        qStatus?.ActivateFlag();
        OnComplete();
    }

    /// <summary>A part sets its key and never follows it.</summary>
    public void Activate() { }

    public void Deactivate() { }

    [Established] public void Disable() { }

    protected override void Started()
    {
        Keys?.GetStatus(this, isActive: true);
        Keys?.SetStatus(sourceKey, isOpen);
    }

    protected override void Destroyed() => Keys?.RemoveCloneObject(this);
}
