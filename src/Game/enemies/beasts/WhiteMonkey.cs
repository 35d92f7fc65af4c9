/// <summary>Pounds with one fist or with both, and lobs stones from afar.</summary>
public sealed class WhiteMonkey : UnitEnemy
{
    private const float StoneDamage = 1;

    /// <summary>Percents.</summary>
    public int melee1Chance = 60, melee2Chance = 60, rangedChance = 50;

    /// <summary>Units a second; units.</summary>
    public float stoneSpeed = 15, stoneParabolaHeight = 1.5f;
    public Template? stone;
    public RangedFloat chaseTime = new(1.5f, 3);
    public int chaseInterruptChance = 50;
    public SceneObject[] shootPositions = [];

    [Template("Enemies/WhiteMonkey")]
    private static SceneObject Build() => EnemyTemplate.Build<WhiteMonkey>(voice: "Beast", walk: "Heavy", wounds: "Blood", monkey =>
    {
        monkey.Is(EnemyType.Melee, EnemyRace.Beast, health: 14, speed: 3.3f, sight: 8, hit: 15, special: 4);
        monkey.Resists((DamageType.Ice, 50));
        monkey.Strikes(1.5f, range: 1.1f, speed: .52f);
        monkey.rangedParameters = new() { minShootRange = 2.5f, atkRange = 6, atkSpeed = .3f, dispersionAngle = 4, shootSound = "Foes/Throw" };
        monkey.stone = Template.Get("Thrown/MonkeyStone");
        monkey.stoneSpeed = 8;
        monkey.shootPositions = monkey.Anchors("Hand", across: .35f, up: .1f);
    }, size: new(.95f, 1));

    [Template("Thrown/MonkeyStone")] private static SceneObject BuildStone() => GrenadeProp.OfStone(StoneDamage);

    public bool IsPlayerInGrenadeRange() => IsWithinShootRange();

    public override Vector2 GetShootPosition() => Barrel(shootPositions);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonInterruptedChase(this, chaseTime, chaseInterruptChance);
        var rage = new CommonMeleeSpecialAnimation(this);
        var melee1 = new CommonMeleeAttack(this, melee1Chance, "Melee1");
        var melee2 = new CommonMeleeAttack(this, melee2Chance, "Melee2");
        var ranged = new WhiteMonkeyThrow(this);
        var hit = new CommonHit(this);
        Link(idle, rage, melee1, melee2, ranged, chase, idle);
        Link(chase, melee1, melee2, ranged, rage, chase, idle);
        Link(rage, chase, ranged, melee1, melee2, idle);
        Link(melee1, rage, melee2, melee1, chase, idle);
        Link(melee2, rage, melee1, melee2, chase, idle);
        Link(ranged, rage, melee1, melee2, ranged, chase, idle);
        Link(hit, chase, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}

public sealed class WhiteMonkeyThrow(WhiteMonkey monkey)
    : StoneThrow(monkey, monkey.shootPositions, monkey.stone, monkey.stoneSpeed, monkey.stoneParabolaHeight, monkey.rangedParameters.shootSound)
{
    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && RandomHelper.Dice(monkey.rangedChance) && monkey.IsPlayerInGrenadeRange() && enemy.CanHitPlayer();
}
