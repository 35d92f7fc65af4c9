/// <summary>Brings one enemy into its own room, which counts it.</summary>
public sealed class QuestSpawnEnemy : Component
{
    public Template enemy = null!;

    /// <summary>Units from its object.</summary>
    public Vector2 offset;

    public void SpawnEnemies()
    {
        var room = Room.Of(Object)!;
        room.AddEnemy(enemy.Make<UnitEnemy>(room.enemiesContainer, Object.position + offset));
    }
}
