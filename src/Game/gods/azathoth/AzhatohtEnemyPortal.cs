using System.Collections;

/// <summary>Brings enemies in a beam. Each counts for the room at once, and shows a moment later.</summary>
public sealed class AzhatohtEnemyPortal : Component
{
    private const int Beams = 2;

    /// <summary>Seconds from the beam to the enemy.</summary>
    public float waitShowEnemy = .2f;

    /// <summary>Each switches itself off when it has played.</summary>
    public List<SceneObject> FXPool = [];

    private readonly List<UnitEnemy> inside = [];

    public static AzhatohtEnemyPortal At(SceneObject mark)
    {
        var portal = mark.Add<AzhatohtEnemyPortal>();
        for (int i = 0; i < Beams; i++)
        {
            var beam = Template.Get("Effects/EnemyTeleportView").Make(mark, mark.position - new Vector2(0, EnemyTemplate.FootDepth));
            beam.SetActive(false);
            portal.FXPool.Add(beam);
        }
        return portal;
    }

    public UnitEnemy SpawnEnemy(Template unit)
    {
        var enemy = GodFight.Bring(unit, Object.position);
        StartRoutine(ShowFX(enemy));
        return enemy;
    }

    /// <summary>Whoever has not come out yet never will.</summary>
    public void Close()
    {
        foreach (var enemy in inside)
        {
            Room.Of(Object)?.RemoveEnemy(enemy);
            enemy.Object.Destroy();
        }
        inside.Clear();
    }

    private IEnumerator ShowFX(UnitEnemy enemy)
    {
        enemy.Object.SetActive(false);
        inside.Add(enemy);
        FXPool.Find(beam => !beam.isActive)?.SetActive(true);
        yield return Wait.Seconds(waitShowEnemy);
        if (inside.Remove(enemy)) enemy.Object.SetActive(true);
    }
}
