/// <summary>The Bricklayer, a wall that walks. It strikes with its fist, and lobs bricks at a hero who keeps away. Nothing staggers it.</summary>
public sealed class Golem : UnitEnemy
{
    [TextId] private const int NameText = 7004;
    private const float BrickDamage = 1.5f;

    /// <summary>Percents.</summary>
    public int melee1Chance, rangedChance, chaseInterruptChance;
    public RangedFloat chaseTime;

    /// <summary>Units a second; units.</summary>
    public float stoneSpeed = 15, stoneParabolaHeight = 1.5f;
    public Template? stone;
    public SoundClips? throwSound;
    public SceneObject[] shootPositions = [];

    [Template("Enemies/Golem")]
    private static SceneObject Build() => EnemyTemplate.Build<Golem>(voice: "Stone", walk: "Heavy", wounds: "Stone", golem =>
    {
        golem.Is(EnemyType.Melee, EnemyRace.Construct, health: 255, speed: 2.6f, sight: 11, hit: 0, role: EnemyRole.MiniBoss);
        golem.ShowsHealth(NameText, Liquid.skin);
        golem.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        golem.Strikes(1.5f, range: 1.4f, speed: .25f);
        golem.melee1Chance = 70;
        golem.chaseTime = new(1.5f, 3);
        golem.chaseInterruptChance = 50;
        golem.rangedParameters = new() { minShootRange = 3, atkRange = 7.5f, atkSpeed = .2f, dispersionAngle = 4 };
        golem.rangedChance = 60;
        golem.stone = Template.Get("Thrown/Brick");
        golem.stoneSpeed = 8;
        golem.throwSound = "Foes/Throw";
        golem.shootPositions = golem.Anchors("Hand", across: .55f, up: .2f);
    }, size: new(1.3f, 1.45f));

    [Template("Thrown/Brick")] private static SceneObject Brick() => GrenadeProp.OfStone(BrickDamage, "Brick");

    public bool IsPlayerInGrenadeRange() => IsWithinShootRange();

    public override Vector2 GetShootPosition() => Barrel(shootPositions);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonInterruptedChase(this, chaseTime, chaseInterruptChance);
        var melee1 = new CommonMeleeAttack(this, melee1Chance, "Melee1");
        var ranged = new GolemThrow(this);
        Link(idle, melee1, ranged, chase, idle);
        Link(chase, melee1, ranged, chase, idle);
        Link(melee1, melee1, chase, idle);
        Link(ranged, melee1, ranged, chase, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle);
    }
}

public sealed class GolemThrow(Golem golem)
    : StoneThrow(golem, golem.shootPositions, golem.stone, golem.stoneSpeed, golem.stoneParabolaHeight, golem.throwSound)
{
    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && golem.IsPlayerInGrenadeRange() && enemy.CanHitPlayer() && RandomHelper.Dice(golem.rangedChance);
}
