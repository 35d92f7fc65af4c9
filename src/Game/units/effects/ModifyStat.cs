/// <summary>Changes one stat: once, every second, or for as long as it lasts.</summary>
public sealed class ModifyStat(UnitStat stat, float value, float duration, bool isPeriodic, bool isInstant) : TimedEffect(duration)
{
    private const float Endless = -1;

    public readonly UnitStat stat = stat;
    public readonly float value = value;
    public readonly bool isInstant = isInstant;
    public int message;
    private float currentValue;
    private Unit? target;

    public override EffectVisualType GetEffectVisualType() => stat switch
    {
        UnitStat.Mind => EffectVisualType.None,
        UnitStat.Health => value >= 0 ? EffectVisualType.Heal : EffectVisualType.None,
        _ => value >= 0 ? EffectVisualType.Improvement : EffectVisualType.Debuff,
    };

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        target = unit;
        Apply();
    }

    public override void Tick()
    {
        if (totalDuration == Endless || !isActive) return;
        if (isPeriodic && clock.NextSecond(Clock.now)) Apply();
        if (!isPartOfGlobal && clock.IsPast(Clock.now, totalDuration)) Stop();
    }

    public override SimpleEffectContainer? GetSimpleEffectContainer()
    {
        var contribution = new SimpleEffectContainer(stat, currentValue,
            isInstant ? SpecialEffectActivationType.Instant : SpecialEffectActivationType.Passive, message);
        if (isInstant) currentValue = 0;
        return contribution;
    }

    private void Apply()
    {
        currentValue = value;
        RunAnimation();
    }

    private void RunAnimation()
    {
        if (stat == UnitStat.Mind && target is { isCharacter: true, exists: true }) SpecialEffectsHolder.Instance?.ShowMindChange(target, isLoss: value < 0);
    }
}
