/// <summary>Comes close and fires straight to the left or right.</summary>
public sealed class NewCultistShotgun : UnitEnemy
{
    [TextId] private static readonly int[] firstSight = [7230, 7231, 7232], battle = [7233, 7234, 7235], lostSight = [7236];
    [TextId] private static readonly int[] heroDead = [7237], ownDeath = [7238, 7239];

    public SceneObject[] shootPosition = [];

    [Template("Enemies/NewCultistShotgun")]
    private static SceneObject Build() => EnemyTemplate.Build<NewCultistShotgun>(voice: "Cultist", walk: "Feet", wounds: "Blood", cultist =>
    {
        cultist.Is(EnemyType.Ranged, EnemyRace.Cultist, health: 7, speed: 2.8f, sight: 8, hit: 30, special: 10);
        cultist.Strikes(1, range: 1, speed: .5f);
        var blast = cultist.Shoots(2, flight: 8, from: 1, to: 4.5f, speed: .22f, "Pellet").FromGun(shell: "Shotgun");
        // the cone is hardly wider than the spread
        blast.projectileAmount = 5;
        blast.dispersionAngle = 10;
        blast.shootingAngle = 14;
        cultist.shootPosition = cultist.Anchors("Barrel", across: .6f, up: 0);
    }, says: CultistRemarks.With(new(firstSight, battle, lostSight, heroDead, ownDeath)));

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CultistGunnerChase(this);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CommonFirearmsShot(this, shootPosition, isPrecise: false, shootingChance: 100);
        var rage = new CultistSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, idle, rangedAttack, melee, chase);
        Link(chase, rangedAttack, melee, chase, idle);
        Link(melee, melee, rangedAttack, chase, idle);
        Link(rangedAttack, rage, melee, rangedAttack, chase, idle);
        Link(rage, melee, idle, chase, rangedAttack);
        Link(hit, chase, rangedAttack);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
