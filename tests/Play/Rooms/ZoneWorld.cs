using ZoneGeneration;

/// <summary>A zone of the content folder, built as the game builds it, with somebody who can walk through it.</summary>
public abstract class ZoneWorld
{
    protected const float Frame = 1 / 60f;
    private const int MostFrames = 600;
    private const string EmptyScene = "Empty";

    [Scene(EmptyScene)]
    private static void BuildNothing() { }

    protected ZoneManager Zone { get; private set; } = null!;
    protected ZoneGenerator Generator { get; private set; } = null!;
    protected List<string> Faults { get; } = [];

    [SetUp]
    public void Begin()
    {
        Storage.Folder = Directory.CreateTempSubdirectory("wsb").FullName;
        World.Reset();
        Marked.Include(typeof(ZoneWorld).Assembly);
        Game.Start(new() { scene = EmptyScene });
        World.Step(Frame);
        Faults.Clear();
        Log.Written += Note;
        Zone = SceneObject.Make("Zone").Add<ZoneManager>();
        Generator = SceneObject.Make("Generator").Add<ZoneGenerator>();
    }

    [TearDown]
    public void End()
    {
        Log.Written -= Note;
        World.Reset();
        Directory.Delete(Storage.Folder, recursive: true);
    }

    protected void Build(string zone, int seed)
    {
        bool isDone = false;
        Generator.seed = seed;
        Generator.BuildZone(Resources.Load<ZoneConfig>("Zones/" + zone)!, () => isDone = true, () => Assert.Fail("the zone can't be built"));
        RunUntil(() => isDone);
    }

    protected static void RunUntil(Func<bool> isDone, int frames = MostFrames)
    {
        for (int i = 0; i < frames && !isDone(); i++) World.Step(Frame);
        Assert.That(isDone(), "it took too long");
    }

    /// <summary>Feet as the hero's: half a unit below the middle of the body.</summary>
    protected static Body Walker()
    {
        var walker = new SceneObject("Walker") { tag = "Player", layer = "Player" };
        walker.Add<CircleCollider>(c => (c.radius, c.offset) = (.25f, new(0, -.5f)));
        var body = walker.Add<Body>();
        World.Place(walker, null);
        return body;
    }

    private void Note(LogEntry entry)
    {
        if (entry.Type >= LogType.Error) Faults.Add(entry.Message);
    }
}
