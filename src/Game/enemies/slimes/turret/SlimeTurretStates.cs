/// <summary>Waits in the floor, where nothing can hit it.</summary>
public sealed class SlimeTurretHidden(UnitEnemy turret, NewLump[] lumps) : EnemyState(turret)
{
    public override bool isCanTransition => true;

    public override void Start()
    {
        enemy.Show(sprite: false, shadow: false);
        enemy.SetSolid(false);
        foreach (var lump in lumps) lump.Vanish();
    }

    public override void Update()
    {
        enemy.GrowSight();
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.Show(sprite: true, shadow: true);
        enemy.SetSolid(true);
    }
}

/// <summary>Rises, and then all its lumps do, the dead ones too.</summary>
public sealed class SlimeTurretRespawn(UnitEnemy turret, NewLump[] lumps) : SlimeRespawn(turret)
{
    protected override bool EndsNow()
    {
        foreach (var lump in lumps) lump.Respawn();
        return base.EndsNow();
    }
}

/// <summary>Sees the hero, and waits for a line of fire.</summary>
public sealed class SlimeTurretIdle(UnitEnemy turret) : EnemyState(turret)
{
    public override bool isCanTransition => enemy.IsPlayerSeen();

    public override void Start() => enemy.anim.SetFlag("Attack", true);

    public override void Update() => ChangeStateIfPossible();

    public override void Finish() => enemy.anim.SetFlag("Attack", false);
}

/// <summary>Orders one idle lump to shoot. Leaving the state arms it again, so the lumps' clips set the pace.</summary>
public sealed class SlimeTurretAttack(UnitEnemy turret, NewLump[] lumps, float singleShotTime) : EnemyState(turret)
{
    private float currentTime;
    private bool isCanAttack = true;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.CanHitPlayer() && isCanAttack;

    public override void Start()
    {
        enemy.anim.SetFlag("Attack", true);
        ArrayHelper.ShuffleArray(lumps);
        if (Array.Exists(lumps, static lump => lump.Attack())) isCanAttack = false;
    }

    public override void Update()
    {
        ChangeStateIfPossible();
        currentTime += Clock.delta;
        if (currentTime <= singleShotTime) return;
        currentTime -= singleShotTime;
        isCanAttack = true;
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Attack", false);
        isCanAttack = true;
    }
}

public sealed class SlimeTurretHit(UnitEnemy turret) : FlagState(turret, "Hit", null, "OnHitEnd")
{
    public override bool isCanTransition => !isAnimActive;
}

/// <summary>Its lumps sink first, then the body.</summary>
public sealed class SlimeTurretHide(UnitEnemy turret, NewLump[] lumps) : FlagState(turret, "Hide", null, "OnHideEnd")
{
    private const float HideDelayTime = .55f;                       // seconds

    private float currentTime;
    private bool isLumpHiding;

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        currentTime = 0;
        isLumpHiding = true;
        foreach (var lump in lumps) lump.Hide();
    }

    public override void Update()
    {
        if (!isLumpHiding)
        {
            base.Update();
            return;
        }
        currentTime += Clock.delta;
        if (currentTime < HideDelayTime) return;
        isLumpHiding = false;
        enemy.shadow?.SetActive(false);
        base.Start();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.Show(sprite: true, shadow: true);
        enemy.SetSolid(true);
    }

    protected override bool EndsNow()
    {
        enemy.spriteRenderer.enabled = false;
        enemy.SetSolid(false);
        return true;
    }
}

/// <summary>Its lumps pop one after another; then the body melts.</summary>
public sealed class SlimeTurretDeath(UnitEnemy turret, NewLump[] lumps) : MassDeath(turret, "Die", "OnDieEnd")
{
    private bool dieAnimationStarted;

    public override void Start()
    {
        enemy.SetSolid(false);
        dieAnimationStarted = false;
        foreach (var lump in lumps) lump.ChangeToIdle();
        enemy.StartRoutine(Watch());
    }

    public override void Update()
    {
        if (dieAnimationStarted) return;
        if (Array.Find(lumps, static lump => !lump.IsDeadAndDeathAnimationComplete()) is { } next)
        {
            next.Kill();
            return;
        }
        dieAnimationStarted = true;
        Fall();
    }

    public override void OnDeathEnd()
    {
        dieAnimationStarted = true;
        foreach (var lump in lumps) lump.Vanish();
        base.OnDeathEnd();
    }
}
