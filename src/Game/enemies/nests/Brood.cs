/// <summary>The enemies that a nest has released. They join the nest's own room, which may no longer be the current one.</summary>
public sealed class Brood(UnitEnemy nest)
{
    private readonly List<UnitEnemy> released = [];

    public int AliveCount
    {
        get
        {
            released.RemoveAll(enemy => !enemy.exists || enemy.isDead);
            return released.Count;
        }
    }

    public UnitEnemy Release(Template kind, Vector2 at)
    {
        var room = Room.Of(nest.Object);
        var enemy = kind.Make<UnitEnemy>(room?.enemiesContainer, at);
        released.Add(enemy);
        room?.AddEnemy(enemy);
        return enemy;
    }
}
