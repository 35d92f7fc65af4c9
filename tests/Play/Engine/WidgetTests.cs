/// <summary>The scene with every widget runs, opens its list and its window, and costs nothing while nothing changes.</summary>
public sealed class WidgetTests
{
    private const float Frame = 1 / 60f;
    /// <summary>
    /// Whatever the log reports above Info since the start of the test. It is emptied in Begin, as
    /// the fixture may be shared by its tests.
    /// </summary>
    private readonly List<LogEntry> faults = [];

    [SetUp]
    public void Begin()
    {
        World.Reset();
        Marked.Include(typeof(Widgets).Assembly);
        faults.Clear();
        // Before the scene is built, so that faults during building are heard as well.
        Log.Written += Listen;
        WidgetScene.Build();
        World.Step(Frame);
    }

    /// <summary>
    /// Log.Written outlives the test. Without this the listener would be added once more per test
    /// and hear the faults of others.
    /// </summary>
    [TearDown]
    public void End() => Log.Written -= Listen;

    [Test]
    public void All_pictures_are_there_and_no_text_leaves_its_box()
    {
        // 150 frames are 2.5 seconds, enough for the routine in WidgetScene to open the list after
        // one and the window after two. The next line makes sure that the window is there, so its
        // texts are checked too.
        for (int i = 0; i < 150; i++) World.Step(Frame);
        Assert.That(World.FindObject("Question"), Is.Not.Null);
        // An empty name means a plain area without a picture and is left out.
        Assert.That(World.FindAll<Image>().Where(i => i.enabled && i.sprite != "" && Sprites.Find(i.sprite) == null).Select(i => i.sprite), Is.Empty);
        // One pixel of excess is allowed.
        Assert.That(World.FindAll<TextView>().Where(t => t.neededHeight > t.rect.height + Ui.UnitsPerPixel).Select(t => t.text), Is.Empty);
        Assert.That(faults, Is.Empty);
    }

    [Test]
    public void A_quiet_frame_makes_no_garbage()
    {
        var drawing = new UiDrawing();
        var brush = new Nothing();
        void Play()
        {
            for (int i = 0; i < 20; i++)
            {
                World.Step(Frame);
                drawing.Draw(brush);
            }
        }
        // The first round fills caches and lists that are kept afterwards, so only what each frame
        // costs again is counted. Both rounds and the frame in Begin take about .7 seconds, which
        // ends before the list opens at one second and breaks the quiet.
        Play();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play();
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.LessThan(20 * 100), "bytes in 20 frames");
    }

    private void Listen(LogEntry entry)
    {
        if (entry.type != LogType.Info) faults.Add(entry);
    }

    /// <summary>
    /// Takes no memory itself, so the bytes counted belong to the step of the world and to
    /// UiDrawing.
    /// </summary>
    private sealed class Nothing : IUiBrush
    {
        public void Clip(Rectangle area) { }
        public void Use(string? material) { }
        public void Draw(in UiPiece piece) { }
        public void DrawSign(char sign, Vector2 at, float cell, ReadOnlySpan<Color> shades) { }
    }
}
