/// <summary>Whatever happens at the same time, the player ends in a HUD or a window that answers him.</summary>
public sealed class NoDeadEndTests : StageWorld
{
    private static readonly Key[] Keys = [Key.Escape, Key.Tab, Key.I, Key.E, Key.F1, Key.Return, Key.Space, Key.D, Key.W, Key.Digit1];

    [Test]
    public void AnyMixOfKeysHarmAndWindowsLeavesTheGamePlayable([Range(1, 12)] int seed)
    {
        var dice = new RandomStream(seed);
        for (int turn = 0; turn < 150; turn++)
        {
            Happen(dice);
            for (int frames = dice.Int(0, 12); frames > 0; frames--) World.Step(Frame);
            if (dice.Int(0, 15) == 0) Play(2);
        }
        AssertAnswers();
        Assert.That(Faults, Is.Empty);
    }

    /// <summary>A fade may begin in any frame of a death, a return to life or a change of rooms.</summary>
    [TestCase("death")]
    [TestCase("resurrection")]
    [TestCase("room")]
    [TestCase("nothing")]
    public void AFadeInAnyFrameOfAnotherStopsNothing(string what)
    {
        for (int frame = 0; frame < 150; frame += frame < 40 ? 1 : 10)
        {
            Begin(what);
            for (int i = 0; i < frame; i++) World.Step(Frame);
            if (frame % 2 == 0) UIFade.SimpleFadeInOut(null);
            else UIFade.Instance.FadeOut(null);
            Play(3);
            AssertAnswers();
        }
        Assert.That(Faults, Is.Empty);
    }

    private static void Happen(RandomStream dice)
    {
        switch (dice.Int(0, 22))
        {
            case 0: Begin("death"); break;
            case 1: Begin("resurrection"); break;
            case 2: Begin("room"); break;
            case 3: Screens.ShowUIElement("Dialog"); break;
            case 4: UIFade.SimpleFadeInOut(() => Screens.ShowUIElement("Help")); break;
            case 5: Hands.MoveTo(new(dice.Int(0, 1920), dice.Int(0, 1080))); break;
            case 6: Hands.Press(PointerButton.Left); break;
            case 7: Hands.Press(dice.Int(0, 2) == 0 ? PadControl.Action2 : PadControl.Start); break;
            case 8: Player.SetDamage(new() { value = 2 }, default); break;
            default: Hands.Press(Keys[dice.Int(0, Keys.Length)]); break;
        }
    }

    private static void Begin(string what)
    {
        switch (what)
        {
            case "death":
                State.PlayerDie();
                break;
            case "resurrection":
                State.PlayerDie();
                State.PlayerResurrect(() => UIFade.AfterBlack(() =>
                {
                    UIFade.Instance.FadeOut(null);
                    Screens.ShowUIElement(GameplayUIManager.Battle);
                }));
                break;
            case "room":
                Player.StartRoutine(ChangeRoom());
                break;
        }
    }

    private static System.Collections.IEnumerator ChangeRoom()
    {
        using var hold = State.inputOff.Hold(new object());
        yield return UIFade.ToBlack();
        yield return UIFade.Back();
    }

    private static void AssertAnswers()
    {
        Play(4);
        if (World.FindAll<Window>().Find(w => w.isOpen) is { } window)
        {
            Assert.That(window.Get<Canvas>()!.enabled, Is.True);
            Press(Key.Escape);
            Play(.2f);
        }
        Assert.That((World.Find<UIBattleScreen>()!.isShow, State.getInputState, Clock.Scale), Is.EqualTo((true, InputCharacterState.Enable, 1f)), Screens.currentActiveelement);
        Assert.That(UIFade.Instance.fadeView.color.A, Is.LessThan(100), "the picture is seen");
        Assert.That((Menu.ListenerCount, EventSystemSelectController.ListenerCount), Is.EqualTo((0, 0)), "no window listens any more");
        Hands.Hold(Key.D);
        Play(.1f);
        Hands.Release(Key.D);
        Assert.That(Told, Is.EqualTo(Direction4.Right), "the hero is the player's");
        Press(Key.Escape);
        Assert.That(Screens.currentActiveelement, Is.EqualTo("Pause"));
        Press(Key.Escape);
        Play(.2f);
        Assert.That(Screens.currentActiveelement, Is.EqualTo(GameplayUIManager.Battle));
    }
}
