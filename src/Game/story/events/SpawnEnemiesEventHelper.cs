namespace GamePlayEvents;

/// <summary>Shows a designer where an event's enemies will appear, in the room editor. In play it does nothing.</summary>
public sealed class SpawnEnemiesEventHelper : Component
{
    private const float PointRadius = .1f;                          // units

    public SpawnEnemiesEvent? spawnEvent;

    public void Draw(DebugPen pen)
    {
        foreach (var point in spawnEvent?.enemies.OfType<EnemySpawnPoint>() ?? [])
        {
            var place = Object.position + point.position;
            pen.Line(Color.Blue, Object.position, place);
            pen.Circle(Color.Red, place, PointRadius);
        }
    }
}
