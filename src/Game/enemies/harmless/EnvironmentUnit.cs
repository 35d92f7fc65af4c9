/// <summary>A creature that lives in a room and doesn't fight.</summary>
public abstract class EnvironmentUnit : UnitEnemy
{
    /// <summary>What its rays look for when it chooses where to go.</summary>
    public LayerMask runAwayMask;
}
