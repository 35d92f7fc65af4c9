/// <summary>One shot of an enemy; bonuses of its stats count at once.</summary>
public sealed class EnemyRangedWeapParams
{
    private const float MinAttackSpeed = 0.1f, MinAttackRange = 0.5f;

    public List<Damage> allDamage = [];
    public List<EffectContainer?> specialEffects = [];

    /// <summary>Speed of the clip.</summary>
    public float atkSpeed = 1;

    /// <summary>Units; how far it shoots, and how far the shots fly.</summary>
    public float atkRange = 6, minShootRange;

    /// <summary>Units a second.</summary>
    public float projectileSpeed = 6;
    public int projectileAmount = 1;

    /// <summary>Degrees to each side: of the cone in which it shoots, and of the spread.</summary>
    public float shootingAngle = 30, dispersionAngle;
    public Template? bulletTemplate, gunFireTemplate, shellTemplate;
    public SoundClips? shootSound;

    /// <summary>Seconds that a shot stays after it has met something.</summary>
    public float ttlAfterCollision;
    private UnitStatsManager? enemyStats;

    public void Initialize(UnitStatsManager stats) => enemyStats = stats;

    public float AtkBonus => enemyStats?.rangedAtkDamageBonus.Value ?? 0;
    public float AtkSpeed => MathF.Max(MinAttackSpeed, atkSpeed + (enemyStats?.rangedAtkSpeedBonus.Value ?? 0));
    public float AtkRange => MathF.Max(MinAttackRange, atkRange + (enemyStats?.rangedAtkRangeBonus.Value ?? 0));
}

/// <summary>Damage and effects of one kind of shot, for those who change what they shoot.</summary>
public sealed class RangedDamageContainer
{
    public List<Damage> allDamage = [];
    public List<EffectContainer?> specialEffects = [];
}
