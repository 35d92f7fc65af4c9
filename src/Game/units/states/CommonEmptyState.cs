/// <summary>Does nothing, for ever.</summary>
public sealed class CommonEmptyState(UnitEnemy enemy) : EnemyState(enemy);
