using GamePlayEvents;

/// <summary>The loot of killed enemies.</summary>
public static class EnemyDrops
{
    /// <summary>Health from which a common foe counts as heavy.</summary>
    private const int HeavyHealth = 20;

    /// <summary>Chooses the loot by the enemy's type and health. Children, traps and bystanders drop nothing.</summary>
    public static GamePlayEvent[] Of(UnitEnemy enemy) => enemy switch
    {
        { monsterRole: EnemyRole.BigBoss } => [.. Load("Boss"), BossDown.Event],
        { monsterRole: EnemyRole.MiniBoss } => Load("MiniBoss"),
        { monsterRole: not EnemyRole.Common } => [],
        { enemyBaseStats.health: >= HeavyHealth } => Load("Heavy"),
        { monsterType: EnemyType.Mage } => Load("Caster"),
        { monsterRace: EnemyRace.Construct } => Load("Construct"),
        _ => Load("Common"),
    };

    /// <param name="key">The key of a lockable item, which drops until it was picked up once.</param>
    public static void LeavesTrophy(this UnitEnemy enemy, string key) =>
        enemy.Leaves(new ItemsDropEvent { items = [Resources.Named<ItemData>(key)], isDropLockedItem = true });

    /// <summary>One more event at its death. A boss's key stays the last.</summary>
    public static void Leaves(this UnitEnemy enemy, GamePlayEvent drop) =>
        enemy.dieEvents = [.. enemy.dieEvents.Append(drop).OrderBy(each => each == BossDown.Event)];

    private static GamePlayEvent[] Load(string name) => [Resources.Load<GamePlayEvent>("Events/Drops/" + name)!];
}
