using GamePlayEvents;

/// <summary>What the doubles of the heroes share.</summary>
internal static class Doubles
{
    private const float Sight = 20;                                 // units: the whole stage

    public const string Wounds = "Bone";

    /// <summary>A hero's size, in units.</summary>
    public static readonly Vector2 Size = new(.6f, 1.05f);

    [TextId] private static readonly int[] firstSight = [7190, 7195, 7196], lostSight = [7192], heroDead = [7193], ownDeath = [7194, 7197, 7198, 7199];

    /// <param name="battle">What this double alone says: the hero hears them one after the other.</param>
    public static Remarks Says(int[] battle) => new(firstSight, battle, lostSight, heroDead, ownDeath);

    /// <param name="name">Id of the text above its health bar.</param>
    /// <param name="battle">Ids of what it says in a fight.</param>
    public static SceneObject Build<T>(int name, int[] battle, string voice, int health, float speed, int hit, Action<T> sheet) where T : UnitEnemy, new() =>
        EnemyTemplate.Build<T>(voice, walk: "Feet", Wounds, enemy =>
        {
            enemy.Is(EnemyType.Special, EnemyRace.Cultist, health, speed, sight: 12, hit, role: EnemyRole.MiniBoss);
            enemy.ShowsHealth(name, Liquid.blue);
            enemy.IsDouble();
            sheet(enemy);
        }, Size, Says(battle));

    /// <summary>A drawing takes no shade. Their line can go on for ever, so they drop less than other mini-bosses.</summary>
    public static void IsDouble(this UnitEnemy enemy)
    {
        enemy.Get<DrawHealthUI>()!.property.color = Liquid.blue;
        enemy.spriteRenderer.darkest = 1;
        enemy.enemyBaseStats.sight = Sight;
        enemy.dieEvents = [Resources.Load<GamePlayEvent>("Events/Drops/Heavy")!];
    }
}
