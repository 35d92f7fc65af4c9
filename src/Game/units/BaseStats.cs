/// <summary>An enemy's starting stats.</summary>
public sealed class EnemyStats
{
    public int health;
    public float movementSpeed, sight;

    /// <summary>Projectiles hurt it only through its trigger colliders.</summary>
    public bool noDmgOnPhysColHit;
}

/// <summary>The starting stats of a breakable prop.</summary>
public sealed class ItemStats
{
    public int health;
}
