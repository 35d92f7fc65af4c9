/// <summary>
/// An hour of random keys, buttons and clicks, from the main menu on. Now and then any announced screen is opened or the hero dies.
/// After each minute the player must find his way to the main menu or into play, and there the game must answer.
/// </summary>
public sealed class RandomInputTests
{
    private const int Seeds = 6, Minutes = 10, TurnsInAMinute = 300, FramesInATurn = 4, MostTries = 120;
    private const float LongFrame = 60f / TurnsInAMinute / FramesInATurn;

    private static readonly Key[] Keys =
    [
        Key.Escape, Key.E, Key.E, Key.Return, Key.Space, Key.Tab, Key.I, Key.F1, Key.W, Key.A, Key.S, Key.D, Key.UpArrow, Key.DownArrow, Key.Digit1, Key.Digit2,
    ];

    private static readonly PadControl[] Buttons =
    [
        PadControl.Action1, PadControl.Action2, PadControl.Action3, PadControl.Action4, PadControl.Start, PadControl.Back, PadControl.RightTrigger,
        PadControl.DPadUp, PadControl.DPadDown, PadControl.DPadLeft, PadControl.DPadRight,
    ];

    private static readonly Key[] WaysOut = [Key.Escape, Key.Escape, Key.Escape, Key.E, Key.Return, Key.Space, Key.DownArrow];

    private TestGame game = null!;
    private RandomStream dice = null!;
    private List<ScreenSample> samples = [];

    private static bool IsClear => UIFade.Instance.fadeView.color.A == 0 && !LoadingScreen.IsShown && !Talvex.isOpen;

    private static bool IsInMenu => IsClear && World.Find<UIMainMenuScreen>()?.Get<UISelectionInputGroup>() is { isListening: true };

    private bool IsInPlay => IsClear && World.Find<UIBattleScreen>() is { isShow: true } && game.IsPlayable && !game.Hero.isDead && Clock.scale > 0;

    [TearDown]
    public void EndPlay() => game.Dispose();

    [Test]
    public void Random_input_always_ends_in_a_screen_that_reacts([Range(1, Seeds)] int seed)
    {
        game = new(new(), seed);
        dice = new(seed);
        samples = ScreenSample.All();
        for (int minute = 1; minute <= Minutes; minute++)
        {
            for (int turn = 0; turn < TurnsInAMinute; turn++)
            {
                Happen();
                Pass(dice.Int(1, 2 * FramesInATurn));
            }
            FindTheWayOut($"minute {minute}");
            if (minute % 3 == 0) game.Restart(seed);
        }
    }

    private void Pass(int frames)
    {
        for (int i = 0; i < frames; i++) World.Step(LongFrame);
        if (App.isQuitAsked) game.Restart();
    }

    private T OneOf<T>(IReadOnlyList<T> all) => all[dice.Int(0, all.Count)];

    private void Happen()
    {
        switch (dice.Int(0, 200))
        {
            case 0 when IsInPlay: game.Hero.HardDie(); break;
            case < 8 when IsInPlay || IsInMenu: OpenAnyScreen(); break;
            case < 20: Click(new(dice.Int(0, Ui.window.X), dice.Int(0, Ui.window.Y))); break;
            case < 50 when new SeenInterface().Controls is { Count: > 0 } controls: Click(SeenInterface.PlaceOf(OneOf(controls).rect)); break;
            case < 100: Hands.Press(OneOf(Buttons)); break;
            case < 115:                                             // two keys in one frame
                Hands.Press(OneOf(Keys));
                Hands.Press(OneOf(Keys));
                break;
            default: Hands.Press(OneOf(Keys)); break;
        }
    }

    private static void Click(Vector2 place)
    {
        Hands.MoveTo(place);
        Hands.Press(PointerButton.Left);
    }

    /// <summary>A sample sets its screen up undisturbed, as the play that leads to it would.</summary>
    private void OpenAnyScreen()
    {
        var screens = World.Find<ScreenSwitcher>()!;
        var opening = screens.StartRoutine(OneOf(samples.FindAll(sample => sample.scene == Scenes.Current)).Open(screens));
        for (int i = 0; i < MostTries && !opening.isDone; i++) Pass(1);
    }

    private void FindTheWayOut(string when)
    {
        for (int tries = 0; !Reacts(); tries++)
        {
            if (tries == MostTries) Assert.Fail($"{when}: stuck in {Scenes.Current}, before {string.Join(" | ", new SeenInterface().Texts)}");
            Hands.Press(OneOf(WaysOut));
            Pass(FramesInATurn);
        }
    }

    /// <summary>In the menu a key moves the selection; in play no closed window listens any more.</summary>
    private bool Reacts()
    {
        Pass(5 * FramesInATurn);
        if (IsInPlay) return GlobalInputManager.getInterfaceActions!.ListenerCount == 0;
        if (!IsInMenu) return false;
        var before = Selection.Current;
        Hands.Press(OneOf([Key.UpArrow, Key.DownArrow]));
        Pass(2);
        return Selection.Current != before;
    }
}
