/// <summary>Tests that play in the empty arena, with the hero out of the way in a corner. Its two lowest rows and those at 3 to 5 are free.</summary>
public abstract class LootTest : GameTest
{
    protected static readonly Vector2 Middle = new(11.5f, 4.5f);

    protected Inventory Carried => game.Hero.inventory!;
    protected List<PickableObject> Lying => game.Room.pickableItemsContainer.GetAllBelow<PickableObject>();

    private protected override TestGame StartGame()
    {
        var arena = TestGame.InRoom();
        arena.HeroAt(2, 2);
        return arena;
    }

    protected static ItemData Item(string key) => DataBaseManager.GetItem(key)!;

    /// <summary>"40 Money", or the key of a thing.</summary>
    protected static string NameOf(PickableObject lying) => lying is PickablePile pile ? $"{pile.amount} {pile.GetType().Name}" : lying.GetItemData()!.Id;

    protected T Put<T>(string prop, Vector2 at) where T : class => Template.Get("Props/" + prop).Make<T>(game.Room.roomPropsContainer, at);

    protected void StandAt(Vector2 feet) => game.Hero.Object.position += feet - game.Hero.Feet;

    protected void Give(string key, int count = 1)
    {
        for (int i = 0; i < count; i++) Assert.That(ItemActionManager.TryAddItem(new(Item(key))));
    }

    /// <summary>A foe that stays where it is and does nothing.</summary>
    protected UnitEnemy Dummy(Vector2 at, string kind = "DarkYoung")
    {
        game.Hero.invisibility.Hold(this);
        var foe = game.Spawn(kind, at);
        foe.agent!.enabled = false;
        return foe;
    }

    protected static float HarmOf(UnitEnemy foe) => foe.enemyBaseStats.health - foe.unitStatsManager.health.Value;

    /// <summary>Asserts that the error was logged once, and keeps it from failing the test.</summary>
    protected void ExpectError(string start) =>
        Assert.That(game.Faults.RemoveAll(fault => fault.StartsWith(start, StringComparison.Ordinal)), Is.EqualTo(1), start);

    protected static void AssertNear(Vector2 found, Vector2 expected, float within = .04f) =>
        Assert.That(Vector2.Distance(found, expected), Is.LessThan(within), $"{found} instead of {expected}");
}
