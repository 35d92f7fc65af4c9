/// <summary>Shoots, rolls, strikes with his cane and throws what he finds.</summary>
public sealed class Detective : RollingHero, IBackwardsMove
{
    private const int ThrowSlot = 0, FlipSlot = 1, MeleeSlot = 2;

    /// <summary>Units.</summary>
    public float throwRange;

    private UnitState throwState = null!;

    public bool isBackwardsMove { get; set; }

    protected override bool canReload => currentState != throwState && currentState != flipState;

    public override float GetAnimShotTime() => .4f;

    protected override void InitStates()
    {
        var idle = new IdlePlayer(this);
        var moveState = new MovePlayer(this, this);
        var roll = new SpellFlipPlayer(this, this, flipShadow) { spellIndex = FlipSlot };
        var shootState = new ShootPlayer(this, this);
        var backwardMoveState = new BackwardMovePlayer(this, this);
        var meleeState = new SpellMeleePlayer(this) { spellIndex = MeleeSlot };
        var throwItem = new ThrowState(this, throwRange) { spellIndex = ThrowSlot };
        Link(idle, roll, throwItem, meleeState, shootState, backwardMoveState, moveState);
        Link(moveState, roll, throwItem, meleeState, shootState, backwardMoveState, idle);
        Link(roll, roll, throwItem, meleeState, shootState, moveState, idle);
        Link(shootState, roll, throwItem, meleeState, shootState, backwardMoveState, moveState, idle);
        Link(backwardMoveState, roll, throwItem, meleeState, shootState, moveState, idle);
        Link(meleeState, roll, meleeState, throwItem, shootState, moveState, idle);
        Link(throwItem, roll, meleeState, shootState, backwardMoveState, moveState, throwItem, idle);
        idleState = idle;
        flipState = roll;
        throwState = throwItem;
        spell1 = meleeState;
        spell2 = roll;
        spell3 = throwItem;
    }

    [Template("Heroes/Detective")]
    private static SceneObject Build() =>
        HeroTemplate.Build<Detective>(HeroType.Detective, HeroTemplate.Stats(health: 10, energy: 14, regeneration: 2, speed: 4), hero =>
    {
        hero.throwRange = 4.5f;
        hero.cockSound = "Weapons/Hammer";
        HeroTemplate.AddRollShadow(hero);
        HeroTemplate.AddRollDust(hero);
        HeroTemplate.AddGun(hero, new()
        {
            allDamage = [new() { value = 2 }], atkSpeed = 3, projectileSpeed = 13, shotRange = 8, dispersionAngle = 3,
            magazineSize = 6, currentAmmoCount = 6, reloadTime = 1.8f,
            specialEffects = [HeroTemplate.OnHit(SpecialEffectType.Push, HeroTemplate.PushOfShot)],
            shootSounds = "Weapons/Revolver", reloadSounds = "Weapons/Reload", emptySound = SoundClip.Get("Weapons/Empty"),
            gunFireTemplate = Template.Get("HeroFlashes/Gold"), shellTemplate = Template.Get("Shells/Casing"),
            viewAmmo = "Ammo/Round", weaponImage = "Weapons/Own_Detective",
        });
        HeroTemplate.AddBlade(hero, new()
        {
            allDamage = [new() { value = 2 }], atkSpeed = 2, minAtkRange = .3f, atkRange = .3f, hitRadius = 1, meleeSounds = "Weapons/Throw",
            specialEffects = [HeroTemplate.OnHit(SpecialEffectType.Push, 1200)],
        });
    });
}
