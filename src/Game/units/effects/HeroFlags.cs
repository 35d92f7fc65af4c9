/// <summary>Hides the hero from all enemies for a time.</summary>
public sealed class Invisibility(int duration) : TimedEffect(duration)
{
    private UnitPlayer? hidden;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Invisibility;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        hidden = PlayerManager.instancePlayer;
        hidden?.invisibility.Hold(this);
    }

    public override void Tick()
    {
        if (isActive && !isPartOfGlobal && clock.IsPast(Clock.now, totalDuration)) Stop();
    }

    public override void Stop()
    {
        hidden?.invisibility.Release(this);
        base.Stop();
    }
}

/// <summary>The hero ignores all damage and effects for a time.</summary>
public sealed class Invulnerability(int duration) : TimedEffect(0)
{
    private UnitPlayer? guarded;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Invulnerability;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        totalDuration = duration;
        guarded = unit as UnitPlayer;
        guarded?.invulnerability.Hold(this);
    }

    public override void Tick()
    {
        if (isActive && !isPartOfGlobal && clock.IsPast(Clock.now, totalDuration)) Stop();
    }

    public override void Stop()
    {
        guarded?.invulnerability.Release(this);
        base.Stop();
    }
}
