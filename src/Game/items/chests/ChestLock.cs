using GamePlayEvents;

/// <summary>A chest that opens only to whoever brings what it wants.</summary>
public sealed class ChestLock : Chest, ISuccessfulQuestEvent, IFailedQuestEvent
{
    /// <summary>Asks the hero for the things, and tells the chest how it went.</summary>
    public GamePlayEvent? lockEvent;
    public SpriteView? padlockSpriteView;

    /// <summary>Who tried it last.</summary>
    public UnitPlayer? player { get; private set; }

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
