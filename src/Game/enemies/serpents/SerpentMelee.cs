/// <summary>Runs at the hero and cuts; now and then rears up.</summary>
public sealed class SerpentMelee : UnitEnemy
{
    [Template("Enemies/SerpentMelee")]
    private static SceneObject Build() => EnemyTemplate.Build<SerpentMelee>(voice: "Serpent", walk: "Slither", wounds: "Blood", serpent =>
    {
        serpent.Is(EnemyType.Melee, EnemyRace.Serpent, health: 9, speed: 3.2f, sight: 7, hit: 30, special: 4);
        serpent.Resists((DamageType.Poison, 100));
        serpent.Strikes(1.5f, range: 1.1f, speed: .5f);
    }, size: new(.7f, 1.1f));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonMeleeChase(this);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rage = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, idle, chase, melee);
        Link(chase, melee, rage, chase, idle);
        Link(melee, rage, melee, chase, idle);
        Link(rage, melee, idle, chase);
        Link(hit, chase, melee, rage);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, rage);
    }
}
