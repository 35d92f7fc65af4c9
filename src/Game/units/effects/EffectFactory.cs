/// <summary>The settings of one special effect.</summary>
public sealed class EffectFactory
{
    public SpecialEffectType effectType;
    public UnitStat stat;
    public DamageType damageType;
    public EffectAnimType effectAnimType;
    public EnemyRace enemyRace = EnemyRace.AnyRace;

    /// <summary>Whole seconds.</summary>
    public int duration;

    /// <summary>Damage, change of a stat, percents of a stun, loss per second, force of a push.</summary>
    public float value;

    /// <summary>By how much a freeze lowers an enemy's resists.</summary>
    public int percent;

    /// <summary>Text id that a change of a stat carries.</summary>
    public int message;

    /// <summary>Applies again every second.</summary>
    public bool isPeriodic;

    /// <summary>Changes the base value instead of holding a modifier.</summary>
    public bool isInstant;

    /// <summary>Returns a new effect on every call, or null.</summary>
    /// <param name="valueDivider">Number of pellets that share the amount.</param>
    public ISpecialEffect? GetEffect(int valueDivider = 1) => effectType switch
    {
        SpecialEffectType.Damage => new Damage
        {
            type = damageType,
            race = enemyRace,
            value = value / valueDivider,
            duration = duration,
            effectAnimType = effectAnimType,
            isPeriodic = isPeriodic,
        },
        SpecialEffectType.ModifyStat =>
            new ModifyStat(stat, value / valueDivider, duration, isPeriodic, isInstant) { message = message, effectAnimType = effectAnimType },
        SpecialEffectType.Invisibility => new Invisibility(duration),
        SpecialEffectType.Invulnerability => new Invulnerability(duration),
        SpecialEffectType.Stun => new Stun(duration, value) { effectAnimType = effectAnimType },
        SpecialEffectType.Bleeding => new Bleeding(duration, value) { effectAnimType = effectAnimType },
        SpecialEffectType.Push => new Push(value / valueDivider),
        SpecialEffectType.Freeze => new Freeze(duration, percent),
        SpecialEffectType.SafeRoomTeleport => new SafeRoomEscape(),
        SpecialEffectType.OpenMap => new MapOpener(),
        _ => null,
    };
}
