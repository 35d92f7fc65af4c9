/// <summary>The console in the real game, used with keys as a developer uses it.</summary>
public sealed class ConsoleTests
{
    private static readonly string[] Deaths =
    [
        "p_die_poison", "p_die_mad", "p_die", "p_die_fire", "p_die_ice", "p_die_electro", "p_die_acid", "p_godmode", "p_normalMap",
    ];

    private TestGame game = null!;

    private static TalvexView View => World.Find<TalvexView>()!;
    private static string Output => View.consoleOutput.text;

    /// <summary>The tests bring commands of their own.</summary>
    [SetUp]
    public void Begin()
    {
        game = TestGame.InRoom();
        foreach (var command in Talvex.GetSuggestionItems("").Where(item => item.Raw != "help")) Talvex.instance!.RemoveCommand(command.Raw);
    }

    [TearDown]
    public void End() => game.Dispose();

    [TestCase(false, true)]
    [TestCase(true, false)]
    public void Three_held_keys_add_up_to_debug_mode_while_the_pause_stays(bool isLeftBetween, bool opens)
    {
        HoldCheatKeys(6);
        game.Press(Key.Escape);
        HoldCheatKeys(3);
        game.Press(Key.Backquote);
        Assert.That(Talvex.isOpen, Is.False, "in play these keys may be those that walk and shoot");
        if (isLeftBetween)
        {
            game.Press(Key.Escape);
            game.Run(1);
            game.Press(Key.Escape);
        }
        HoldCheatKeys(2.1f);
        game.Press(Key.Backquote);
        Assert.That(Talvex.isOpen, Is.EqualTo(opens));
    }

    [Test]
    public void Typing_moves_nobody_and_the_opening_key_is_no_letter()
    {
        Config.debug.debug = true;
        Hands.Hold(Key.D);
        game.Run(.2f);
        Hands.Type("`");
        game.Press(Key.Backquote);
        game.Run(.5f);
        var place = game.Hero.Object.position;
        Hands.Press(Key.E);
        Type("help list\r");
        game.Run(.5f);
        Assert.That(Output, Does.EndWith("> <color=#AADDFF>help list</color>\nhelp"));
        Assert.That(game.Hero.Object.position, Is.EqualTo(place));
    }

    [TestCase(Key.Escape)]
    [TestCase(Key.Backquote)]
    public void It_closes_without_debug_mode_and_nobody_else_sees_the_key(Key key)
    {
        bool isSeen = false;
        GlobalTime.onUpdate += () => isSeen |= Devices.isAnythingPressed;
        GamePlayInputHandler.Inst!.OnEscape += () => isSeen = true;
        Open();
        game.Press(key);
        Assert.That((Talvex.isOpen, isSeen), Is.EqualTo((false, false)));
    }

    [TestCase("", "<color=#FF0000>Invalid Command!</color>")]
    [TestCase(" help", "<color=#FF0000>Unrecognized command: </color>")]
    [TestCase("Help me", "<color=#FF0000>Unrecognized command: </color>Help")]
    [TestCase("echo   a  b ", "a  b")]
    [TestCase("help  list", "Zed\necho\nhelp")]
    [TestCase("help echo", "<color=#33EE33>echo</color> Repeats\n<color=#DDDDDD>echo TEXT</color>")]
    [TestCase("help Zed", "<color=#33EE33>Zed</color> Last\n")]
    [TestCase("help me", "Help not found for <color=#33EE33>me</color>")]
    [TestCase("help list description",
        "Zed \t<color=#AAAAAA>Last</color>\necho \t<color=#AAAAAA>Repeats</color>\nhelp \t<color=#AAAAAA>Show help on how to use the console</color>\n")]
    public void A_line_is_answered(string line, string answer)
    {
        Talvex.AddCommand("echo", "Repeats", text => text, "echo TEXT");
        Talvex.AddCommand("Zed", "Last", _ => "");
        Assert.That(Talvex.Eval(line), Is.EqualTo(answer));
    }

    [TestCase("help", "Could not add ConsoleCommand \"help\" because it already exists.")]
    [TestCase("", "Could not add ConsoleCommand \"\" because it is empty!")]
    public void A_name_must_be_new(string name, string error)
    {
        Assert.That(Talvex.AddCommand(name, "Another", _ => "wrong"), Is.False);
        Assert.That(Talvex.Eval("help list"), Is.EqualTo("help"));
        Assert.That(game.Faults.Single(), Does.StartWith(error));
        game.Faults.Clear();
    }

    [Test]
    public void A_second_console_removes_itself()
    {
        var first = Talvex.instance;
        var second = SceneObject.Make("Second").Add<Talvex>();
        game.Step();
        Assert.That((Talvex.instance, second.exists), Is.EqualTo((first, false)));
    }

    [TestCase("p_die_ice ", Key.DownArrow, Key.DownArrow)]
    [TestCase("p_die ", Key.UpArrow)]
    [TestCase("p_die_poison ", Key.UpArrow, Key.UpArrow)]           // the last that is shown, of nine
    [TestCase("p_die ", Key.UpArrow, Key.UpArrow, Key.DownArrow)]
    public void Arrows_choose_a_suggestion_and_only_the_second_return_runs_it(string line, params Key[] arrows)
    {
        string? ran = null;
        foreach (string name in Deaths) Talvex.AddCommand(name, "Ends him", _ => ran = name);
        Open();
        Type("p");
        foreach (var arrow in arrows) game.Press(arrow);
        Type("\r");
        Assert.That((View.input.text, ran), Is.EqualTo((line, (string?)null)));
        Type("\r");
        Assert.That(ran, Is.EqualTo(line.Trim()));
    }

    [Test]
    public void Typing_goes_on_after_an_empty_line_a_hidden_suggestion_and_a_failure()
    {
        Talvex.AddCommand("fail", "Fails", _ => throw new InvalidOperationException("no zone"));
        Open();
        Type("\r");
        game.Press(Key.DownArrow);
        Type("\r");
        Type("fail\r");
        Assert.That(Output, Does.EndWith("<color=#FF0000>Exception: </color>InvalidOperationException: no zone"));
        game.Faults.Clear();
        Type("ed");
        Assert.That(View.input.text, Is.EqualTo("failed"));
    }

    [Test]
    public void Foreign_text_colours_nothing_and_an_open_colour_ends_with_its_entry()
    {
        View.consoleOutput.text = "";
        Log.Warning("unheard");
        Log.Info("<color=#123456>log");
        Talvex.Eval("<color=#123456>");
        Talvex.Print("<color=#00FF00>open");
        Assert.That(Output, Does.Not.Contain("unheard").And.EndWith("open</color>"));
        Assert.That(Output.Contains("<color=#123456>", StringComparison.Ordinal), Is.False);
    }

    [Test]
    public void Old_output_is_cut_behind_a_whole_tag()
    {
        View.max_OutputLength = 25;
        View.consoleOutput.text = "<color=#AAAAAA>old</color>kept";
        Talvex.Print("new");
        Assert.That(Output, Is.EqualTo("kept\nnew"));
    }

    [Test]
    public void Long_output_shows_its_end_and_can_be_read_back_to_its_first_line()
    {
        var area = View.outputArea;
        Talvex.AddCommand("count", "Counts", _ => string.Join('\n', Enumerable.Range(1, 60)));
        Open();
        Type("count\r");
        game.Run(.1f);
        Assert.That((area.positionY, area.hidden.Y > area.view.height), Is.EqualTo((0f, true)));
        foreach (var (way, back) in new (Action Way, Action Back)[]
        {
            (() => game.Press(Key.PageUp), () => game.Press(Key.PageDown)),
            (() => Turn(3), () => Turn(-3)),
            (() => area.barY!.value = 1, () => area.barY!.value = 0),
        })
        {
            for (int i = 0; i < 30; i++) way();
            Assert.That(area.positionY, Is.EqualTo(1).Within(.001f));
            for (int i = 0; i < 30; i++) back();
            Assert.That(area.positionY, Is.EqualTo(0).Within(.001f));
        }
        Hands.MoveTo(SeenInterface.PlaceOf(area.barY!.rect));
        Hands.Hold(PointerButton.Left);
        game.Step();
        Hands.Release(PointerButton.Left);
        game.Step();
        Assert.That(area.positionY, Is.EqualTo(.5f).Within(.1f));
        Type("count\r");
        Assert.That((area.positionY, View.input.isTyping), Is.EqualTo((0f, true)));

        void Turn(float notches)
        {
            Hands.MoveTo(new(Ui.window.X / 2, Ui.window.Y / 8));
            Hands.Wheel(notches);
            game.Step();
        }
    }

    [TestCase(100000)]
    [TestCase(1500)]
    public void The_log_leaves_the_lines_that_are_read_back_in_their_place(int kept)
    {
        var area = View.outputArea;
        Open();
        for (int i = 100; i < 200; i++) Log.Info($"line {i}");
        game.Step();
        View.max_OutputLength = kept;
        Log.Info("line 200");
        game.Press(Key.PageUp);
        string read = FirstSeen();
        for (int i = 0; i < 5; i++)
        {
            Log.Info("heard");
            game.Step();
            Assert.That(FirstSeen(), Is.EqualTo(read));
        }
        for (int i = 0; i < 30; i++) game.Press(Key.PageDown);
        Log.Info("heard");
        game.Step();
        Assert.That(area.positionY, Is.EqualTo(0).Within(.001f));

        string FirstSeen()
        {
            float above = area.hidden.Y * (1 - area.positionY);
            return Output.Split('\n')[(int)MathF.Round(above / (View.consoleOutput.neededHeight / View.consoleOutput.lineCount))];
        }
    }

    [Test]
    public void It_lives_on_in_the_menu_where_its_keys_start_no_game()
    {
        var console = Talvex.instance;
        Talvex.Print("remember me");
        SceneLoader.LoadMainMenu();
        game.Run(1);
        Open();
        game.Press(Key.H);
        game.Press(Key.Escape);
        game.Run(1);
        Assert.That(World.FindAll<Talvex>(), Is.EqualTo(new[] { console }));
        Assert.That(Output, Does.Contain("remember me"));
        Assert.That(Scenes.Current, Is.EqualTo(SceneLoader.MainMenu));
    }

    [TestCase(false, 0)]
    [TestCase(true, 3)]
    public void Debug_options_count_only_with_their_override(bool isForced, int kits)
    {
        int before = Kits();
        Config.debug = new()
        {
            debug = true,
            AddItems = ["NoSuchThing", "AidKit_Small"],
            numItemsToAdd = 3,
            DebugInvulnerability = true,
            _addItems = isForced,
            _specialInvulnerability = isForced,
        };
        SceneLoader.LoadGamePlay();
        game.Step();
        game.AwaitPlay();
        Assert.That((Kits() - before, UnitPlayer.debugInvulnerability), Is.EqualTo((kits, isForced)));
        Assert.That(game.Faults.RemoveAll(fault => fault.StartsWith("Debug: item NoSuchThing is not found in database", StringComparison.Ordinal)),
            Is.EqualTo(isForced ? 1 : 0));

        int Kits() => game.Hero.inventory!.allItems.Sum(slot => slot.item is { } item && item.data == DataBaseManager.GetItem("AidKit_Small") ? item.count : 0);
    }

    private void HoldCheatKeys(float seconds)
    {
        Key[] keys = [Key.K, Key.J, Key.W];
        Array.ForEach(keys, Hands.Hold);
        game.Run(seconds);
        Array.ForEach(keys, Hands.Release);
    }

    private void Open()
    {
        Talvex.instance!.SetActiveViewConsole(true);
        game.Run(.1f);
    }

    private void Type(string text)
    {
        Hands.Type(text);
        game.Step();
    }
}
