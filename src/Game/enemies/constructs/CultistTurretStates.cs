/// <summary>Shows the current sector for as long as the turret needs to turn through one.</summary>
public sealed class CultistTurretIdle(CultistTurret turret) : EnemyState(turret)
{
    private bool isRunning;

    public override IEnumerable<(string, string[])> Waits => [("IdleSector", ["AnimEnd"])];

    public override bool isCanTransition => !turret.HasTargetIn(turret.currentSector) && !isRunning;

    public override void Start()
    {
        enemy.anim.SetInteger("IdleSector", turret.currentSector);
        turret.SetCurrentShield();
        enemy.anim.speed = turret.rotationSpeed / CultistTurret.SectorAngle;
        Speak(Sounds.SoundClipType.Idle);
        isRunning = true;
    }

    public override void Update()
    {
        if (!isRunning) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetInteger("IdleSector", -1);
        enemy.anim.speed = 1;
        isRunning = false;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AnimEnd") isRunning = false;
    }
}

/// <summary>Fires once in each round of its clip, until the hero has left the sector or the line of fire.</summary>
public sealed class CultistTurretFire(CultistTurret turret) : EnemyState(turret)
{
    private bool isFiring;
    private int firingToSector;

    public override IEnumerable<(string, string[])> Waits => [("FireSector", ["FireTrigger", "FireEnd"])];

    public override bool isCanTransition => turret.HasTargetIn(turret.currentSector) && !isFiring;

    public override void Start()
    {
        firingToSector = turret.currentSector;
        enemy.anim.SetInteger("FireSector", firingToSector);
        turret.SetCurrentShield();
        enemy.anim.speed = enemy.rangedParameters.AtkSpeed;
        isFiring = true;
    }

    public override void Update()
    {
        if (!isFiring) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetInteger("FireSector", -1);
        enemy.anim.speed = 1;
        isFiring = false;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "FireTrigger") enemy.Shoot(turret.GetShootPosition());
        if (eventName == "FireEnd" && !turret.HasTargetIn(firingToSector)) isFiring = false;
    }
}

/// <summary>Blows up. The blast hurts nobody.</summary>
public sealed class CultistTurretDeath(CultistTurret turret) : CommonDeath(turret)
{
    private const float BlastTime = 2;                              // seconds until its smoke is gone

    public override IEnumerable<(string, string[])> Waits => [("Die", ["OnStartExplode", "OnDieEnd"])];

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnStartExplode") Explode();
        base.SetAnimEvent(eventName);
    }

    public override void OnDeathEnd()
    {
        turret.SwitchExplosionLight(false);
        base.OnDeathEnd();
    }

    private void Explode()
    {
        turret.SwitchExplosionLight(true);
        enemy.sfx?.PlayOnce("Weapons/Blast");
        Template.Get("Blasts/Fire").Make(enemy.Object.parent, enemy.Center).Destroy(BlastTime);
    }
}
