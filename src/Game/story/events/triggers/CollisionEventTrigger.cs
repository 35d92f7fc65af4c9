namespace GamePlayEvents;

/// <summary>Runs its events when the hero walks into its area.</summary>
public sealed class CollisionEventTrigger : GamePlayEventTrigger
{
    /// <summary>When set, the events run only on the first entry.</summary>
    public bool isOneCallEvent;
    public bool isUsed;

    protected override void TriggerEnter(Collider other)
    {
        if (other.tag != Tags.Player || isOneCallEvent && isUsed) return;
        isUsed = true;
        RunEvent(this);
    }
}
