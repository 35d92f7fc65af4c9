/// <summary>Dormant figures that all wake when one of them does.</summary>
public sealed class EnemySpot : Component
{
    public EnemyNPC[] enemies = [];

    public void AttackPlayer()
    {
        foreach (var figure in enemies) figure.OnSpawnEnemy -= AttackPlayer;
        foreach (var figure in enemies) figure.SpawnEnemy();
    }

    protected override void Started()
    {
        foreach (var figure in enemies) figure.OnSpawnEnemy += AttackPlayer;
    }
}
