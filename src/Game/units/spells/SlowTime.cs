/// <summary>Slows game time for as long as it is active. The pause is not affected.</summary>
public sealed class SlowTime : Component
{
    /// <summary>Share of the normal speed.</summary>
    public float timScaleEffect = .5f;

    public void Activate() => Clock.Hold(this, timScaleEffect);

    public void Stop() => Clock.Release(this);

    protected override void Disabled() => Stop();
}
