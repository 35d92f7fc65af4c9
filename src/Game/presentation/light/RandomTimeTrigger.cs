/// <summary>Calls a hook of the scenery repeatedly, at random intervals.</summary>
public sealed class RandomTimeTrigger : Component
{
    /// <summary>Seconds of game time.</summary>
    public RangedFloat triggerTime;

    public event Action? OnTriggerEvent;

    private float currentTime, nextTriggerTime;

    protected override void Started() => Wind();

    protected override void Frame()
    {
        currentTime += Clock.delta;
        if (currentTime < nextTriggerTime) return;
        OnTriggerEvent?.Invoke();
        Wind();
    }

    private void Wind()
    {
        currentTime = 0;
        nextTriggerTime = SceneryDice.Float(triggerTime.minValue, triggerTime.maxValue);
    }
}
