namespace Play;

/// <summary>A bare zone of one room, with a hero who can be hurt and foes that only stand there.</summary>
internal sealed class Arena : IDisposable
{
    public const float Frame = 1 / 60f;

    public readonly ZoneManager Zone;
    public readonly Room Room;
    public readonly StandInHero Hero;
    private readonly List<string> faults = [];
    private readonly string folder = Directory.CreateTempSubdirectory("wsb").FullName;

    public Arena()
    {
        Marked.Include(typeof(global::Game).Assembly);
        World.Reset();
        Storage.Folder = folder;
        global::Game.NameSortingLayers();
        SceneObject.Make("Time").Add<GlobalTime>();
        SceneObject.Make("Play").Add<GamePlayStateManager>().EnableInput();
        Zone = SceneObject.Make("Zone").Add<ZoneManager>();
        Room = SceneObject.Make("Room").Add<Room>(r => r.floorVertices = [new(0, 0), new(40, 0), new(40, 20), new(0, 20)]);
        Zone.actualRoom = Room;
        Template.Get("Audio/SoundManager").Make();
        Template.Get("Effects/Spawner").Make();
        Hero = StandInHero.Make(new(2, 2));
        Log.Written += Note;
    }

    /// <summary>Ends it; whatever was logged as an error fails the test.</summary>
    public void Dispose()
    {
        Log.Written -= Note;
        Directory.Delete(folder, recursive: true);
        Assert.That(faults, Is.Empty);
    }

    public void Run(float seconds)
    {
        for (int i = (int)MathF.Round(seconds / Frame); i > 0; i--) World.Step(Frame);
    }

    public Dummy Foe(float x, float y, Action<Dummy>? set = null)
    {
        var foe = new Dummy();
        var made = new SceneObject("Dummy") { localPosition = new(x, y), layer = "Enemy" };
        made.Add(foe);
        foe.damageReciever = made.Add<BoxCollider>(c => (c.size, c.isTrigger) = (new(.6f, 1), true));
        foe.obstacleCollider = made.Add<CircleCollider>(c => (c.radius, c.offset) = (.2f, new(0, -.5f)));
        foe.spriteRenderer = made.Add(new SpriteView("", "Player"));
        foe.anim = made.Add<Animator>();
        foe.enemyBaseStats = new() { health = 100, movementSpeed = 3, sight = 10 };
        set?.Invoke(foe);
        World.Place(made, Room.Object);
        return foe;
    }

    public SceneObject Block(string layer, float x, float y, float width = 1, float height = 1)
    {
        var block = SceneObject.Make(layer, Room.Object, new(x, y));
        block.layer = layer;
        block.Add<BoxCollider>(c => c.size = new(width, height));
        return block;
    }

    private void Note(LogEntry entry)
    {
        if (entry.Type is LogType.Error or LogType.Exception) faults.Add(entry.Message);
    }
}

/// <summary>Stands until it dies.</summary>
internal sealed class Dummy : UnitEnemy
{
    public float Health => unitStatsManager.health.Value;

    protected override void InitStates()
    {
        var idle = new CommonEmptyState(this);
        Begin(idle, death: new CommonEmptyState(this), calm: idle);
    }
}
