using Sounds;

/// <summary>Waits underground for the hero.</summary>
public sealed class TentacleTrapHidden(TentacleTrap trap) : EnemyState(trap)
{
    public override bool isCanTransition => !trap.playerWithin;

    public override void Update()
    {
        if (trap.playerWithin) ChangeStateIfPossible();
    }
}

/// <summary>The arms rise, and sway until the hero is within reach or gone.</summary>
public sealed class TentacleTrapShow(TentacleTrap trap) : EnemyState(trap)
{
    private int tentaclesActivatedCount;
    private bool isActivated, isActivating;

    public override bool isCanTransition => trap.playerWithin && !isActivating;

    public override void Start()
    {
        isActivated = false;
        isActivating = true;
        tentaclesActivatedCount = 0;
        foreach (var tentacle in trap.tentacles) tentacle.Appear(CheckActivated);
        trap.sfx?.PlaySound(SoundClipType.Hit);
    }

    public override void Update()
    {
        if (isActivated) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        isActivated = true;
        isActivating = false;
    }

    private void CheckActivated() => isActivated = ++tentaclesActivatedCount >= trap.tentacles.Length;
}

/// <summary>The arm of the hero's quadrant lashes. Its first impact hurts and starts the timer of all further damage.</summary>
public sealed class TentacleTrapAttack : EnemyState
{
    private const float Quadrant = 90;                              // degrees

    private readonly TentacleTrap trap;
    private readonly Action onImpact;
    private float lastDamageToPlayerTime;
    private bool playerDamageTimerStarted;

    public TentacleTrapAttack(TentacleTrap trap) : base(trap)
    {
        this.trap = trap;
        onImpact = StartPlayerDamageTimer;
    }

    public override bool isCanTransition => trap.isCanAttack;

    public override void Start()
    {
        lastDamageToPlayerTime = 0;
        playerDamageTimerStarted = false;
        Speak(SoundClipType.Chase);
    }

    public override void Update()
    {
        int lashing = isCanTransition && Player is { } hero ? SectorOf(hero) : -1;
        for (int i = 0; i < trap.tentacles.Length; i++)
            if (i == lashing) trap.tentacles[i].Hit(onImpact); else trap.tentacles[i].Idle();
        if (playerDamageTimerStarted && Clock.now >= lastDamageToPlayerTime + trap.damagePeriod) DamagePlayer();
    }

    private int SectorOf(UnitPlayer hero) =>
        Math.Min((int)(AngleHelper.Vector2Angle(hero.Center + hero.circleCollider.offset - trap.Center) / Quadrant), trap.tentacles.Length - 1);

    private void StartPlayerDamageTimer()
    {
        if (playerDamageTimerStarted) return;
        DamagePlayer();
        playerDamageTimerStarted = true;
    }

    private void DamagePlayer()
    {
        if (!trap.isCanAttack || Player is not { } hero) return;
        TrapVictims.Hurt(hero, trap.effects, trap.Center);
        lastDamageToPlayerTime = Clock.now;
        trap.sfx?.PlaySound(SoundClipType.Attack);
    }
}

/// <summary>The arms sink.</summary>
public sealed class TentacleTrapHide(TentacleTrap trap) : EnemyState(trap)
{
    private int disappearedTentacleCount;
    private bool isHiding, isHidden;

    public override bool isCanTransition => !trap.playerWithin && !isHiding;

    public override void Start()
    {
        isHiding = true;
        isHidden = false;
        disappearedTentacleCount = 0;
        foreach (var tentacle in trap.tentacles) tentacle.Disappear(CheckDisappear);
        trap.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Update()
    {
        if (isHidden) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        isHiding = false;
        isHidden = true;
    }

    private void CheckDisappear() => isHidden = ++disappearedTentacleCount >= trap.tentacles.Length;
}
