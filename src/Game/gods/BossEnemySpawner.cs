/// <summary>Releases one enemy at a time through a teleport beam, in waves that follow the progress of a fight.</summary>
public sealed class BossEnemySpawner : Component
{
    public sealed class WaveOfSpawnEnemy
    {
        /// <summary>The wave lasts until the fight's progress is above this.</summary>
        public required float toProgress;
        public required float waitSpawnSeconds;
        public required Template[] enemys;
    }

    public required WaveOfSpawnEnemy[] wave;
    public required SceneObject spawnAcnhor;

    /// <summary>Its clip calls <see cref="SpawnTempEnemy"/>, and it switches itself off.</summary>
    public SceneObject teleportFX = null!;
    public SoundClips spawnSound = "Effects/Teleport";

    /// <summary>The least sight of its enemies, in units.</summary>
    public float enemySight = 10;

    private BossProgress bossProgress = null!;
    private Template? tempSourceenemy;
    private float nextTimeSpawnEnemy;

    public bool isActive { get; private set; }
    public int currentWave { get; private set; }

    /// <summary>Goes on with the wave and the wait at which it was stopped.</summary>
    public void StartSpawn(BossProgress bossProgress)
    {
        isActive = true;
        this.bossProgress = bossProgress;
    }

    /// <summary>Also cancels the enemy of a beam that already shines.</summary>
    public void StopSpawn() => isActive = false;

    public void SpawnEnemy()
    {
        if (currentWave < wave.Length && wave[currentWave].toProgress < bossProgress.getProgrees) currentWave++;
        if (currentWave >= wave.Length)
        {
            isActive = false;
            return;
        }
        var kinds = wave[currentWave].enemys;
        nextTimeSpawnEnemy = Clock.now + wave[currentWave].waitSpawnSeconds;
        tempSourceenemy = kinds.Length > 0 ? kinds[RandomHelper.Index(kinds.Length)] : null;
        teleportFX.SetActive(true);
        SoundManager.PlayAt(Object.position, spawnSound);
    }

    public void SpawnTempEnemy()
    {
        if (tempSourceenemy == null || !isActive) return;
        GodFight.Bring(tempSourceenemy, spawnAcnhor.position).unitStatsManager.sightOverrideFromSpawner = enemySight;
    }

    protected override void Frame()
    {
        if (isActive && nextTimeSpawnEnemy < Clock.now) SpawnEnemy();
    }
}
