using System.Collections;
using GamePlayEvents;

/// <summary>
/// Sends the heroes' doubles on stage one by one, the hero's own last. While the god's power holds the line begins again; without it the line runs out,
/// and that is the win.
/// </summary>
public sealed class BattleNyarlothotepController : Component
{
    /// <param name="dialogue">Runs when this double comes as the last of all.</param>
    public sealed record HeroEnemy(HeroType type, Template? enemy, GamePlayEvent? dialogue);

    public required GodFight fight;
    public required SceneObject spawnPoint;
    public required GamePlayEvent winerEvent;
    public List<HeroEnemy> heroEnemies = [];
    public SceneObject? teleportFX;

    /// <summary>Each call must lead to one <see cref="SpawnEnamies"/>.</summary>
    public event Action OnstartSpawnEnamies = delegate { };

    public HeroEnemy? lastEnemy { get; private set; }
    public int curentEnemyIndex { get; private set; }
    public bool isDisablePower { get; private set; }

    public void StartSpawns()
    {
        CheckCurrentPlayerType();
        SpawnNextEnemies();
    }

    public void CheckCurrentPlayerType()
    {
        lastEnemy = heroEnemies.Find(entry => entry.type == PlayerManager.instancePlayer?.heroType);
        if (lastEnemy == null) return;
        heroEnemies.Remove(lastEnemy);
        heroEnemies.Add(lastEnemy);
    }

    public void SpawnNextEnemies()
    {
        if (curentEnemyIndex == heroEnemies.Count) PlayerWin();
        else OnstartSpawnEnamies();
    }

    public void SpawnEnamies()
    {
        var entry = heroEnemies[curentEnemyIndex];
        if (isDisablePower && curentEnemyIndex == heroEnemies.Count - 1) entry.dialogue?.Run(this);
        curentEnemyIndex++;
        if (!isDisablePower) curentEnemyIndex %= heroEnemies.Count;
        if (entry.enemy == null)
        {
            Log.Error($"{Object.name} has no double of the {entry.type}");
            SpawnNextEnemies();
            return;
        }
        GodFight.Bring(entry.enemy, spawnPoint.position).OnDie += SpawnNextEnemies;
    }

    public void DisabledPowerNyarlothotep() => isDisablePower = true;

    public void PlayerWin() => fight.Win(Victory());

    private IEnumerator Victory()
    {
        fight.ReportWin();
        winerEvent.Run(this);
        yield break;
    }
}
