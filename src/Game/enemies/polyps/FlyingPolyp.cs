using Sounds;

/// <summary>Flies to a place beside the hero, fires one shot from the pipe that points at him, waits, and flies on. It is heard all the while.</summary>
public sealed class FlyingPolyp : UnitEnemy
{
    /// <summary>In the order of <see cref="Direction4"/>.</summary>
    public SceneObject[] shootPosition = [];

    /// <summary>Units to the side of the hero.</summary>
    public float preferredShootingRange = 3;
    private bool chaseSoundOn;
    private PlayedSound loopingSound;

    [Template("Enemies/FlyingPolyp")]
    private static SceneObject Build() => EnemyTemplate.Build<FlyingPolyp>(voice: "Flyer", walk: null, wounds: "Ichor", polyp =>
    {
        polyp.Is(EnemyType.Flying, EnemyRace.Alien, health: 11, speed: 3, sight: 8, hit: 25);
        polyp.Resists((DamageType.Ice, 50));
        polyp.effectImmunity |= EffectImmunity.Stun;                // it shoots by a timer, not by a clip
        var shot = polyp.Shoots(.5f, flight: 6, from: 0, to: 6, speed: .6f, "Sea");
        shot.shootingAngle = 90;
        shot.shootSound = "Foes/PipeBlast";
        polyp.preferredShootingRange = 3.5f;
        polyp.meleeParams.atkRange = 0;                             // it has no melee attack to stop for
        polyp.shootPosition = [Pipe(new(0, -.15f)), Pipe(new(0, .55f)), .. polyp.Anchors("Pipe", across: .4f, up: .2f)];

        SceneObject Pipe(Vector2 mouth) => polyp.Object.Child("Pipe", pipe => pipe.localPosition = mouth);
    }, size: new(.8f, 1.1f));

    public override Vector2 GetShootPosition() =>
        shootPosition[(int)AngleHelper.Vector2Direction4((PlayerManager.instancePlayer?.Center ?? Center) - Center)].position;

    public void PlayChaseSound()
    {
        if (chaseSoundOn || !isRunning) return;
        chaseSoundOn = true;
        if (sfx != null) loopingSound = sfx.PlaySound(SoundClipType.Chase);
    }

    public void StopChaseSound()
    {
        if (!chaseSoundOn) return;
        chaseSoundOn = false;
        sfx?.StopLoopingSound(loopingSound);
    }

    /// <summary>The voice drops its loops when the room is left, and can't start one before it runs again.</summary>
    protected override void LateFrame()
    {
        base.LateFrame();
        if (!isDead) PlayChaseSound();
    }

    protected override void Disabled()
    {
        base.Disabled();
        StopChaseSound();
    }

    protected override void BeforeDeathActions()
    {
        base.BeforeDeathActions();
        StopChaseSound();
    }

    protected override void InitStates()
    {
        var idle = new FlyingPolypIdle(this);
        var chase = new FlyingPolypChase(this, checkPlayerPosition: true, preferredShootingRange);
        var rangedAttack = new FlyingPolypShoot(this, shootingChance: 100);
        var changeShootingPosition = new FlyingPolypChase(this, checkPlayerPosition: false, preferredShootingRange);
        var hit = new CommonHit(this);
        Link(idle, rangedAttack, chase, idle);
        Link(chase, rangedAttack, chase, idle);
        Link(rangedAttack, changeShootingPosition);
        Link(changeShootingPosition, rangedAttack, chase, idle);
        Link(hit, chase, rangedAttack, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
        endGame = new FlyingPolypIdle(this);
        Link(endGame, idle);
    }
}
