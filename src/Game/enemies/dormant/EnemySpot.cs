/// <summary>Dormant figures that all wake when one of them does.</summary>
public sealed class EnemySpot : Component
{
    public EnemyNPC[] enemies = [];

    public void AttackPlayer() => enemies.WakeAll(AttackPlayer);

    protected override void Started() => enemies.Watch(AttackPlayer);
}
