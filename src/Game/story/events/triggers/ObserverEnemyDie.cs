/// <summary>Passes the death of one enemy on.</summary>
public sealed class ObserverEnemyDie : Component
{
    public UnitEnemy enemy = null!;

    public event Action OnDie = delegate { };

    protected override void Started() => enemy.OnDie += () => OnDie();
}
