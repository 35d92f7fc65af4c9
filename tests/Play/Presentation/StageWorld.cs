/// <summary>
/// A scene of play with HUD and hero, and windows of the plainest kind under the names that keys open. What is logged as a fault is kept.
/// </summary>
public abstract class StageWorld : FreshStart
{
    private const string Scene = "StageWorld";
    protected const float Frame = 1 / 60f;

    private readonly List<string> faults = [];

    protected static GameplayUIManager Screens => GameplayUIManager.Inst!;
    protected static GamePlayStateManager State => GamePlayStateManager.Inst!;
    protected static UnitPlayer Player => PlayerManager.instancePlayer!;

    /// <summary>Where the player sends the hero now.</summary>
    protected static Direction4 Told { get; private set; }
    protected static InterfaceActionsKeys Menu => GlobalInputManager.getInterfaceActions!;

    protected IReadOnlyList<string> Faults => faults;

    [SetUp]
    public void BeginPlay()
    {
        Marked.Include(typeof(StageWorld).Assembly);
        Restart();
        Game.NameSortingLayers();
        faults.Clear();
        Log.Written += Note;
        Scenes.Load(Scene);
        Play(1);
    }

    [TearDown]
    public void EndPlay() => Log.Written -= Note;

    protected static void Play(float seconds) { for (float passed = 0; passed < seconds; passed += Frame) World.Step(Frame); }

    /// <summary>Down for one frame, up in the next.</summary>
    protected static void Press(Key key)
    {
        Hands.Press(key);
        World.Step(Frame);
        World.Step(Frame);
    }

    [Scene(Scene)]
    private static void Build()
    {
        TestFigure.Make(default);
        GamePlayInputHandler.Inst!.OnUnitInput += wish => Told = wish.move;
        CameraManager.Make().Init();
        var screens = GameplayInterface.Build();
        foreach (var name in new[] { "Pause", "Inventory", "MiniMap", "Help", "Dialog", "Die" }) screens.elements.Add(new(name, Window.Make(screens.Object, name)));
        screens.Initialize();
        State.Initialize();
    }

    private void Note(LogEntry entry)
    {
        if (entry.Type is LogType.Error or LogType.Exception) faults.Add($"{entry.Message}\n{entry.Stack}");
    }

    /// <summary>Stops the world and leads back to the HUD by its own key; one of its buttons does so, too.</summary>
    internal sealed class Window : Component, IScreenShow, IScreenDisable
    {
        private MenuInput input = null!;

        public bool isOpen => input.isOpen;

        public static Canvas Make(SceneObject root, string name)
        {
            var canvas = Widgets.WindowScreen(name, root);
            canvas.enabled = false;
            var back = Widgets.Button(canvas.Object, 20, 20, 100, "Back", Close);
            var other = Widgets.Button(canvas.Object, 20, 60, 100, "Stay");
            var group = canvas.Object.Add<UISelectionInputGroup>(g => (g.isEnter, g.isSpace) = (true, true));
            group.InitSelectGroup(back, other);
            canvas.Object.Add<Window>(w => w.input = new(group, MenuKey.Back(Close, new(ActionDescriptionInputType.Back, 7))));
            return canvas;
        }

        public void StartShow()
        {
            State.DisableInput();
            State.SetPause(true);
            GlobalInputManager.SetActiveCursor(CursorType.UI);
            input.Open();
        }

        public void Disable() => input.Close();

        private static void Close() => Screens.ShowUIElement(GameplayUIManager.Battle);
    }
}
