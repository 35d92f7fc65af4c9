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
        meteorite.Kindle(movementTime > TimeOfIdleWalk - KindlingChase.Warning && enemy.IsPlayerSeen());
        if (isTimeUp || IsWalkOver()) End();
    }

    public override void Finish()
    {
        meteorite.Kindle(false);
        base.Finish();
    }
}

/// <summary>Hops to a place from which it can shoot.</summary>
public sealed class MeteoriteChase(Meteorite meteorite, float preferredRange, bool checkPlayerPosition)
    : KindlingChase(meteorite, preferredRange, checkPlayerPosition)
{
    protected override void Kindle(bool isOn) => meteorite.Kindle(isOn);

    protected override void Call() => meteorite.PlayChaseSound();
}

/// <param name="shootingChance">Percents.</param>
public sealed class MeteoriteShoot(Meteorite meteorite, int shootingChance) : SingleShot(meteorite, shootingChance)
{
    public override void Start()
    {
        meteorite.PlayChaseSound();
        base.Start();
    }
}
