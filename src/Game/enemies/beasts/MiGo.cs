/// <summary>Keeps its distance and shoots lightning; whoever comes close feels its claws.</summary>
public sealed class MiGo : UnitEnemy
{
    public SceneObject[] shootPosition = [];

    [Template("Enemies/MiGo")]
    private static SceneObject Build() => EnemyTemplate.Build<MiGo>(voice: "Flyer", walk: null, wounds: "Violet", migo =>
    {
        migo.Is(EnemyType.Ranged, EnemyRace.Migo, health: 11, speed: 3.2f, sight: 8, hit: 25, special: 5);
        migo.Resists((DamageType.Ice, 100), (DamageType.Poison, 50));
        migo.Strikes(1.5f, range: 1.1f, speed: .5f);
        migo.Shoots(.75f, flight: 6.5f, from: 2.5f, to: 7, speed: .25f, "Blue", DamageType.Electrical);
        migo.shootPosition = migo.Anchors("Claw", across: .5f, up: .1f);
    }, size: new(.8f, 1.1f));

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CultistGunnerChase(this);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CommonPreciseRangedAttack(this, shootPosition, chance: 100);
        var rage = new CultistSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, idle, rangedAttack, melee, chase);
        Link(chase, rangedAttack, melee, chase, idle);
        Link(melee, melee, rangedAttack, chase, idle);
        Link(rangedAttack, rage, melee, rangedAttack, chase, idle);
        Link(rage, melee, idle, chase, rangedAttack);
        Link(hit, chase, rangedAttack, melee);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
