/// <summary>One blow of an enemy; bonuses of its stats count at once.</summary>
public sealed class EnemyMeleeParams
{
    private const float MinAttackSpeed = 0.1f, MinAttackRange = 0.1f;

    public List<Damage> allDamage = [];
    public List<EffectContainer?> specialEffects = [];

    /// <summary>Speed of the clip.</summary>
    public float atkSpeed = 1;

    /// <summary>Units.</summary>
    public float atkRange = 1;

    /// <summary>A sound that replaces the attack sound of its voice.</summary>
    public SoundClips? attackSound;

    /// <summary>What is seen of a strike.</summary>
    public Template slashTemplate = Template.Get("Slashes/Foe");
    private UnitStatsManager? enemyStats;

    public void Initialize(UnitStatsManager stats) => enemyStats = stats;

    public float AtkBonus => enemyStats?.meleeAtkDamageBonus.Value ?? 0;
    public float AtkSpeed => MathF.Max(MinAttackSpeed, atkSpeed + (enemyStats?.meleeAtkSpeedBonus.Value ?? 0));
    public float AtkRange => MathF.Max(MinAttackRange, atkRange + (enemyStats?.meleeAtkRangeBonus.Value ?? 0));
}

/// <summary>Strikes one unit; the attack states decide when.</summary>
public sealed class EnemyMeleeWeapon
{
    public UnitEnemy enemy = null!;

    public void AttackUnit(Unit unit, EnemyMeleeParams parameters)
    {
        var damages = Blow.Build(parameters.allDamage, parameters.AtkBonus, DamageMethod.Melee, race: enemy.monsterRace);
        foreach (var slot in parameters.specialEffects)
            if (slot == null) Log.Error("Прошёл пустой специальный эффект от монстра " + enemy.Object.name);
        Blow.Deliver(unit, damages, unit.Object.position, parameters.specialEffects, enemy.Object.position);
    }
}
