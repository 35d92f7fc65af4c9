/// <summary>Chases and bites the hero, and spits fire at random.</summary>
public sealed class Salamandra : UnitEnemy
{
    public SceneObject[] shootPositions = [];
    public RangedFloat chaseTime = new(1.5f, 3);
    public int chaseInterruptChance = 50, rangedChance = 60;

    [Template("Enemies/Salamandra")]
    private static SceneObject Build() => EnemyTemplate.Build<Salamandra>(voice: "Serpent", walk: "Slither", wounds: "Blood", beast =>
    {
        beast.Is(EnemyType.Ranged, EnemyRace.Beast, health: 10, speed: 3, sight: 8, hit: 25);
        beast.Resists((DamageType.Fire, 100));
        beast.Strikes(1, range: 1, speed: .5f);
        beast.Shoots(1, flight: 6, from: 0, to: 6, speed: .22f, "Fire", DamageType.Fire).shootingAngle = 90;      // at any side: a spit follows each bite
        beast.shootPositions = beast.Anchors("Mouth", across: .5f, up: 0);
        beast.Shines("Embers", ShortVisual.Red, radius: 1.4f);
    }, size: new(.9f, .8f));

    public override Vector2 GetShootPosition() => Barrel(shootPositions);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonInterruptedChase(this, chaseTime, chaseInterruptChance);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var ranged = new CommonPreciseRangedAttack(this, shootPositions, rangedChance);
        var hit = new CommonHit(this);
        Link(idle, chase, idle);
        Link(chase, melee, ranged, idle, chase);
        Link(melee, ranged, chase, idle);
        Link(ranged, chase, ranged, idle);
        Link(hit, chase, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
