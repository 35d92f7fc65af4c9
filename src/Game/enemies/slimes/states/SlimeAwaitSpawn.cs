/// <summary>Waits unseen, for ever if need be. Its colliders stay on.</summary>
public sealed class SlimeAwaitSpawn(UnitEnemy slime) : EnemyState(slime)
{
    public override void Start() => enemy.Show(sprite: false, shadow: false);

    public override void Update()
    {
        enemy.GrowSight();
        ChangeStateIfPossible();
    }

    public override void Finish() => enemy.Show(sprite: true, shadow: true);
}
