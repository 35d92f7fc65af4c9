/// <summary>Half of a big shoggoth: faster and tougher than a slime, and a stagger doesn't drive it into the floor.</summary>
public sealed class MidMiniShoggoth : SlimeKind
{
    [Template("Enemies/MidMiniShoggoth")]
    private static SceneObject Build() => Build<MidMiniShoggoth>(wounds: "Violet", size: new(.85f, .85f), lodger =>
    {
        lodger.Is(EnemyType.Melee, EnemyRace.Shoggoth, health: 13, speed: 3.2f, sight: 7, hit: 20);
        lodger.Strikes(1, range: 1, speed: .5f, DamageType.Acid);
    });

    protected override UnitState MakeDeath() => new ShoggothDeath(this);

    protected override void LinkFight()
    {
        var move = new SlimeMove(this);
        var attack = new SlimeAttack(this);
        Link(spawn, stray, attack, move);
        Link(stray, attack, move);
        Link(move, attack, hidden);
        Link(attack, attack, move, hidden);
        Link(hit, move, attack, stray);
    }
}
