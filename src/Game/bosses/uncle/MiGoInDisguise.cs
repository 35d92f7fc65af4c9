using GamePlayEvents;

/// <summary>The Uncle in his chair. He keeps the doors shut and talks, until an answer makes him get up; then the boss stands in his place.</summary>
public sealed class MiGoInDisguise : Component, IInteractiveItem, IAnswerCallback, IBlockerDoor
{
    private const string finish = "Finish", getUpEnd = "GetUpEnd";

    /// <summary>The chair.</summary>
    public required SpriteView mainSprite;
    public SpriteOutline? outline;
    public required GamePlayEvent gameEvent;

    /// <summary>That of the seated figure.</summary>
    public required Animator animator;
    [SpriteName] public required string emptyChair;
    public required Template migoBossTemplate;
    public required SceneObject migoBossSpawnPos;
    public bool isOpen, canBeInteracted = true;

    public Vector2 position => Object.position;
    public bool isActivate => isOpen;
    public bool isBlocked => canBeInteracted;

    public void ShowOutline(bool isShow)
    {
        if (canBeInteracted) outline?.SetActive(isShow);
    }

    public void Use(UnitPlayer player)
    {
        if (canBeInteracted && !isOpen) gameEvent.Run(this);
    }

    public bool Understands(string message) => message == finish;

    public void Call(string message)
    {
        if (message != finish) return;
        LeaveChair();
        animator.SetFlag("Activate", true);
    }

    public void AnimationCallback(string eventName)
    {
        if (eventName != getUpEnd) return;
        var room = ZoneManager.Instance!.actualRoom!;
        var boss = migoBossTemplate.Make<UnitEnemy>(room.enemiesContainer, migoBossSpawnPos.position);
        ShowGone();
        room.AddEnemy(boss);
    }

    /// <summary>The chair is empty and the seated figure hidden.</summary>
    public void ShowGone()
    {
        LeaveChair();
        animator.enabled = false;
        animator.Object.SetActive(false);
    }

    protected override void Enabled() => animator.Raised += AnimationCallback;

    protected override void Disabled() => animator.Raised -= AnimationCallback;

    private void LeaveChair()
    {
        ShowOutline(false);
        mainSprite.sprite = emptyChair;
        isOpen = true;
        canBeInteracted = false;
        Get<RoomItem>()?.ResetQuestObject();
    }
}
