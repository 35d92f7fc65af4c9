/// <summary>One aimed shot, then another place. It rages by chance alone, so it moves on more often than the cultist does.</summary>
public sealed class LurkerRifle : UnitEnemy
{
    public SceneObject[] shootPosition = [];

    [Template("Enemies/LurkerRifle")]
    private static SceneObject Build() => EnemyTemplate.Build<LurkerRifle>(voice: "Cultist", walk: "Feet", wounds: "Ichor", lurker =>
    {
        lurker.Is(EnemyType.Ranged, EnemyRace.Mutant, health: 8, speed: 2.2f, sight: 9, hit: 25, special: 10);
        lurker.Resists((DamageType.Poison, 50));
        lurker.Strikes(1, range: 1, speed: .5f);
        lurker.Shoots(1.5f, flight: 8.5f, from: 3, to: 7.5f, speed: .16f, "Red").FromGun();
        lurker.shootPosition = lurker.Anchors("Barrel", across: .65f, up: .05f);
    }, says: LurkerRemarks.All);

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CultistRifleChase(this, checkPlayerPosition: true);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CommonFirearmsShot(this, shootPosition, isPrecise: true, shootingChance: 100);
        var rage = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, melee, rangedAttack, chase, idle);
        Link(chase, melee, rangedAttack, chase, idle);
        Link(rangedAttack, rage, changeShootingPosition, melee, rangedAttack, idle);
        Link(changeShootingPosition, melee, rangedAttack, chase, idle);
        Link(melee, melee, rangedAttack, chase, idle);
        Link(rage, changeShootingPosition, melee, rangedAttack, idle);
        Link(hit, chase, melee, rangedAttack, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
