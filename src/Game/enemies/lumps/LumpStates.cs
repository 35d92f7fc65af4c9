public sealed class LumpIdle(UnitEnemy lump) : FlagState(lump, "Idle", null, "OnIdleEnd")
{
    public override bool isCanTransition => true;
}

/// <summary>One aimed shot, unless the hero leaves its sight first.</summary>
public sealed class LumpAttack(UnitEnemy lump) : FlagState(lump, "Attack", "AttackTrigger", "OnAttackEnd")
{
    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
    }

    protected override void Act() => enemy.Shoot(enemy.Center);
}

public sealed class LumpHit(UnitEnemy lump) : FlagState(lump, "Hit", null, "OnHitEnd")
{
    public override bool isCanTransition => true;

    public override void Start()
    {
        base.Start();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Hit);
    }
}

/// <summary>Plays its clip after a short random pause, so that the lumps of one owner don't move as one.</summary>
public abstract class LumpDelayedState(UnitEnemy lump, string flag, string end) : FlagState(lump, flag, null, end)
{
    private const float LongestDelay = .25f;                        // seconds

    private float currentTime, delayTime;
    private bool isWaiting;

    public override void Start()
    {
        currentTime = 0;
        delayTime = RandomHelper.Float(0, LongestDelay);
        isWaiting = true;
    }

    public override void Update()
    {
        if (!isWaiting)
        {
            base.Update();
            return;
        }
        currentTime += Clock.delta;
        if (currentTime <= delayTime) return;
        isWaiting = false;
        StartClip();
    }

    protected virtual void StartClip() => base.Start();
}

/// <summary>Sinks, and stays away until it is told to rise.</summary>
public sealed class LumpHidden(UnitEnemy lump) : LumpDelayedState(lump, "Hide", HideAnimEnd)
{
    private const string HideAnimEnd = "OnHideEnd";

    protected override bool EndsNow()
    {
        enemy.spriteRenderer.enabled = false;
        return true;
    }
}

public sealed class LumpRespawn(UnitEnemy lump) : LumpDelayedState(lump, "Respawn", RespawnAnimEnd)
{
    private const string RespawnAnimEnd = "OnRespawnEnd";

    public override void Start()
    {
        enemy.spriteRenderer.sortingLayer = "Player";
        base.Start();
    }

    /// <summary>A hit or an order can cut the pause short; whatever follows must be seen.</summary>
    public override void Finish()
    {
        base.Finish();
        enemy.spriteRenderer.enabled = true;
    }

    protected override void StartClip()
    {
        base.StartClip();
        enemy.spriteRenderer.enabled = true;
    }
}

/// <summary>Pops and leaves nothing. A lump that rises again is whole.</summary>
public sealed class LumpDeath(UnitEnemy lump) : MassDeath(lump, "Die", "OnDeathEnd")
{
    private const float ClipSpeed = 2;

    private Routine? watchdog;

    public override void Start()
    {
        enemy.anim.speed = ClipSpeed;
        enemy.anim.SetTrigger("Die");
        watchdog = enemy.StartRoutine(Watch());
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Die);
    }

    public override void Finish()
    {
        watchdog?.Stop();
        enemy.anim.speed = 1;
        enemy.anim.ResetTrigger("Die");
        enemy.diedCompletely = enemy.lastAnimationFramePlayed = false;
        enemy.unitStatsManager.PushHealthToLimit();
    }

    public override void OnDeathEnd()
    {
        enemy.spriteRenderer.enabled = false;
        enemy.diedCompletely = true;
    }
}
