/// <summary>Looks for a place beside the hero and fires bursts; in between it rages and shoots into the air.</summary>
public sealed class NewCultistGunner : UnitEnemy
{
    [TextId] private static readonly int[] firstSight = [7210, 7211, 7212], battle = [7213, 7214, 7215], lostSight = [7216];
    [TextId] private static readonly int[] heroDead = [7217], ownDeath = [7218, 7219];

    public SceneObject[] shootPosition = [], rageGunFirePositions = [];

    [Template("Enemies/NewCultistGunner")]
    private static SceneObject Build() => EnemyTemplate.Build<NewCultistGunner>(voice: "Cultist", walk: "Feet", wounds: "Blood", cultist =>
    {
        cultist.Is(EnemyType.Ranged, EnemyRace.Cultist, health: 6, speed: 2.5f, sight: 8, hit: 40, special: 15);
        cultist.Strikes(1, range: 1, speed: .5f);
        cultist.Shoots(.75f, flight: 6, from: 1.5f, to: 6.5f, speed: .35f, "Red").FromGun();
        cultist.shootPosition = cultist.Anchors("Barrel", across: .5f, up: 0);
        cultist.rageGunFirePositions = cultist.Anchors("Rage", across: .25f, up: .6f);
    }, says: CultistRemarks.With(new(firstSight, battle, lostSight, heroDead, ownDeath)));

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CultistGunnerChase(this);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CultistRangedAttack(this, shootPosition);
        var rage = new CultistSpecialAnimation(this, rageGunFirePositions);
        var hit = new CommonHit(this);
        Link(idle, idle, rangedAttack, chase, melee);
        Link(chase, rangedAttack, melee, chase, idle);
        Link(melee, rage, melee, rangedAttack, chase, idle);
        Link(rangedAttack, rage, rangedAttack, melee, chase, idle);
        Link(rage, idle, chase, melee, rangedAttack);
        Link(hit, chase, melee, rangedAttack, rage);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, rage);
    }
}
