/// <summary>Every number that describes a fighting unit.</summary>
public enum UnitStat
{
    None = -1,
    Health = 0, HealthLimit = 1, HealthRegeneration = 2,
    Energy = 3, EnergyLimit = 4, EnergyRegeneration = 5,
    Mind = 6, MindLimit = 7,
    Armor = 8, MovementSpeed = 9, MovementSpeedCoefficient = 10,
    MeleeAtkDamage = 11, MeleeAtkSpeed = 12, MeleeAtkRange = 13,
    RangedAtkDamage = 14, RangedAtkSpeed = 15, RangedAtkRange = 16, RangedReloadSpeed = 17,
    ProjectileSpeed = 18, AOEDamage = 19, Sight = 20,
    PhysicalResist = 21, AcidResist = 22, FireResist = 23, PoisonResist = 24, MentalResist = 25, ElectricalResist = 26, FrostResist = 27,
    MindRegeneration = 28,
}

public enum DamageType { Physical = 0, Acid = 1, Fire = 2, Poison = 3, Mental = 4, Electrical = 5, Ice = 6 }

public enum DamageMethod { Unspecified = 0, Melee = 1, Ranged = 2, Magic = 3, MinePlayer = 4 }

public enum DeathReasons { Wounds = 0, Acid = 1, Fire = 2, Poison = 3, Mental = 4, Electrical = 5, Ice = 6, Parasite = 7 }

/// <summary>Why a unit died last.</summary>
public record struct ReasonDeath(DeathReasons reason)
{
    /// <summary>Types of damage and the deaths they bring have the same numbers.</summary>
    public ReasonDeath(DamageType type) : this((DeathReasons)type) { }
}

/// <summary>Whole percents of a damage type that never arrive.</summary>
public sealed class DamageResist
{
    public DamageType type;
    public int value;
}

public static class UnitStatHelper
{
    public const int StatCount = 29;
}

public static class DamageToResist
{
    public static UnitStat GetUnitResistStat(DamageType type) => type is >= DamageType.Physical and <= DamageType.Ice ? UnitStat.PhysicalResist + (int)type : UnitStat.None;
}
