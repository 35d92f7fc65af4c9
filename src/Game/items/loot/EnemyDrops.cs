using GamePlayEvents;

/// <summary>What the dead leave behind.</summary>
public static class EnemyDrops
{
    /// <summary>Health from which a common foe counts as heavy.</summary>
    private const int HeavyHealth = 20;

    /// <summary>By what it is and how strong. Children, traps and bystanders leave nothing.</summary>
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

    /// <param name="key">Of a lockable thing, which comes until it was won once.</param>
    public static void LeavesTrophy(this UnitEnemy enemy, string key) =>
        enemy.Leaves(new ItemsDropEvent { items = [Resources.Named<ItemData>(key)], isDropLockedItem = true });

    /// <summary>One more event at its death. A boss's key stays the last.</summary>
    public static void Leaves(this UnitEnemy enemy, GamePlayEvent drop) =>
        enemy.dieEvents = [.. enemy.dieEvents.Append(drop).OrderBy(each => each == BossDown.Event)];

    private static GamePlayEvent[] Load(string name) => [Resources.Load<GamePlayEvent>("Events/Drops/" + name)!];
}
