/// <summary>Every hit in the game: an amount of a type, dealt once or every second. Each receiver gets a copy of its own.</summary>
public sealed class Damage : ISpecialEffect, IDurationEffect
{
    public DamageType type;
    public DamageMethod method;
    public EnemyRace race = EnemyRace.AnyRace;

    /// <summary>Positive; it becomes a loss of health.</summary>
    public float value;

    /// <summary>Seconds; below 1 for a single hit. A periodic damage hits duration - 1 times.</summary>
    public float duration;
    public EffectAnimType effectAnimType;
    public bool isPeriodic;

    private EffectClock clock;
    private float currentValue, totalDuration;
    private bool isActive = true, isPartOfGlobal;

    [System.Text.Json.Serialization.JsonIgnore]
    public Action<ISpecialEffect>? OnEffectStop { get; set; }

    float IDurationEffect.durationTime => totalDuration;

    public Damage Clone() => new()
    {
        type = type, method = method, race = race, value = value, duration = duration, effectAnimType = effectAnimType, isPeriodic = isPeriodic,
    };

    public void Begin(Unit target, bool isPartOfGlobal)
    {
        totalDuration = duration - 1;
        clock.Start(Clock.now);
        this.isPartOfGlobal = isPartOfGlobal;
        if (!isPartOfGlobal) GlobalTime.onUpdate += Tick;
        currentValue = value > 0 ? -value : 0;
    }

    public void Tick()
    {
        if (!isActive) return;
        if (isPeriodic && clock.NextSecond(Clock.now)) currentValue = -value;
        if (!isPartOfGlobal && clock.IsPast(Clock.now, totalDuration)) Stop();
    }

    public void Stop()
    {
        GlobalTime.onUpdate -= Tick;
        isActive = false;
        if (!isPartOfGlobal) OnEffectStop?.Invoke(this);
    }

    public SimpleEffectContainer? GetSimpleEffectContainer()
    {
        var contribution = new SimpleEffectContainer(UnitStat.Health, currentValue, SpecialEffectActivationType.Instant);
        currentValue = 0;
        return contribution;
    }

    public bool IsActive() => isActive;
    public bool CanBeCancelled() => true;
    public GlobalEffectName GetGlobalEffectName() => GlobalEffectName.Common;
    public EffectVisualType GetEffectVisualType() => DamageToEffectHelper.GetEffectType(type);
    public EffectAnimType GetEffectAnimType() => effectAnimType;
}
