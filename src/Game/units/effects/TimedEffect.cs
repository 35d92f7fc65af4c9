/// <summary>
/// An effect that runs for a time. Alone it ticks every frame and ends itself; as a member of a global effect it is ticked and ended by that.
/// </summary>
public abstract class TimedEffect(float totalDuration) : SpecialEffect, IDurationEffect
{
    protected EffectClock clock;
    protected float totalDuration = totalDuration;
    protected bool isActive = true, isPartOfGlobal;
    public EffectAnimType effectAnimType;

    public float durationTime => totalDuration;
    public override bool IsActive() => isActive;
    public override EffectAnimType GetEffectAnimType() => effectAnimType;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        this.isPartOfGlobal = isPartOfGlobal;
        clock.Start(Clock.now);
        if (!isPartOfGlobal) GlobalTime.onUpdate += Tick;
    }

    public override void Stop()
    {
        GlobalTime.onUpdate -= Tick;
        isActive = false;
        if (!isPartOfGlobal) OnEffectStop?.Invoke(this);
    }
}
