/// <summary>Hard to stagger; heavy and quick blows take turns.</summary>
public sealed class SerpentBig : UnitEnemy
{
    [Template("Enemies/SerpentBig")]
    private static SceneObject Build() => EnemyTemplate.Build<SerpentBig>(voice: "Serpent", walk: "Slither", wounds: "Blood", serpent =>
    {
        serpent.Is(EnemyType.Melee, EnemyRace.Serpent, health: 20, speed: 2.8f, sight: 7, hit: 8, special: 4);
        serpent.Resists((DamageType.Poison, 100));
        serpent.Strikes(2.5f, range: 1.3f, speed: .42f);
    }, size: new(1, 1.4f));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonMeleeChase(this);
        var attack1 = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var attack2 = new CommonMeleeAttack(this, chance: 100, flag: "MeleeHeavy");
        var rage = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, rage, chase, attack1, attack2);
        Link(chase, attack2, attack1, rage, chase, idle);
        Link(attack1, rage, attack2, attack1, chase, idle);
        Link(attack2, attack1, chase, rage, idle);
        Link(rage, attack1, attack2, idle, chase);
        Link(hit, chase, attack1, rage);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
