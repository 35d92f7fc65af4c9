/// <summary>A copper that boils over with small slimes, and lashes whoever stands level with it. Drawn in Copper.cs.</summary>
public sealed class ShoggothGenerator : UnitEnemy
{
    public List<NewSpell> spells = [];

    /// <summary>Seconds.</summary>
    public float spellCastDelay = 7;
    public SceneObject spawnPosition = null!;
    private UnitState idle = null!;
    private bool isMute;

    [Template("Enemies/ShoggothGenerator")]
    private static SceneObject Build() => EnemyTemplate.Build<ShoggothGenerator>(voice: "Slime", walk: null, wounds: "Violet", copper =>
    {
        copper.Is(EnemyType.Generator, EnemyRace.Shoggoth, health: 36, speed: 0, sight: 7, hit: 0);
        copper.Resists((DamageType.Acid, 100), (DamageType.Poison, 100), (DamageType.Mental, 100));
        copper.Strikes(1.5f, range: 1.5f, speed: 1.5f);
        copper.spawnPosition = copper.Object.Child("Spill", spill => spill.localPosition = new(0, -.55f));
        copper.spells = [copper.Object.Add(SummonObject.Of("Enemies/NewMiniSlime", limit: 3))];
        copper.Shines("Firebox", ShortVisual.Red, radius: 1.8f);
        Lash.AddTo(copper.Object);
    }, size: new(1.1f, 1.1f));

    public override List<NewSpell> GetSpells() => spells;

    /// <summary>Its links are asked every frame while the hero is near; standing on must not restart its clip and its sound, unless that has stopped.</summary>
    public override void ChangeState(UnitState newState)
    {
        if (newState == idle && currentState == idle && !isMute) return;
        isMute = false;
        base.ChangeState(newState);
    }

    /// <summary>Its voice drops its loops when the room is left.</summary>
    protected override void Disabled()
    {
        base.Disabled();
        isMute = true;
    }

    protected override void InitStates()
    {
        idle = new CommonIdleStandStill(this);
        var meleeAttack = new ShoggothGeneratorMelee(this);
        var spellCast = new CommonMageCastTimer(this, spellCastDelay, [spawnPosition]);
        var hit = new CommonHit(this);
        Link(idle, spellCast, meleeAttack, idle);
        Link(meleeAttack, meleeAttack, spellCast, idle);
        Link(spellCast, meleeAttack, idle, spellCast);
        Link(hit, meleeAttack, idle);
        Begin(idle, death: new ShoggothDeath(this), calm: idle, hit);
        Link(endGame = new CommonIdleStandStill(this), idle);
    }
}

/// <summary>Strikes at once, without sight or wind-up. The speed of its blow counts as the seconds between two.</summary>
public sealed class ShoggothGeneratorMelee(UnitEnemy copper) : EnemyState(copper)
{
    private const float ReachAcross = 3, ReachUp = 1;               // units

    private float lastAttackTime;

    public override bool isCanTransition => Clock.now > lastAttackTime + enemy.meleeParams.AtkSpeed && IsInMeleeRange();

    public bool IsInMeleeRange() =>
        Player is { exists: true, isDead: false } hero && hero.Center - enemy.Center is var way && MathF.Abs(way.X) < ReachAcross && MathF.Abs(way.Y) < ReachUp;

    public override void Start()
    {
        lastAttackTime = Clock.now;
        enemy.Object.GetBelow<Lash>(inactive: true)?.Reach(PlayerCenter);
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        PlayAttackSound();
    }

    public override void Update() => ChangeStateIfPossible();
}
