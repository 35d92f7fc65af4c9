/// <summary>Each test begins like the first start on a clean machine.</summary>
public abstract class FreshStart
{
    private readonly List<string> lines = [];

    protected string Folder { get; private set; } = "";

    /// <summary>What was logged since the test began.</summary>
    protected IReadOnlyList<string> Logged => lines;

    [SetUp]
    public void Begin()
    {
        Marked.Include(typeof(Game).Assembly);
        Folder = Directory.CreateTempSubdirectory("wsb").FullName;
        Storage.folder = Folder;
        Restart();
        Log.Written += Note;
    }

    [TearDown]
    public void End()
    {
        Log.Written -= Note;
        lines.Clear();
        World.Reset();
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>Simulates a restart of the program on the same save folder.</summary>
    protected static void Restart() => World.Reset();

    protected static GlobalPlayerProgress Progress => UserProfileController.profile!.globalHeroProgress;

    /// <summary>The text of the error window, if it is shown.</summary>
    protected static string? ErrorShown => UIErrorWindow.instance is { isShown: true } window ? window.text : null;

    /// <summary>Lets fades and covers take their time.</summary>
    protected static void WaitForScene(string name)
    {
        for (int frame = 0; frame < 100 && Scenes.Current != name; frame++) World.Step(.1f);
        Assert.That(Scenes.Current, Is.EqualTo(name));
    }

    protected string Saved(string name) => File.ReadAllText(PathOf(name));

    protected string PathOf(string name) => Path.Combine(Folder, "Save", name);

    protected void Put(string name, string text)
    {
        Directory.CreateDirectory(Path.Combine(Folder, "Save"));
        File.WriteAllText(PathOf(name), text);
    }

    private void Note(LogEntry entry) => lines.Add(entry.message);
}
