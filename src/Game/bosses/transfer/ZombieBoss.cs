/// <summary>What both forms of the Transfer share: the name on the bar, a blow, and spit from the side of the hero.</summary>
public abstract class ZombieBoss : UnitEnemy
{
    [TextId] private const int NameText = 7041;

    /// <summary>Percents.</summary>
    public int meleeChance = 80, chaseInterruptChance = 50;
    public RangedFloat chaseTime = new(1.5f, 3);
    public SceneObject[] shootPositions = [];

    public override Vector2 GetShootPosition() => Barrel(shootPositions);

    protected override SceneObject? Mirrored => shadow;

    protected void IsTheTransfer(int health, float speed, Liquid bar)
    {
        this.Is(EnemyType.Special, EnemyRace.Zombie, health, speed, sight: 14, hit: 0, special: 3, role: EnemyRole.BigBoss);
        this.ShowsHealth(NameText, bar);
        this.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
    }
}
