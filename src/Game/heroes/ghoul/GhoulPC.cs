/// <summary>Has nothing for the distance, and the most health: he rolls through his foes, roars them numb, and claws with both hands.</summary>
public sealed class GhoulPC : RollingHero, IBackwardsMove
{
    // set by the template
    public int flipSlot = 1, roarSlot, powerStrikeSlot;

    /// <summary>Switched on while he rolls.</summary>
    public SceneObject flipDamageArea = null!;
    public float roarEnergyCost = 5;

    /// <summary>Seconds.</summary>
    public float roarTime = .5f;
    public Template roarTemplate = null!;
    public MeleeWeapon powerStrike = null!;

    /// <summary>Blows of one power strike.</summary>
    public int powStkAnimCycles = 3;

    /// <summary>The force of its lunge.</summary>
    public float powStkPushPlayer = 400;
    public SoundClips meleeSound = "Ghoul/Grunt", powerStrikeSound = "Ghoul/Frenzy", howlSound = "Ghoul/Howl";
    public UnitMumbling unitMumbling = null!;

    public bool isBackwardsMove { get; set; }

    public void ActivateFlipDamageArea() => flipDamageArea.SetActive(true);

    public void DeactivateFlipDamageArea() => flipDamageArea.SetActive(false);

    /// <summary>He may have run away without his feet.</summary>
    public void ResurectionRecoverCollider(Action resurrection)
    {
        body.isFixed = false;
        circleCollider.enabled = true;
    }

    protected override void InitPlayer()
    {
        DeactivateFlipDamageArea();
        OnRollBegin += ActivateFlipDamageArea;
        OnRollEnd += DeactivateFlipDamageArea;
        base.InitPlayer();
    }

    protected override void InitStates()
    {
        powerStrike.parameters.Initialize(playerStatsManager!);
        var idle = new IdlePlayer(this);
        var moveState = new MovePlayer(this, this);
        var roll = new SpellFlipPlayer(this, this, flipShadow) { spellIndex = flipSlot };
        var backwardMoveState = new BackwardMovePlayer(this, this);
        var meleeState = new GhoulMelee(this) { spellIndex = powerStrikeSlot };
        var roarState = new GhoulRoar(this, roarEnergyCost, roarTime, roarTemplate) { spellIndex = roarSlot };
        Link(idle, roll, roarState, meleeState, backwardMoveState, moveState);
        Link(moveState, roll, roarState, meleeState, backwardMoveState, idle);
        Link(roll, roll, roarState, meleeState, moveState, idle);
        Link(backwardMoveState, roll, roarState, meleeState, moveState, idle);
        Link(meleeState, roll, roarState, meleeState, moveState, idle);
        Link(roarState, roll, meleeState, backwardMoveState, moveState, idle);
        idleState = idle;
        flipState = roll;
        deathState = new GhoulDeath(this);
        spell1 = roll;
        spell2 = meleeState;
        spell3 = roarState;
        OnResurrect += ResurectionRecoverCollider;
    }

    [Template("Heroes/Ghoul")]
    private static SceneObject Build() =>
        HeroTemplate.Build<GhoulPC>(HeroType.Ghoul, HeroTemplate.Stats(health: 12, energy: 14, regeneration: 2, speed: 4.1f), hero =>
    {
        hero.roarSlot = 2;
        hero.roarTemplate = Template.Get("Spells/GhoulRoar");
        hero.powStkPushPlayer = 3600;                               // about one unit
        hero.flipDamageArea = hero.Object.Child("FlipDamageArea", o => o.Add(new RollDamageArea { radius = .55f, damage = 1.5f }));
        hero.unitMumbling = hero.Object.Add(new UnitMumbling { mumblingSounds = "Ghoul/Mumble", delayTime = new(14, 30) });
        HeroTemplate.AddRollShadow(hero);
        HeroTemplate.AddRollDust(hero);
        HeroTemplate.AddBlade(hero, new()
        {
            allDamage = [new() { value = 2.5f }], atkSpeed = 1.9f, minAtkRange = .3f, atkRange = 1.4f, hitRadius = .5f,
            meleeSounds = "Weapons/Claw", slashTemplate = Template.Get("Slashes/Claws"), weaponImage = "Weapons/Own_Ghoul",
        });
        hero.powerStrike = hero.Object.Add<MeleeWeapon>(weapon => weapon.parameters = new()
        {
            allDamage = [new() { value = 3 }], atkSpeed = 3, minAtkRange = .4f, atkRange = 1.4f, hitRadius = .6f, energyCost = 6,
            meleeSounds = "Ghoul/Rend", slashTemplate = Template.Get("Slashes/Rend"),
        });
    });
}
