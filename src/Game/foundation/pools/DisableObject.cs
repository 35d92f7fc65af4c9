/// <summary>Switches its object off some time after it was switched on.</summary>
[Established]
public sealed class DisableObject : Component
{
    /// <summary>Seconds of game time; more than these must pass.</summary>
    public float timeToDisable = 1;

    private float counter;

    protected override void Enabled() => counter = 0;

    protected override void Frame()
    {
        counter += Clock.delta;
        if (counter > timeToDisable) Object.SetActive(false);
    }
}
