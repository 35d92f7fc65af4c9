/// <summary>One of several shots that an enemy knows.</summary>
public sealed class RangedAttackParameters
{
    /// <summary>Percents.</summary>
    public float attackChance;

    /// <summary>Replaces the enemy's own projectile from then on.</summary>
    public Template? bulletTemplate;
    public string animationName = "Ranged";
    public bool isPrecise = true;
}
