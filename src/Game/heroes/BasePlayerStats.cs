/// <summary>A hero's starting stats. Four of the bonuses affect no stat.</summary>
public sealed class BasePlayerStats
{
    public int health, healthLimit;
    public float healthRegenration;
    public int energy, energyLimit;
    public float energyRegenration, mind, mindLimit, armor, movementSpeed, movementSpeedCoefficient = 1, sight;

    /// <summary>Applies to both melee and ranged attacks.</summary>
    public float damageBonus;
    public float aoeDamageBonus;
    [Established] public float atkSpeedBonus, projectileSpeedBonus, atkRangeBonus;

    /// <summary>What the story's difficulty adds to these numbers.</summary>
    public GameDifficultyDatabase? database;

    public BasePlayerStats Clone() => (BasePlayerStats)MemberwiseClone();

    public float GetValueOfType(UnitStat stat) => stat switch
    {
        UnitStat.Health => health,
        UnitStat.HealthLimit => healthLimit,
        UnitStat.HealthRegeneration => healthRegenration,
        UnitStat.Energy => energy,
        UnitStat.EnergyLimit => energyLimit,
        UnitStat.EnergyRegeneration => energyRegenration,
        UnitStat.Mind => mind,
        UnitStat.MindLimit => mindLimit,
        UnitStat.Armor => armor,
        UnitStat.AOEDamage => aoeDamageBonus,
        UnitStat.Sight => sight,
        _ => 0,
    };
}
