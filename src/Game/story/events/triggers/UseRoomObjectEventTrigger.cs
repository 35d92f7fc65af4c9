namespace GamePlayEvents;

/// <summary>A usable thing that moves when it is opened.</summary>
public sealed class UseRoomObjectEventTrigger : UsableObjectTrigger
{
    public event Action OnUse = delegate { };

    public override void Use(UnitPlayer player)
    {
        base.Use(player);
        OnUse();
    }

    /// <summary>Nobody can use it any more.</summary>
    public void Activate() => isUsed = true;

    protected override void ShowOpened() => Get<Animator>()?.SetFlag(AnimOpen, true);
}
