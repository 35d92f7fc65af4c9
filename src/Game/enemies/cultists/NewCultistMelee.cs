/// <summary>Runs at the hero and strikes; now and then stops to rage.</summary>
public sealed class NewCultistMelee : UnitEnemy
{
    [Template("Enemies/NewCultistMelee")]
    private static SceneObject Build() => EnemyTemplate.Build<NewCultistMelee>(voice: "Cultist", walk: "Feet", wounds: "Blood", cultist =>
    {
        cultist.Is(EnemyType.Melee, EnemyRace.Cultist, health: 6, speed: 3.1f, sight: 7, hit: 40, special: 5);
        cultist.Strikes(1.5f, range: 1.1f, speed: .5f);
    }, says: CultistRemarks.All);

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
