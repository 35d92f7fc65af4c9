/// <summary>Fires one aimed shot, then moves to another place.</summary>
public sealed class NewCultistRifle : UnitEnemy
{
    [TextId] private static readonly int[] firstSight = [7220, 7221, 7222], battle = [7223, 7224, 7225], lostSight = [7226];
    [TextId] private static readonly int[] heroDead = [7227], ownDeath = [7228, 7229];

    public SceneObject[] shootPosition = [];

    [Template("Enemies/NewCultistRifle")]
    private static SceneObject Build() => EnemyTemplate.Build<NewCultistRifle>(voice: "Cultist", walk: "Feet", wounds: "Blood", cultist =>
    {
        cultist.Is(EnemyType.Ranged, EnemyRace.Cultist, health: 6, speed: 2.2f, sight: 9, hit: 40, special: 10);
        cultist.Strikes(1, range: 1, speed: .5f);
        cultist.Shoots(1.5f, flight: 8.5f, from: 3, to: 7.5f, speed: .18f, "Red").FromGun();
        cultist.shootPosition = cultist.Anchors("Barrel", across: .65f, up: 0);
    }, says: CultistRemarks.With(new(firstSight, battle, lostSight, heroDead, ownDeath)));

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CultistRifleChase(this, checkPlayerPosition: true);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CommonFirearmsShot(this, shootPosition, isPrecise: true, shootingChance: 100);
        var rage = new CultistSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, melee, rangedAttack, chase, idle);
        Link(chase, melee, rangedAttack, chase, idle);
        Link(rangedAttack, rage, changeShootingPosition, melee, rangedAttack, idle);
        Link(changeShootingPosition, melee, rangedAttack, chase, idle);
        Link(melee, melee, rangedAttack, chase, idle);
        Link(rage, changeShootingPosition, melee, rangedAttack, idle);
        Link(hit, chase, melee, rangedAttack, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, rage);
    }
}
