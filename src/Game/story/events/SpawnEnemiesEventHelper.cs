namespace GamePlayEvents;

/// <summary>Shows a designer where an event's enemies will appear, in the view of a whole room. In play it does nothing.</summary>
public sealed class SpawnEnemiesEventHelper : Component
{
    private const float PointRadius = .1f;                          // units

    public SpawnEnemiesEvent? spawnEvent;

    protected override void Started()
    {
        if (Scenes.Current != MapPreview.Scene) return;
        foreach (var point in spawnEvent?.enemies.OfType<EnemySpawnPoint>() ?? [])
        {
            var place = Object.position + point.position;
            DebugLines.Line(Object.position, place, Color.Blue, float.PositiveInfinity);
            DebugLines.Capsule(place, new(2 * PointRadius), 0, Color.Red, float.PositiveInfinity);
        }
    }
}
