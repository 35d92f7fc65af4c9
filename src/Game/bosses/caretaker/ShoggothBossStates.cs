using System.Collections;
using Sounds;

/// <summary>Below the floor, until the entrance calls it.</summary>
public sealed class ShoggothBossDisabled(UnitEnemy boss) : EnemyState(boss)
{
    public override void Start() => enemy.spriteRenderer.enabled = false;
}

/// <summary>Comes up. Its tentacles and parts follow, however the state ends.</summary>
public sealed class ShoggothBossSpawn(BossShoggoth boss) : FlagState(boss, "Spawn", "OnSpawnStart", "OnSpawnEnd")
{
    public override bool isCanTransition => true;

    public override void Finish()
    {
        base.Finish();
        Act();
        boss.InitTentacles();
        boss.SpawnInitialBodyParts();
    }

    protected override void Play(bool isOn)
    {
        if (isOn) enemy.anim.SetTrigger("Spawn");
        else enemy.anim.ResetTrigger("Spawn");
    }

    protected override void Act() => enemy.spriteRenderer.enabled = true;
}

/// <summary>Leans on its broom and mutters.</summary>
public sealed class ShoggothBossIdle(UnitEnemy boss) : EnemyState(boss)
{
    public override bool isCanTransition => true;

    public override void Start() => Speak(SoundClipType.Chase);

    public override void Update() => ChangeStateIfPossible();
}

/// <summary>Sweeps its way towards the hero, and looks where he is once in each round of its clip.</summary>
public sealed class ShoggothBossChase(UnitEnemy boss) : EnemyState(boss)
{
    private const string OnIdleEnd = "OnIdleEnd";
    private const float Nearest = .75f;                             // units; any nearer, and it would shove him into the wall and sit on him

    private bool isMoving;

    public override IEnumerable<(string, string[])> Waits => [("Idle", [OnIdleEnd])];

    public override bool isCanTransition => enemy.IsPlayerSeen();

    public override void Start()
    {
        enemy.agent!.BringCenterTo(PlayerCenter);
        isMoving = true;
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Idle", true);
        Speak(SoundClipType.Chase);
    }

    public override void Update()
    {
        if (!isMoving) ChangeStateIfPossible();
        if (enemy.GetDistanceToPlayer() < Nearest) enemy.agent!.Stop();
    }

    public override void Finish() => enemy.anim.SetFlag("Idle", false);

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == OnIdleEnd) isMoving = false;
    }
}

/// <summary>Lets go of its broom and shudders while all that grew on it dies. Then it falls in, and is a stain on the floor.</summary>
public sealed class ShoggothBossDeath(BossShoggoth boss) : MassDeath(boss, "Death", "OnDeathEnd")
{
    private const int AboveOtherRemnants = 10000;

    public override void Start()
    {
        boss.DestroyAllTentacles();
        boss.DestroyAllBodyParts();
        enemy.damageReciever.enabled = false;
        enemy.agent!.Stop();
        enemy.spriteRenderer.enabled = true;
        enemy.anim.SetFlag("Shudder", true);
        enemy.StartRoutine(FallLater());
        enemy.sfx?.PlaySound(SoundClipType.Die);
    }

    protected override void LayDown()
    {
        enemy.spriteReflection?.Disable();
        enemy.spriteOrder.Stop();
        enemy.spriteRenderer.sortingLayer = "MonsterRemnants";
        enemy.spriteRenderer.order = AboveOtherRemnants;
    }

    private IEnumerator FallLater()
    {
        yield return Wait.Seconds(boss.bodyDeathDelay);
        enemy.anim.speed = 1;
        Fall();
        yield return Watch();
    }
}
