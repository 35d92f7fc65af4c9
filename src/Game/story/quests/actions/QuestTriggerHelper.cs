/// <summary>Raises hooks for the colliders of one tag that touch its trigger, such as that of "Marks/Area".</summary>
public sealed class QuestTriggerHelper : Component
{
    public Tag triggerEnterObjectTag = Tags.Player;

    /// <summary>Seconds of game time after an entry or exit in which neither is reported.</summary>
    public float timeOut;

    public event Action OnEnter = delegate { }, OnExit = delegate { }, OnStay = delegate { };

    private float lastPlayMessageTime = float.NegativeInfinity;

    public Collider? myCollider => Get<Collider>();

    protected override void Started()
    {
        if (myCollider == null) Log.Info($"{Object.name} has no collider");
    }

    protected override void TriggerEnter(Collider other) => Report(other, OnEnter);

    protected override void TriggerExit(Collider other) => Report(other, OnExit);

    protected override void TriggerStay(Collider other)
    {
        if (other.tag == triggerEnterObjectTag) OnStay();
    }

    private void Report(Collider other, Action hook)
    {
        if (other.tag != triggerEnterObjectTag || Clock.now - lastPlayMessageTime < timeOut) return;
        hook();
        lastPlayMessageTime = Clock.now;
    }
}
