/// <summary>
/// The real game without a window: same start-up, scenes and frame step, a save folder of its own and repeatable chance.
/// Input enters through <see cref="Hands"/>. When it is disposed, whatever was logged as an error fails the test.
/// </summary>
internal sealed class TestGame : IDisposable
{
    public const float Frame = 1 / 60f;
    private const float LongestStart = 15;                          // seconds

    private readonly string folder = Directory.CreateTempSubdirectory("wsb").FullName;

    /// <summary>As the program is after its first frame.</summary>
    /// <param name="chance">The seed of all randomness that no zone's seed decides.</param>
    public TestGame(StartOptions options, int chance = 0, bool withIntro = false) => Start(options with { skipsIntro = !withIntro }, chance);

    /// <summary>The first frame of play in one room. The arena sends no waves: the hero is alone in it.</summary>
    public static TestGame InRoom(string room = "Arena", int chance = 0, HeroType? hero = null)
    {
        var game = new TestGame(new() { room = room, hero = hero?.ToString() }, chance);
        World.FindObject("Arena")?.Destroy();
        return game.AwaitPlay();
    }

    /// <summary>The same, without a scene that would hold the hero as he comes in.</summary>
    public static TestGame InQuietRoom(string room)
    {
        var game = new TestGame(new() { room = room });
        World.FindObject("Arena")?.Destroy();
        game.AwaitZone();
        StagedRooms.SkipEntrance(game.Room);
        return game.AwaitPlay();
    }

    /// <summary>The first frame of play in a zone, without a story.</summary>
    public static TestGame InZone(string zone, int seed, HeroType? hero = null) =>
        new TestGame(new() { zone = zone, seed = seed, hero = hero?.ToString() }, seed).AwaitPlay();

    /// <summary>The first frame of play of a new story, begun from the main menu.</summary>
    public static TestGame InStory(int chance = 0)
    {
        var game = new TestGame(new(), chance);
        game.Run(1);
        BeginStory();
        return game.AwaitPlay();
    }

    /// <summary>The first frame of play in a chapter of a story: from 0, the prologue being -1.</summary>
    public static TestGame InChapter(int chapter, int chance = 0, HeroType hero = HeroType.Detective)
    {
        var game = new TestGame(new(), chance);
        BeginStory(hero);
        StoryController.currentStory!.caseData.zoneList.GoToChapter(chapter);
        return game.AwaitPlay();
    }

    /// <summary>A new story, without the menus.</summary>
    public static void BeginStory(HeroType hero = HeroType.Detective, GameDifficultyType difficulty = GameDifficultyType.Normal)
    {
        GameInitializer.InitGame();
        StoryController.CreateAndStartNewStory(UserProfileController.profile!.globalHeroProgress.GetHeroesProgress(hero)!, difficulty);
    }

    /// <summary>A key that means nothing else is pressed whenever the loading screen asks for one.</summary>
    public bool passesLoadingScreen { get; set; } = true;

    public List<string> Logged { get; } = [];

    /// <summary>What the store's interface was told so far, with repeats.</summary>
    public IEnumerable<StorePlatfroms.AchivementsId> Achievements =>
        Logged.Where(line => line.Contains(" Unlock </color>")).Select(line => Enum.Parse<StorePlatfroms.AchivementsId>(line.Split('>')[^1]));

    /// <summary>Errors and exceptions. A test that wants one takes it out.</summary>
    public List<string> Faults { get; } = [];

    public ZoneManager Zone => ZoneManager.Instance!;
    public Room Room => Zone.actualRoom!;
    public UnitPlayer Hero => PlayerManager.instancePlayer!;
    public float HeroHealth => Hero.playerStatsManager!.health.Value;
    public GamePlayStateManager State => GamePlayStateManager.Inst!;
    public GameplayUIManager Screens => GameplayUIManager.Inst!;

    /// <summary>The zone is built and the player can act.</summary>
    public bool IsPlayable => GamePlayStateManager.Inst is { isInitialize: true, getInputState: InputCharacterState.Enable };

    public void Dispose()
    {
        World.Reset();
        Log.Written -= Note;
        Directory.Delete(folder, recursive: true);
        Assert.That(Faults, Is.Empty);
    }

    /// <summary>Kills the program where it is and starts it again on the same saves.</summary>
    public void Restart(int chance = 0)
    {
        Log.Written -= Note;
        Start(new() { skipsIntro = true }, chance);
    }

    /// <summary>Restarts, and plays to the first frame of the continued story.</summary>
    public void RestartAndContinue(int chance = 0)
    {
        Restart(chance);
        GameInitializer.InitGame();
        StoryController.ContinueStory();
        AwaitPlay();
    }

    public void Step()
    {
        if (passesLoadingScreen && LoadingScreen.IsWaitingForKey) Hands.Press(Key.X);
        World.Step(Frame);
    }

    public void Run(float seconds) => ComesTo(() => false, seconds);

    /// <summary>Plays until the condition holds; returns false on a timeout.</summary>
    public bool ComesTo(Func<bool> condition, float within)
    {
        for (int i = (int)MathF.Round(within / Frame); i > 0; i--)
        {
            if (condition()) return true;
            Step();
        }
        return condition();
    }

    /// <summary>Plays until the condition holds, and fails when it doesn't in time.</summary>
    public void RunUntil(Func<bool> condition, float within, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(condition))] string what = "") =>
        Assert.That(ComesTo(condition, within), $"not within {within} s: {what}\n{string.Join('\n', Faults)}");

    public TestGame AwaitPlay()
    {
        RunUntil(() => IsPlayable, LongestStart);
        return this;
    }

    /// <summary>Plays to the first frame of the next zone, in which a scene may still have the input.</summary>
    public void AwaitZone() => RunUntil(() => GamePlayStateManager.Inst is { isInitialize: true, isLeaving: false }, LongestStart);

    /// <summary>Plays until the player has seen what has only just opened, so that it takes his presses.</summary>
    public void Look() => RunUntil(() => !Ui.isChanging, within: 1);

    /// <summary>Holds the key down for one frame and releases it in the next.</summary>
    public void Press(Key key)
    {
        Look();
        Hands.Press(key);
        Step();
        Step();
    }

    /// <summary>An enemy of the current room, at a place of the world.</summary>
    public UnitEnemy Spawn(string kind, Vector2 at)
    {
        var enemy = Template.Get("Enemies/" + kind).Make<UnitEnemy>(Room.enemiesContainer, at);
        Room.AddEnemy(enemy);
        return enemy;
    }

    /// <summary>The hero of this zone loses neither health nor mind.</summary>
    public void SpareDeath()
    {
        Config.debug._specialInvulnerability = Config.debug.DebugInvulnerability = true;
        Hero.OnLateUpdate += Hero.playerStatsManager!.PushMindToLimit;
    }

    /// <summary>Whoever was spared can lose his mind again.</summary>
    public void RiskMadness() => Hero.OnLateUpdate -= Hero.playerStatsManager!.PushMindToLimit;

    /// <summary>Puts eggs into the hero that hatch in a second, whatever protects him now.</summary>
    public void Infest()
    {
        PlayerManager.Inst!.parasiteMinDeathTime = PlayerManager.Inst.parasiteMaxDeathTime = 1f / 60;
        Hero.effectsManager.SetEffect(GlobalEffectsFactory.GetGlobalEffect(new([], GlobalEffectName.Parasite, 0, isCanBeCancelled: true, isPassive: true)));
    }

    public void HeroAt(float x, float y) => Hero.Object.position = new(x, y);

    private void Start(StartOptions options, int chance)
    {
        Marked.Include(typeof(Game).Assembly);
        World.Reset();
        Fonts.signFile = "Chinese.ttc";                             // signs are measured alike with and without a font of them
        GameRandom.Seed(chance);
        Storage.folder = folder;
        Log.Written += Note;
        Game.Start(options);
        if (Preferences.GetInt(TutorialController.TUTOR_KEY, -1) < 0) TutorialController.enable = false;      // or its pages would open over every prologue
        Step();
    }

    private void Note(LogEntry entry)
    {
        Logged.Add(entry.message);
        if (entry.type is LogType.Error or LogType.Exception) Faults.Add($"{entry.message}\n{entry.stack}");
    }
}
