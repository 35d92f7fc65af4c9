namespace GamePlayEvents;

/// <summary>Lets enemies appear around a place, one after the other. The last one chosen comes first.</summary>
public sealed class SpawnEnemiesEvent : GamePlayEvent
{
    /// <summary>How many random ones there are besides those of the points.</summary>
    public int amountCommonSpawnEnemies;

    /// <summary>Seconds of game time between two of them; 0 for all at once.</summary>
    public float delaySpawnTime;
    public List<Template> commonEnemies = [];
    public List<EnemySpawnPoint?> enemies = [];

    private readonly List<Spawner> running = [];

    public override void Run(object? sender)
    {
        if (RoomOf(sender) is not { } room) return;
        var place = PlaceOf(sender);
        var queue = new Stack<SpawnEnemyProps>();
        foreach (var point in enemies) if (point?.enemy != null) queue.Push(new(room, place + point.position, point.enemy));
        if (commonEnemies.Count > 0) AddCommonEnemies(queue, room, place);
        if (queue.Count == 0) return;
        var spawner = new Spawner(this, queue);
        running.Add(spawner);
        spawner.Start();
    }

    /// <summary>Cancels the spawns that are still pending.</summary>
    public void HardStopSpawn()
    {
        foreach (var spawner in running.ToArray()) spawner.Stop();
    }

    private void AddCommonEnemies(Stack<SpawnEnemyProps> queue, Room room, Vector2 place)
    {
        for (int i = 0; i < amountCommonSpawnEnemies; i++)
        {
            var enemy = commonEnemies[RandomHelper.Index(commonEnemies.Count)];
            if (enemies.Count == 0 || enemies[RandomHelper.Index(enemies.Count)] is not { } point)
            {
                Log.Error("Error on spawn point name: " + this);
                return;
            }
            queue.Push(new(room, place + point.position, enemy));
        }
    }

    private readonly record struct SpawnEnemyProps(Room room, Vector2 position, Template enemy);

    /// <summary>One run of the event. A change of scene ends it.</summary>
    private sealed class Spawner(SpawnEnemiesEvent owner, Stack<SpawnEnemyProps> stackSpawnEnemy)
    {
        private float tempTimer = float.MinValue;

        public void Start()
        {
            GlobalTime.onUpdate += Spawn;
            SceneLoader.OnStartChangeScene += Stop;
        }

        public void Stop()
        {
            GlobalTime.onUpdate -= Spawn;
            SceneLoader.OnStartChangeScene -= Stop;
            owner.running.Remove(this);
        }

        private void Spawn()
        {
            if (Clock.now < tempTimer || !owner.running.Contains(this)) return;
            tempTimer = Clock.now + owner.delaySpawnTime;
            do Make(stackSpawnEnemy.Pop()); while (owner.delaySpawnTime == 0 && stackSpawnEnemy.Count > 0);
            if (stackSpawnEnemy.Count == 0) Stop();
        }

        private static void Make(SpawnEnemyProps next)
        {
            if (next.room.exists) next.room.AddEnemy(next.enemy.Make<UnitEnemy>(next.room.enemiesContainer, next.position));
        }
    }
}

/// <summary>Where an enemy appears, and which.</summary>
public sealed class EnemySpawnPoint
{
    /// <summary>Units from the place of the event.</summary>
    public Vector2 position;

    /// <summary>Null for a point that serves only the random ones.</summary>
    public Template? enemy;
}
