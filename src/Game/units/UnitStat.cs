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
