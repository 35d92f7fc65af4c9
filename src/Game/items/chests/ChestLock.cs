using GamePlayEvents;

/// <summary>A chest that opens only when the hero hands over the required items.</summary>
public sealed class ChestLock : Chest, ISuccessfulQuestEvent, IFailedQuestEvent
{
    /// <summary>The event that asks for the items and reports the result to the chest.</summary>
    public GamePlayEvent? lockEvent;
    public SpriteView? padlockSpriteView;

    /// <summary>The hero who last tried to open it.</summary>
    [Established] public UnitPlayer? player { get; private set; }

    public override void Use(UnitPlayer player)
    {
        this.player = player;
        lockEvent?.Run(this);
    }

    public void OnSuccessfulQuestEvent()
    {
        padlockSpriteView?.enabled = false;
        if (!open) Open();
    }

    public void OnFailedQuestEvent() => ShowLocked();

    public override void CheckIsFakeOpen()
    {
        base.CheckIsFakeOpen();
        if (isOpenFake) padlockSpriteView?.enabled = false;
    }
}
