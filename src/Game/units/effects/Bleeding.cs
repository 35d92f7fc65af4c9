/// <summary>Takes health every second, past all resists; the hero leaves stains.</summary>
public sealed class Bleeding(int duration, float value) : TimedEffect(duration - 1)
{
    private Unit? myTarget;
    private float currentValue;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Bleeding;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        myTarget = unit;
        currentValue = -value;
    }

    public override void Tick()
    {
        if (!isActive) return;
        if (clock.NextSecond(Clock.now))
        {
            if (myTarget is not { exists: true })
            {
                Stop();
                return;
            }
            currentValue = -value;
            if (myTarget is UnitPlayer player && ZoneManager.Instance?.actualRoom is { } room) player.vfx?.ShowGroundStain(player.Center, room);
        }
        if (!isPartOfGlobal && clock.IsPast(Clock.now, totalDuration)) Stop();
    }

    public override void Stop()
    {
        GlobalTime.onUpdate -= Tick;
        isActive = false;
        OnEffectStop?.Invoke(this);
    }

    public override SimpleEffectContainer? GetSimpleEffectContainer()
    {
        var contribution = new SimpleEffectContainer(UnitStat.Health, currentValue, SpecialEffectActivationType.Instant);
        currentValue = 0;
        return contribution;
    }
}
