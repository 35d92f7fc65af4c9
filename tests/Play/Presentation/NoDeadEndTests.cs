/// <summary>Tests that no overlap of events in a zone leaves the player without a responsive HUD or window.</summary>
public sealed class NoDeadEndTests
{
    private static readonly Key[] Keys = [Key.Escape, Key.Tab, Key.I, Key.E, Key.F1, Key.Return, Key.Space, Key.D, Key.W, Key.R, Key.C, Key.Digit1];

    private TestGame game = null!;

    /// <summary>
    /// The order matters: Happen casts a throw of 0 to 3 to this type, so a new value needs a wider
    /// range there.
    /// </summary>
    public enum Upset { Death, Resurrection, Door, Jump }

    [TearDown]
    public void EndPlay() => game.Dispose();

    [Test]
    public void Any_mix_of_keys_harm_and_windows_leaves_the_game_playable([Range(1, 12)] int seed)
    {
        Begin(seed);
        // The seed feeds both the zone and the dice, so a failing mix can be played again.
        var dice = new RandomStream(seed);
        for (int turn = 0; turn < 150; turn++)
        {
            Happen(dice);
            // One turn in 15 waits two seconds, long enough for things to run their course. The
            // others wait 0 to 11 frames; at 0 the next event falls into the same frame.
            game.Run(dice.Int(0, 15) == 0 ? 2 : dice.Int(0, 12) * TestGame.Frame);
        }
        AssertAnswers();
    }

    [Test]
    public void A_fade_or_a_window_in_any_frame_of_an_upset_stops_nothing([Values(Upset.Death, Upset.Resurrection, Upset.Jump)] Upset upset,
        [Values] bool isWindow)
    {
        Begin(seed: 1);
        int frames = upset is Upset.Death or Upset.Resurrection ? 300 : 60;
        // Thirty moments for each upset: every 10th frame up to 290, or every 2nd up to 58. They
        // share one game, so AssertAnswers must bring it back to play before the next round.
        for (int frame = 0; frame < frames; frame += frames / 30)
        {
            Cause(upset);
            game.Run(frame * TestGame.Frame);
            if (isWindow) game.Press(Key.Escape);
            else UIFade.SimpleFadeInOut(null);
            AssertAnswers();
        }
    }

    private void Begin(int seed)
    {
        game = TestGame.InZone("Mansion_Detective_prolog", seed);
        static void AddWindows() => PlainWindow.Add("Pause", "Inventory", "MiniMap", "Help", "Dialog");
        AddWindows();
        GamePlayStateManager.OnGamePlayIsInitialize += AddWindows;  // a death loads the scene anew
    }

    private void Happen(RandomStream dice)
    {
        // False while a scene is loading. The guarded cases then fall through to default, so a key
        // is pressed instead and loading meets input as well.
        bool isPlaying = GamePlayStateManager.Inst is { isInitialize: true };
        switch (dice.Int(0, 40))
        {
            case < 4 and var upset when isPlaying: Cause((Upset)upset); break;
            case 4 or 5 when isPlaying: game.Screens.ShowUIElement("Dialog"); break;
            case 6 when isPlaying: UIFade.SimpleFadeInOut(() => game.Screens.ShowUIElement("Help")); break;
            case 7 or 8 when isPlaying: game.Hero.SetDamage(new() { value = 2 }, default); break;
            case 9 or 10: Hands.MoveTo(new(dice.Int(0, 1920), dice.Int(0, 1080))); break;
            case 11 or 12: Hands.Press(PointerButton.Left); break;
            case 13 or 14: Hands.Press(dice.Int(0, 2) == 0 ? PadControl.Action2 : PadControl.Start); break;
            default: Hands.Press(Keys[dice.Int(0, Keys.Length)]); break;
        }
    }

    private void Cause(Upset upset)
    {
        // A hero who is already dead can't be upset again; the turn passes without an event.
        if (game.Hero.isDead) return;
        switch (upset)
        {
            case Upset.Death: game.Hero.HardDie(); break;
            case Upset.Resurrection:
                // The Ankh has to be in the inventory before Die is called, as this is what sets
                // the case apart from Death.
                game.Hero.inventory!.TryAddItem(new(DataBaseManager.GetItem("Ankh")!));
                game.Hero.Die();
                break;
            case Upset.Door: game.Zone.OnRoomChangeStart(game.Room.doors.First(door => door.connectedDoor != null)); break;
            case Upset.Jump: game.Zone.JumpToRoom(game.Zone.roomCatalog[0]); break;
        }
    }

    /// <summary>Closes whatever is open, then asserts that keys move the hero, open a window and close it.</summary>
    private void AssertAnswers()
    {
        // Calm must last two checks in a row: a hero who is playable in one second and dead in the
        // next sets the count back to 0. After 20 seconds without that the game counts as stuck.
        for (int calm = 0, second = 0; calm < 2; second++)
        {
            Assert.That(second, Is.LessThan(20), $"stuck in {game.Screens.currentActiveelement}");
            // Keeps the hero from being killed during the check. It is held again in each round
            // because a death brings a new scene, and there may be no player while it loads.
            PlayerManager.instancePlayer?.invulnerability.Hold(this);
            // One Escape a second, so windows that lie on each other are closed in turn; the death
            // screen is left with E instead.
            if (World.FindAll<PlainWindow>().Exists(window => window.isOpen)) game.Press(Key.Escape);
            if (game.Screens.currentActiveelement == UIDieScreen.Element) game.Press(Key.E);
            game.Run(1);
            calm = game.IsPlayable && !game.Hero.isDead && UIFade.Instance.fadeView.color.A == 0 ? calm + 1 : 0;
        }
        Assert.That((World.Find<UIBattleScreen>()!.isShow, LoadingScreen.IsShown), Is.EqualTo((true, false)));
        // A window that was closed or destroyed without taking its listeners along would show here
        // as a count above 0.
        Assert.That((GlobalInputManager.getInterfaceActions!.ListenerCount, EventSystemSelectController.ListenerCount),
            Is.EqualTo((0, 0)), "no window listens any more");
        var camera = CameraView.main!;
        Assert.That(new Rectangle(0, 0, 1920, 1080).Contains(camera.ToScreen(game.Hero.Center)), "the hero is in the picture");
        Assert.That(camera.FrameOn(new(1920, 1080)).scale, Is.EqualTo(4), "no zoom is left");
        // One direction is enough, since a wall may block the others; the first that works ends
        // the search.
        Assert.That(Walks(Key.A) || Walks(Key.D) || Walks(Key.W) || Walks(Key.S), "the hero is the player's");
        game.Press(Key.Escape);
        Assert.That(game.Screens.currentActiveelement, Is.EqualTo("Pause"));
        game.Press(Key.Escape);
        game.RunUntil(() => game.IsPlayable, within: .1f);
    }

    private bool Walks(Key key)
    {
        Hands.Hold(key);
        // The state alone won't do, as velocity must show that the hero really gets on. ComesTo
        // returns false when the second is over, so the next direction can be tried.
        bool walks = game.ComesTo(() => game.Hero.currentState is MovePlayer && game.Hero.moveHandler.velocity > 0, within: 1);
        // Released whether the hero walked or not, so that no held key disturbs the next direction
        // or the Escape that follows.
        Hands.Release(key);
        return walks;
    }
}
