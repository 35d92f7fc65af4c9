namespace GamePlayEvents;

/// <summary>A usable object that plays an animation when it is opened.</summary>
public sealed class UseRoomObjectEventTrigger : UsableObjectTrigger
{
    public event Action OnUse = delegate { };

    public override void Use(UnitPlayer player)
    {
        base.Use(player);
        OnUse();
    }

    /// <summary>Marks the object as spent.</summary>
    public void Activate() => isUsed = true;

    protected override void ShowOpened() => Get<Animator>()?.SetFlag(AnimOpen, true);
}
