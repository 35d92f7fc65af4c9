/// <summary>Why a unit died last.</summary>
public record struct ReasonDeath(DeathReasons reason)
{
    /// <summary>Types of damage and the deaths they bring have the same numbers.</summary>
    public ReasonDeath(DamageType type) : this((DeathReasons)type) { }
}
