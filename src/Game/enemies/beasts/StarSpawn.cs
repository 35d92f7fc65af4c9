/// <summary>
/// The Nephew. Shoots at the hero's mind for as long as he is in range; from near it leaps and strikes. It may rage at any time, even unseen.
/// </summary>
public class StarSpawn : UnitEnemy
{
    [TextId] private const int NameText = 7015;

    /// <summary>Units; units a second.</summary>
    public float jumpRange = 2.5f, speedIncreaseDuringJump = 2;

    /// <summary>Percents.</summary>
    public int meleeChance = 80, jumpChance = 50;
    public SceneObject[] shootPositions = [];
    protected UnitState idle = null!, chase = null!, melee = null!, ranged = null!, jump = null!, rage = null!, hit = null!;

    [Template("Enemies/StarSpawn")]
    private static SceneObject Build() => EnemyTemplate.Build<StarSpawn>(voice: "Beast", walk: "Heavy", wounds: "Violet", nephew =>
    {
        nephew.Is(EnemyType.Melee, EnemyRace.Alien, health: 125, speed: 3.8f, sight: 12, hit: 3, special: 2, role: EnemyRole.MiniBoss);
        nephew.ShowsHealth(NameText, Liquid.red);
        nephew.Resists((DamageType.Mental, 100), (DamageType.Ice, 50));
        nephew.Strikes(3, range: 1.5f, speed: .42f);
        nephew.Shoots(6, flight: 6, from: 3, to: 5.5f, speed: .18f, "Violet", DamageType.Mental).shootSound = "Spells/Cast";
        nephew.shootPositions = nephew.Anchors("Star", across: .4f, up: .4f);
    }, size: new(1.2f, 1.65f));

    public override Vector2 GetShootPosition() => Barrel(shootPositions);

    protected override void InitStates()
    {
        CreateStates();
        Link(hit, chase, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }

    /// <summary>Builds the states and links all but the stagger.</summary>
    protected void CreateStates()
    {
        idle = new CommonIdleState(this, chance: -1);
        chase = new CommonMeleeChase(this);
        melee = new CommonMeleeAttack(this, meleeChance, "Melee");
        jump = new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance);
        ranged = new CommonPreciseRangedAttack(this, shootPositions, chance: 100);
        rage = new CommonMeleeSpecialAnimation(this);
        hit = new CommonHit(this);
        Link(idle, rage, ranged, jump, melee, idle, chase);
        Link(chase, ranged, jump, melee, chase, idle);
        Link(melee, rage, ranged, melee, chase, idle);
        Link(jump, rage, ranged, melee, chase, idle);
        Link(ranged, rage, ranged, jump, chase, melee, idle);
        Link(rage, chase, ranged, melee, jump, idle);
    }
}
