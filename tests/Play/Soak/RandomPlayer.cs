/// <summary>Plays at random through the input devices, with uneven frames. Now and then any announced screen is opened or the hero dies.</summary>
internal sealed partial class RandomPlayer(TestGame game, int seed)
{
    private const int FramesInATurn = 4, LongestOpening = 120, LongestAbsence = 60;         // frames
    private const float QuickestFrame = 1 / 240f, SlowestFrame = 1 / 15f, LongestHitch = 1;     // seconds

    private static readonly Key[] Keys =
    [
        Key.Escape, Key.E, Key.E, Key.Return, Key.Space, Key.Tab, Key.I, Key.F1, Key.W, Key.A, Key.S, Key.D, Key.UpArrow, Key.DownArrow, Key.LeftArrow,
        Key.RightArrow, Key.Digit1, Key.Digit2, Key.L, Key.J,
    ];

    private static readonly Key[] Deeds = [Key.E, Key.E, Key.Space, Key.F, Key.C, Key.R, Key.Q, Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4];
    private static readonly Key[] HeldKeys = [Key.W, Key.A, Key.S, Key.D, Key.W, Key.A, Key.S, Key.D, Key.UpArrow, Key.LeftArrow, Key.F, Key.C, Key.Space];

    private static readonly PadControl[] Buttons =
    [
        PadControl.Action1, PadControl.Action2, PadControl.Action3, PadControl.Action4, PadControl.Start, PadControl.Back, PadControl.RightTrigger,
        PadControl.LeftTrigger, PadControl.LeftBumper, PadControl.RightBumper, PadControl.DPadUp, PadControl.DPadDown, PadControl.DPadLeft,
        PadControl.DPadRight,
    ];

    public readonly RandomStream dice = new(seed);

    private readonly List<ScreenSample> samples = ScreenSample.All();
    private float usualFrame = TestGame.Frame;

    /// <summary>Game time that has passed under random input. Pauses, loading and <see cref="RegainControl"/> don't count.</summary>
    public double Seconds { get; private set; }

    /// <summary>What he has met, such as "zone BaldHill" or "window Shop".</summary>
    public HashSet<string> Met { get; } = [];

    private static bool IsClear => UIFade.Instance.fadeView.color.A == 0 && !LoadingScreen.IsShown && !Talvex.isOpen;

    private static bool IsInMenu => IsClear && World.Find<UIMainMenuScreen>()?.Get<UISelectionInputGroup>() is { isListening: true };

    private bool IsInPlay => game.IsPlayable && IsClear && World.Find<UIBattleScreen>() is { isShow: true } && !game.Hero.isDead && Clock.scale > 0;

    /// <summary>One input and a few frames.</summary>
    /// <param name="fumbles">The share of the turns in play in which he presses what may open a window.</param>
    public void Turn(float fumbles = .02f)
    {
        if (dice.Int(0, 100) == 0) usualFrame = dice.Float(QuickestFrame, SlowestFrame);
        if (IsInPlay && dice.Float() >= fumbles) Romp();
        else Fumble();
        if (dice.Int(0, 100) == 0) LookAway();
        Pass(dice.Int(1, 2 * FramesInATurn));
        if (GamePlayStateManager.Inst is not { isInitialize: true }) return;
        Met.UnionWith([$"hero {game.Hero.heroType}", $"zone {game.Zone.ZoneConfig!.name}", $"window {game.Screens.currentActiveelement}"]);
        Met.Add(NameOf(game.Room));
    }

    public T OneOf<T>(IReadOnlyList<T> all) => all[dice.Int(0, all.Count)];

    private static string NameOf(Room room) => $"room {room.config.roomName.Split(' ')[0]}";

    private void Pass(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            if (guidedFrames-- > 0) visitor.Act();
            World.Step(dice.Int(0, 300) == 0 ? dice.Float(SlowestFrame, LongestHitch) : usualFrame * dice.Float(.5f, 1.5f));
            Seconds += Clock.delta;
            StayOn();
        }
    }

    /// <summary>Another window has the focus for a while.</summary>
    private void LookAway()
    {
        Hands.Focus(false);
        Pass(1);
        float now = Clock.now;
        Pass(dice.Int(1, LongestAbsence));
        Assert.That(Clock.now, Is.EqualTo(now));
        Hands.Focus(true);
    }

    /// <summary>A wish to quit leads to the main menu, because a new start would hide what piles up in memory.</summary>
    private static void StayOn()
    {
        if (!App.isQuitAsked) return;
        typeof(App).GetProperty(nameof(App.isQuitAsked))!.SetValue(null, false);
        SceneLoader.LoadMainMenu();
        UIFade.Back();
    }

    /// <summary>What a hero can do in a room.</summary>
    private void Romp()
    {
        switch (dice.Int(0, 100))
        {
            case < 15: Hands.Hold(OneOf(HeldKeys)); break;
            case < 35: Hands.Release(OneOf(HeldKeys)); break;
            case < 42: Hands.MoveTo(AnyPlace()); break;
            case < 48: Hands.Hold(PointerButton.Left); break;
            case < 52: Hands.Release(PointerButton.Left); break;
            case < 54: Hands.LeftStick(dice.Float(-1, 1), dice.Float(-1, 1)); break;
            case < 56: Hands.RightStick(dice.Float(-1, 1), dice.Float(-1, 1)); break;
            case < 60: Hands.Pull(); break;
            case < 75: Hands.Press(OneOf(Deeds)); break;
            default: GetAbout(); break;
        }
    }

    private void Fumble()
    {
        switch (dice.Int(0, 200))
        {
            case 0 when IsInPlay: game.Hero.HardDie(); break;
            case < 8 when IsInPlay || IsInMenu: OpenAnyScreen(); break;
            case < 20: Click(AnyPlace()); break;
            case < 50 when new SeenInterface().Controls is { Count: > 0 } controls: Click(SeenInterface.PlaceOf(OneOf(controls).rect)); break;
            case < 90: Hands.Press(OneOf(Buttons)); break;
            case < 93: Hands.Wheel(dice.Int(-2, 3)); break;
            case < 96: Hands.Hold(PointerButton.Left); break;       // the next click makes a drag of it
            case < 105: LetGo(); break;
            case < 120:                                             // two keys in one frame
                Hands.Press(OneOf(Keys));
                Hands.Press(OneOf(Keys));
                break;
            default: Hands.Press(OneOf(Keys)); break;
        }
    }

    private Vector2 AnyPlace() => new(dice.Int(0, Ui.window.X), dice.Int(0, Ui.window.Y));

    private static void Click(Vector2 place)
    {
        Hands.MoveTo(place);
        Hands.Press(PointerButton.Left);
    }

    private void LetGo()
    {
        guidedFrames = 0;
        Devices.isTouch = false;                                    // a sample screen switches it on
        Array.ForEach(HeldKeys, Hands.Release);
        Hands.Release(PointerButton.Left);
        Hands.Pull();
    }

    /// <summary>A sample sets its screen up undisturbed, as the play that leads to it would.</summary>
    private void OpenAnyScreen()
    {
        LetGo();
        var screens = World.Find<ScreenSwitcher>()!;
        var opening = screens.StartRoutine(OneOf(samples.FindAll(sample => sample.scene == Scenes.Current)).Open(screens));
        for (int i = 0; i < LongestOpening && !opening.isDone; i++) Pass(1);
    }
}
