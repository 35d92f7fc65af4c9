/// <summary>Fires long, quick bursts. It rages only after a burst, never after a blow or a hit.</summary>
public sealed class LurkerMachineGun : UnitEnemy
{
    public SceneObject[] shootPosition = [];

    [Template("Enemies/LurkerMachineGun")]
    private static SceneObject Build() => EnemyTemplate.Build<LurkerMachineGun>(voice: "Cultist", walk: "Feet", wounds: "Ichor", lurker =>
    {
        lurker.Is(EnemyType.Ranged, EnemyRace.Mutant, health: 7, speed: 2.2f, sight: 8, hit: 25, special: 10);
        lurker.Resists((DamageType.Poison, 50));
        lurker.Strikes(1, range: 1, speed: .5f);
        lurker.Shoots(.5f, flight: 6, from: 2, to: 7.5f, speed: .8f, "Red").FromGun();
        lurker.shootPosition = lurker.Anchors("Barrel", across: .6f, up: -.1f);
    }, says: LurkerRemarks.All);

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CultistGunnerChase(this);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CultistRangedAttack(this, shootPosition);
        var rage = new CultistSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, idle, rangedAttack, chase, melee);
        Link(chase, rangedAttack, melee, chase, idle);
        Link(melee, melee, rangedAttack, chase, idle);
        Link(rangedAttack, rage, rangedAttack, melee, chase, idle);
        Link(rage, idle, chase, melee, rangedAttack);
        Link(hit, chase, melee, rangedAttack);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, rage);
    }
}
