/// <summary>Creeps after the hero and slaps him with acid.</summary>
public class NewSlime : SlimeKind
{
    [Template("Enemies/NewSlime")]
    private static SceneObject Build() => Build<NewSlime>(wounds: "Slime", size: new(.7f, .75f), slime =>
    {
        slime.Is(EnemyType.Melee, EnemyRace.Slime, health: 7, speed: 2.6f, sight: 6, hit: 30);
        slime.Resists((DamageType.Mental, 100));
        slime.Strikes(1.5f, range: .9f, speed: .52f, DamageType.Acid);
    });

    protected virtual UnitState MakeAttack() => new SlimeAttack(this);

    protected override UnitState MakeDeath() => new SlimeDeath(this);

    protected override void LinkFight()
    {
        var move = new SlimeMove(this);
        var attack = MakeAttack();
        Link(spawn, stray, attack, move, hidden);
        Link(stray, attack, move);
        Link(move, attack, hidden);
        Link(attack, attack, move, hidden);
        Link(hit, move, attack, hidden);
    }
}
