/// <summary>Brings enemies into its own room, one for each of its groups that passes its roll. It isn't ready while too many of them live.</summary>
public sealed class SummonObject : NewSpell
{
    public int limitAliveEnemies = 3;

    public List<SceneObjectGroup> unitsToSummon = [];
    private readonly List<UnitEnemy> aliveEnemys = [];

    /// <summary>A spell that always brings one enemy of one kind.</summary>
    /// <param name="kind">The path of its template.</param>
    public static SummonObject Of(string kind, int limit) => new()
    {
        limitAliveEnemies = limit,
        unitsToSummon = [new() { probability = 100, items = [new() { probability = 100, item = Template.Get(kind) }] }],
    };

    public override bool isCanCast
    {
        get
        {
            aliveEnemys.RemoveAll(static enemy => !enemy.exists || enemy.isDead);
            return aliveEnemys.Count < limitAliveEnemies;
        }
    }

    public override void Execute(Vector2 castPostion)
    {
        var room = Room.Of(Object);
        foreach (var kind in GetRandomObjects())
        {
            if (kind.Make(at: castPostion).Get<UnitEnemy>() is not { } enemy) continue;
            enemy.Object.SetParent(room?.enemiesContainer);
            room?.AddEnemy(enemy);
            aliveEnemys.Add(enemy);
        }
    }

    private List<Template> GetRandomObjects() =>
        [.. unitsToSummon.Where(group => RandomHelper.Dice(group.probability)).Select(group => PercentHelper.GetRandomObject(group.items)).OfType<Template>()];
}
