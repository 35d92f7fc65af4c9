/// <summary>Melts, or by chance tears into two enemies.</summary>
/// <param name="chanceOfDivision">Percents.</param>
public sealed class ShoggothDivisionDeath(UnitEnemy mass, int chanceOfDivision, SceneObject[] spawnPoints, ZoneMonstersList monsterList) : SpawningDeath(mass)
{
    private const int Halves = 2;

    /// <summary>Rolled once, when the death begins.</summary>
    private bool? isDivision;

    public override IEnumerable<(string, string[])> Waits => [("Death", ["OnDeathEnd"]), ("Division", ["OnDivisionEnd"])];

    public override bool isCanTransition => true;

    protected override bool WillSpawn => isDivision ??= RandomHelper.Dice(chanceOfDivision);

    /// <summary>What is torn stays exactly where it tore.</summary>
    protected override bool IsSnapped => !WillSpawn;

    public override void Start()
    {
        enemy.spriteRenderer.enabled = true;
        enemy.agent!.enabled = false;
        enemy.SetSolid(false);
        if (WillSpawn)
        {
            enemy.anim.SetFlag("Division", true);
            enemy.StartRoutine(Watch());
        }
        else base.Start();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnDeathEnd") enemy.lastAnimationFramePlayed = true;
        if (eventName is "OnDeathEnd" or "OnDivisionEnd") OnDeathEnd();
    }

    protected override void Fall() => enemy.anim.SetTrigger("Death");

    protected override void LayDown()
    {
        if (!WillSpawn) base.LayDown();
    }

    protected override void Spawn(Room room)
    {
        var kinds = monsterList.zonePossibleMonsters;
        if (kinds.Length == 0) Log.Error("Необходимо заполнить список монстров: " + monsterList.name);
        else
            for (int half = 0; half < Halves; half++)
                room.AddEnemy(kinds[RandomHelper.Index(kinds.Length)].Make<UnitEnemy>(room.enemiesContainer, PlaceOf(half)));
    }

    /// <summary>Its own place when the anchor is missing or lies in a wall.</summary>
    private Vector2 PlaceOf(int half) =>
        half < spawnPoints.Length && spawnPoints[half].position is var place && enemy.agent!.map?.IsFree(place + enemy.Feet - enemy.Center) != false
            ? place : enemy.Center;
}
