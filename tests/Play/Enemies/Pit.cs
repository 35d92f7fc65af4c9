namespace Play;

/// <summary>The real game in its furnished arena, with nobody in it but the Detective.</summary>
internal sealed class Pit : IDisposable
{
    public const float Frame = 1 / 60f;

    private readonly List<string> faults = [];
    private readonly string folder = Directory.CreateTempSubdirectory("wsb").FullName;

    public Pit()
    {
        Marked.Include(typeof(global::Game).Assembly);
        World.Reset();
        Storage.Folder = folder;
        Log.Written += Note;
        global::Game.Start(new() { room = "Arena" });
        World.Step(Frame);
        World.FindObject("Arena")!.Destroy();                       // no waves
        Run(.1f);
    }

    public Room Room => ZoneManager.Instance!.actualRoom!;
    public UnitPlayer Hero => PlayerManager.instancePlayer!;
    public float HeroHealth => Hero.playerStatsManager!.health.Value;

    /// <summary>Ends it; whatever was logged as an error fails the test.</summary>
    public void Dispose()
    {
        Log.Written -= Note;
        World.Reset();
        Directory.Delete(folder, recursive: true);
        Assert.That(faults, Is.Empty);
    }

    public UnitEnemy Release(string kind, Vector2 at)
    {
        var enemy = Template.Get("Enemies/" + kind).Make<UnitEnemy>(Room.enemiesContainer, at);
        Room.AddEnemy(enemy);
        return enemy;
    }

    public void Run(float seconds) => RunUntil(() => false, seconds);

    /// <summary>False when it hasn't come to that in time.</summary>
    public bool RunUntil(Func<bool> condition, float seconds)
    {
        for (int i = (int)MathF.Round(seconds / Frame); i > 0; i--)
        {
            if (condition()) return true;
            World.Step(Frame);
        }
        return condition();
    }

    private void Note(LogEntry entry)
    {
        if (entry.Type is LogType.Error or LogType.Exception) faults.Add(entry.Message);
    }
}
