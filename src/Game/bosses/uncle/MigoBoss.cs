/// <summary>The Uncle. He unfolds first; then he shoots lightning for as long as the hero is in line, and uses the forceps from near.</summary>
public sealed class MigoBoss : UnitEnemy
{
    [TextId] private const int NameText = 7320;
    [TextId] private static readonly int[] firstSight = [7321], battle = [7322, 7323, 7327, 7328], lostSight = [7324], heroDead = [7325], ownDeath = [7326];

    /// <summary>Units. The lightning begins where the forceps end: from a hero in between he would only back away.</summary>
    private const float Reach = 1.2f;

    public SceneObject[] shootPosition = [];

    [Template("Enemies/MigoBoss")]
    private static SceneObject Build() => EnemyTemplate.Build<MigoBoss>(voice: "Flyer", walk: null, wounds: "Violet", uncle =>
    {
        uncle.Is(EnemyType.Special, EnemyRace.Migo, health: 310, speed: 3.4f, sight: 14, hit: 3, special: 4, role: EnemyRole.BigBoss);
        uncle.ShowsHealth(NameText, Liquid.red);
        uncle.Resists((DamageType.Ice, 50), (DamageType.Poison, 50));
        uncle.Strikes(2, range: Reach, speed: .5f);
        uncle.Shoots(.5f, flight: 6.5f, from: Reach, to: 7.5f, speed: .2f, "Blue", DamageType.Electrical);
        uncle.shootPosition = uncle.Anchors("Claw", across: .7f, up: .3f);
    }, size: new(1.1f, 1.6f), says: new(firstSight, battle, lostSight, heroDead, ownDeath));

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    /// <summary>His resting clip is the transformation. It must not show again in the gaps between later states.</summary>
    public override void ChangeState(UnitState newState)
    {
        if (currentState is MigoBossTransform) anim.ReplaceClip("Stand", anim.look!.clips["Idle"]);
        base.ChangeState(newState);
    }

    protected override void InitStates()
    {
        var transformation = new MigoBossTransform(this);
        var idle = new CommonIdleState(this, chance: -1);
        var chasePlayer = new CultistGunnerChase(this);
        var meleeAttack = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CommonPreciseRangedAttack(this, shootPosition, chance: 100);
        var specialAnimation = new CultistSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(transformation, idle, rangedAttack, meleeAttack, chasePlayer);
        Link(idle, idle, rangedAttack, meleeAttack, chasePlayer);
        Link(chasePlayer, rangedAttack, meleeAttack, chasePlayer, idle);
        Link(meleeAttack, meleeAttack, rangedAttack, chasePlayer, idle);
        Link(rangedAttack, specialAnimation, meleeAttack, rangedAttack, chasePlayer, idle);
        Link(specialAnimation, meleeAttack, idle, chasePlayer, rangedAttack);
        Link(hit, chasePlayer, rangedAttack);
        Begin(transformation, death: new CommonDeath(this), calm: idle, hit);
    }
}

/// <summary>Waits for the end of the resting clip, and then asks its links in every frame.</summary>
public sealed class MigoBossTransform(MigoBoss uncle) : EnemyState(uncle)
{
    private const string TransformAnimEnd = "OnTransformEnd";

    private bool isAnimEnd;

    public override IEnumerable<(string, string[])> Waits => [("", [TransformAnimEnd])];

    public override bool isCanTransition => false;

    public override void Start() { }

    public override void Update()
    {
        if (isAnimEnd) ChangeStateIfPossible();
    }

    public override void Finish() { }

    public override void SetAnimEvent(string eventName) => isAnimEnd |= eventName == TransformAnimEnd;
}
