/// <summary>Each test has one trap in the middle of a bare floor, and counts what it does to the hero.</summary>
public abstract class TrapTest : CombatTest
{
    protected static readonly Vector2 Spot = new(8.5f, 5.5f), Away = new(2, 2);

    protected float Harm => 100 - game.HeroHealth;

    protected T Lay<T>(string path) where T : class
    {
        var made = Template.Get(path).Make(game.Room.objectsContainer, Spot);
        game.Step();
        return made.GetBelow<T>(inactive: true)!;
    }

    protected void StandAt(Vector2 feet, float seconds)
    {
        game.Hero.Object.position += feet - game.Hero.Feet;
        game.Run(seconds);
    }

    /// <summary>A strong foe that stays where its feet are put.</summary>
    protected UnitEnemy Foe(Vector2 feet, bool isAwake, string kind = "SerpentBig")
    {
        var foe = game.Spawn(kind, feet + new Vector2(0, EnemyTemplate.FootDepth));
        foe.ChangeState(new CommonEmptyState(foe));
        foe.hitAnimationChance = 0;
        foe.alwaysSeePlayer = isAwake;
        foe.unitStatsManager.sightIncrWhenHidden = -100;
        return foe;
    }

    protected static bool IsHurt(UnitEnemy foe) => foe.unitStatsManager.health.Value < foe.enemyBaseStats.health;

    protected void WearIronSoles()
    {
        Assert.That(ItemActionManager.TryAddItem(new(DataBaseManager.GetItem("Iron_Soles")!)));
        Assert.That(Trap.IsPlayerInvulnerable(), "the soles are put on when they are taken");
    }

    protected void LeaveAndReturn()
    {
        game.Room.Deactivate();
        StandAt(Away, .1f);
        game.Room.Show();
        game.Step();
    }
}
