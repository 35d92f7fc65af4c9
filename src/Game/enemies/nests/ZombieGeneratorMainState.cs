/// <summary>A vault's round: the door opens, a monster comes out, the door shuts when it has walked away, and the delay runs.</summary>
public sealed class ZombieGeneratorMainState : EnemyState
{
    private const float ClearOfDoor = 1.5f;                         // units from the vault

    private readonly ZombieGenerator vault;
    private readonly Brood aliveEnemys;
    private readonly Animator door;
    private UnitEnemy? lastSpawnedEnemy;
    private float currentTime;
    private bool isStarted, isAnimPlaying, isOpened, isEmptyListLogged;

    /// <param name="aliveEnemys">Shared by the main states of one vault, so that its limit holds for both together.</param>
    public ZombieGeneratorMainState(ZombieGenerator vault, Brood aliveEnemys) : base(vault)
    {
        this.vault = vault;
        this.aliveEnemys = aliveEnemys;
        door = vault.doorHandler.Get<Animator>()!;
        vault.doorHandler.doorOpened += SetDoorOpened;
        vault.doorHandler.doorClosed += SetDoorClosed;
    }

    public override IEnumerable<(string, string[])> Waits => [("Idle", [])];

    public override bool isCanTransition => true;

    private bool isCanCast => enemy.IsPlayerSeen() && aliveEnemys.AliveCount < vault.limitAliveEnemies;

    private bool IsDoorwayClear =>
        lastSpawnedEnemy is not { exists: true, isDead: false } last || Vector2.Distance(last.Center, enemy.Center) > ClearOfDoor;

    public override void Update()
    {
        if (!isStarted && isCanCast)
        {
            isStarted = true;
            Cast();
        }
        else if (isOpened)
        {
            if (!door.GetFlag("Closing") && IsDoorwayClear) MoveDoor("Closing", blocks: true);
        }
        else if (!isAnimPlaying && isCanCast)
        {
            currentTime += Clock.delta;
            if (currentTime < vault.monsterSpawnDelay) return;
            Cast();
            currentTime = 0;
        }
    }

    /// <summary>It also ends a release, because a door that is stopped never reports.</summary>
    public override void Finish()
    {
        door.SetFlag("Opening", false);
        enemy.anim.SetFlag("Idle", false);
        SetDoorClosed();
    }

    private void Cast()
    {
        var kinds = vault.monsterList.zonePossibleMonsters;
        if (kinds.Length == 0)
        {
            if (!isEmptyListLogged) Log.Warning($"The monster list of {enemy.Object.name} is empty");
            isEmptyListLogged = true;
            return;
        }
        lastSpawnedEnemy = aliveEnemys.Release(kinds[RandomHelper.Index(kinds.Length)], vault.spawnPosition.position);
        MoveDoor("Opening", blocks: false);
        enemy.anim.SetFlag("Idle", false);                          // raised anew, the flag swings the bell again
        enemy.anim.SetFlag("Idle", true);
        isAnimPlaying = true;
    }

    private void MoveDoor(string flag, bool blocks)
    {
        door.SetFlag(flag, true);
        PlayDoorSound();
        vault.particles.SetActive(true);
        vault.doorCollider.enabled = blocks;
    }

    private void PlayDoorSound() => enemy.sfx?.PlaySound(vault.doorSound);

    private void SetDoorOpened() => StopDoor("Opening", isOpen: true);

    private void SetDoorClosed()
    {
        StopDoor("Closing", isOpen: false);
        isAnimPlaying = false;
    }

    private void StopDoor(string flag, bool isOpen)
    {
        door.SetFlag(flag, false);
        door.SetFlag("Open", isOpen);
        vault.particles.SetActive(false);
        vault.doorCollider.enabled = !isOpen;
        isOpened = isOpen;
    }
}
