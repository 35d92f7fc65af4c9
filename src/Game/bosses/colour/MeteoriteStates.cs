/// <summary>Stands like any bucket until the hero is near.</summary>
public sealed class MeteoriteResting(Meteorite meteorite) : EnemyState(meteorite)
{
    public override IEnumerable<(string, string[])> Waits => [("Rest", [])];

    public override void Start()
    {
        Rest(true);
        enemy.agent?.Stop();
        meteorite.StopChaseSound();
    }

    public override void Update()
    {
        if (enemy.GetDistanceToPlayer() <= meteorite.wakeUpArea.radius) ChangeStateIfPossible();
    }

    public override void Finish() => Rest(false);

    private void Rest(bool isResting)
    {
        enemy.anim.SetFlag("Rest", isResting);
        enemy.shadow?.SetActive(!isResting);
        meteorite.SetReflection(!isResting);
    }
}

/// <summary>Stands or wanders for two seconds, whatever the hero does meanwhile. It kindles before a shot may follow.</summary>
public sealed class MeteoriteIdle(Meteorite meteorite) : IdleState(meteorite)
{
    public override IEnumerable<(string, string[])> Waits => [.. base.Waits, ("Kindle", [])];

    public override bool isCanTransition => !enemy.IsPlayerInShootArea();

    public override void Start()
    {
        meteorite.PlayChaseSound();
        base.Start();
    }

    public override void Update()
    {
        base.Update();
        bool isTimeUp = StateTimer();
        meteorite.Kindle(movementTime > TimeOfIdleWalk - Meteorite.Warning && enemy.IsPlayerSeen());
        if (isTimeUp || IsWalkOver()) End();
    }

    public override void Finish()
    {
        meteorite.Kindle(false);
        base.Finish();
    }
}

/// <summary>Hops to a place from which it can shoot, and kindles before it may.</summary>
public sealed class MeteoriteChase(Meteorite meteorite, float preferredRange, bool checkPlayerPosition) : CultistRifleChase(meteorite, checkPlayerPosition)
{
    public override IEnumerable<(string, string[])> Waits => [.. base.Waits, ("Kindle", [])];

    protected override float Distance => preferredRange;

    public override void Update()
    {
        meteorite.Kindle(chaseTime > MinRunningTime - Meteorite.Warning);
        base.Update();
    }

    public override void Finish()
    {
        meteorite.Kindle(false);
        base.Finish();
    }

    protected override void Call() => meteorite.PlayChaseSound();
}

/// <summary>Shoots once as it begins, and then stays for one over its attack speed in seconds.</summary>
/// <param name="shootingChance">Percents.</param>
public sealed class MeteoriteShoot(Meteorite meteorite, int shootingChance) : EnemyState(meteorite)
{
    private float shootTimer;

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && RandomHelper.Dice(shootingChance);

    private bool isAttacking => shootTimer > 0;

    public override void Start()
    {
        Show(true);
        meteorite.PlayChaseSound();
        enemy.FlipToAttackDirection();
        enemy.Shoot(enemy.GetShootPosition());
        shootTimer = 1 / enemy.rangedParameters.AtkSpeed;
    }

    public override void Update()
    {
        shootTimer -= Clock.delta;
        if (!isAttacking) ChangeStateIfPossible();
    }

    public override void Finish() => Show(false);

    private void Show(bool isShooting)
    {
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Move", isShooting);
    }
}
