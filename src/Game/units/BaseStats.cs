/// <summary>What an enemy begins with.</summary>
public sealed class EnemyStats
{
    public int health;
    public float movementSpeed, sight;

    /// <summary>Projectiles hurt it only through its trigger colliders.</summary>
    public bool noDmgOnPhysColHit;
}

/// <summary>What a prop that breaks begins with.</summary>
public sealed class ItemStats
{
    public int health;
}
