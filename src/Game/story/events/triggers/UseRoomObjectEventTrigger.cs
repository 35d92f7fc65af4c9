namespace GamePlayEvents;

/// <summary>A usable object that plays an animation when it is opened.</summary>
public sealed class UseRoomObjectEventTrigger : UsableObjectTrigger
{
    /// <summary>Marks the object as spent.</summary>
    public void Activate() => isUsed = true;

    protected override void ShowOpened() => Get<Animator>()?.SetFlag(AnimOpen, true);
}
