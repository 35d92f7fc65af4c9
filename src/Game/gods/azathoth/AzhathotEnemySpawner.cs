using System.Collections;

/// <summary>Sends waves through the portals, four enemies at a time. Each finished wave owes a piper, and pipers come one after another.</summary>
public sealed class AzhathotEnemySpawner : Component
{
    private const int AtOnce = 4, WaveBeforeShow = 2, Bodies = 200;

    public sealed class EnemyWave
    {
        /// <summary>The deaths that finish it, and those counted so far.</summary>
        public int amountUnits, unitsDead;

        /// <summary>Seconds: from scheduling an enemy to its portal's beam, and from this wave's end to the next one.</summary>
        public float waitSpawnEnemy, waitNextWave;
        public Template[] enemies = [];

        /// <summary>The portals with which it opens: none, or at least four. All other enemies take a random one.</summary>
        public AzhatohtEnemyPortal[] spawnPoints = [], randomSpawnPoints = [];

        public bool isOpened, isFinished;
    }

    /// <summary>At least four.</summary>
    public EnemyWave[] waves = [];
    public Template? piperSource;
    public int curretWaveIndex, needSpawnPiper;
    public DieNPC? lastPiper;

    private readonly List<SceneObject> diedEnamiesList = new(Bodies);
    private bool isStopped;

    /// <summary>Raised after the third wave. The fourth waits for <see cref="StartSpawn"/>.</summary>
    public event Action OnShowAzhatot = delegate { };
    public event Action<DieNPC> OnPiper = delegate { };

    private EnemyWave wave => waves[curretWaveIndex];

    private static Room room => ZoneManager.Instance!.actualRoom!;

    public void StartSpawn()
    {
        wave.isOpened = true;
        if (wave.spawnPoints.Length == 0) for (int i = 0; i < AtOnce; i++) SpawneEnemy(null);
        foreach (var point in wave.spawnPoints) SpawneEnemy(point);
    }

    /// <summary>From now on nobody appears: no scheduled enemy, none who is still inside a portal, no piper.</summary>
    public void Stop()
    {
        isStopped = true;
        foreach (var portal in waves.SelectMany(each => each.spawnPoints.Concat(each.randomSpawnPoints))) portal.Close();
    }

    /// <param name="point">Null for a random portal.</param>
    public void SpawneEnemy(AzhatohtEnemyPortal? point)
    {
        var scheduledIn = wave;
        StartRoutine(WaitAction(scheduledIn.waitSpawnEnemy, () =>
        {
            if ((point ?? Any(scheduledIn.randomSpawnPoints)) is { } portal && Any(scheduledIn.enemies) is { } kind) portal.SpawnEnemy(kind).OnDie += EnemyDied;
            else Log.Error($"{Object.name}: a wave has no portal or no enemy");
        }));

        static T? Any<T>(T[] all) where T : class => all.Length == 0 ? null : all[RandomHelper.Index(all.Length)];
    }

    /// <summary>A death counts for the current wave, whichever has sent the enemy.</summary>
    public void EnemyDied()
    {
        CheckDeadenemySpriteMask();
        if (wave.isFinished) return;
        wave.unitsDead++;
        if (isStopped || !wave.isOpened) return;
        if (wave.unitsDead <= wave.amountUnits - AtOnce) SpawneEnemy(null);
        else if (wave.unitsDead >= wave.amountUnits) ChangeWave();
    }

    /// <summary>Bodies show only where they lie on the platform.</summary>
    public void CheckDeadenemySpriteMask()
    {
        foreach (var child in room.enemiesContainer.children)
        {
            if (diedEnamiesList.Contains(child) || child.Get<UnitEnemy>() is not { isDead: true } enemy) continue;
            diedEnamiesList.Add(child);
            enemy.spriteRenderer.masked = MaskUse.Inside;
        }
    }

    public void ChangeWave()
    {
        wave.isFinished = true;
        needSpawnPiper++;
        CheckSpawnPiper();
        if (curretWaveIndex == WaveBeforeShow)
        {
            curretWaveIndex++;
            OnShowAzhatot();
        }
        else if (curretWaveIndex >= waves.Length - 1) WavesEnd();
        else StartRoutine(WaitAction(wave.waitNextWave, OpenNextWave));
    }

    public void CheckSpawnPiper()
    {
        if (isStopped || lastPiper is { exists: true } || needSpawnPiper <= 0) return;
        needSpawnPiper--;
        lastPiper = piperSource?.Make(room.roomPropsContainer, room.roomPropsContainer.position).GetBelow<DieNPC>();
        if (lastPiper == null)
        {
            Log.Error($"{Object.name}: there is no piper");
            return;
        }
        lastPiper.OnDie += PiperIsDead;
        OnPiper(lastPiper);
    }

    public void PiperIsDead()
    {
        lastPiper = null;
        CheckSpawnPiper();
    }

    private static void WavesEnd() => Log.Info(" waves end");

    private void OpenNextWave()
    {
        curretWaveIndex++;
        StartSpawn();
    }

    private IEnumerator WaitAction(float timeWait, Action action)
    {
        yield return Wait.Seconds(timeWait);
        if (!isStopped) action();
    }
}
