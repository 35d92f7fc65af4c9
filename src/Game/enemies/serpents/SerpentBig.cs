/// <summary>Hard to stagger; heavy and quick bites take turns.</summary>
public sealed class SerpentBig : UnitEnemy
{
    [Template("Enemies/SerpentBig")]
    private static SceneObject Build() => EnemyTemplate.Build<SerpentBig>("Serpent", "Slither", serpent =>
    {
        serpent.Is(EnemyType.Melee, EnemyRace.Serpent, health: 20, speed: 2.8f, sight: 7, hit: 8, special: 4);
        serpent.Resists((DamageType.Poison, 100));
        serpent.Strikes(2.5f, range: 1.3f, speed: .42f);
    }, size: new(.9f, 1.2f), feet: .35f);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonMeleeChase(this);
        var bite = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var heavy = new CommonMeleeAttack(this, chance: 100, flag: "MeleeHeavy");
        var rage = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, rage, chase, bite, heavy);
        Link(chase, heavy, bite, rage, chase, idle);
        Link(bite, rage, heavy, bite, chase, idle);
        Link(heavy, bite, chase, rage, idle);
        Link(rage, bite, heavy, idle, chase);
        Link(hit, chase, bite, rage);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
