/// <summary>The ground before the altar. Once it is armed, it reports the hero's feet a single time.</summary>
public sealed class WitchUnlockNightHunterReturnCollider : Component
{
    public Action? callback { get; private set; }
    public bool isTriggered { get; private set; }

    public void SetColliderCallback(Action callback)
    {
        this.callback = callback;
        isTriggered = false;
    }

    protected override void TriggerStay(Collider other)
    {
        if (isTriggered || other.tag != Tags.Player || other.isTrigger || callback == null) return;
        isTriggered = true;
        callback();
    }
}
