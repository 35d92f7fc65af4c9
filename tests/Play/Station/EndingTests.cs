/// <summary>The outro after the last god, and Platform Six behind the bell.</summary>
public sealed class EndingTests : StationTest
{
    [Test]
    public void The_last_god_leads_to_the_outro_whose_button_waits_for_the_greeting([Values(Key.E, Key.Escape, Key.Space)] Key held)
    {
        Hands.Hold(held);
        BeatGods(4);
        Assert.That(Shown, Is.EqualTo(["There is one voice less in the song tonight."]));
        game.Run(11);
        game.Press(Key.Return);
        Part<OutroController>().LoadMainMenu();
        game.Run(3);
        Assert.That((Scenes.Current, Part<OutroController>().cthulhu.isOver, Part<OutroController>().cam.isOver), Is.EqualTo((SceneLoader.Outro, true, true)));
        Assert.That(Shown, Does.Contain("Good morning."));
        game.Press(Key.Return);
        game.Run(1);
        Hands.Release(held);
        OpeningTests.AssertMenuReacts(game);
    }

    [Test]
    public void The_outro_after_the_fifth_god_speaks_of_no_other_voices()
    {
        BeatGods(5);
        Assert.That(Shown, Is.EqualTo(["There is no song tonight. Only a bell, on platform six."]));
    }

    [Test]
    public void Platform_six_is_announced_as_closed_once_a_story_when_all_gods_are_beaten([Values(2, 3)] int lastGod, [Values(0, LastChapter)] int afterChapter)
    {
        string[] flags = [Station.LitKey, .. Enumerable.Range(1, 5).Select(arch => $"legenderyPortalState{arch}={(arch == 5 ? lastGod : 3)}")];
        List<string> said = [];
        Listen();
        Enter(afterChapter, flags);
        HearWhatIsSaid(timesInAll: lastGod - 2);
        game.Restart();
        Listen();
        GameInitializer.InitGame();
        StoryController.ContinueStory();
        game.AwaitZone();
        HearWhatIsSaid(timesInAll: lastGod - 2);
        game.Restart();
        Listen();
        TestGame.BeginStory();
        Enter(afterChapter, flags);
        HearWhatIsSaid(timesInAll: 2 * (lastGod - 2));

        void Listen() => GameUIMessages.OnDisplayUnitText += (text, _, _) => said.Add(text);

        void HearWhatIsSaid(int timesInAll)
        {
            if (Station.IsLastTrainIn) Answer(0);
            game.AwaitPlay().Run(1);
            Assert.That(said.Count(text => text == "Platform six is closed. Please do not ring."), Is.EqualTo(timesInAll));
        }
    }

    [TestCase(HeroType.Detective, "Sit down.")]
    [TestCase(HeroType.Professor, "Begin.")]
    [TestCase(HeroType.Thief, "Sign it.")]
    [TestCase(HeroType.Witch, "Make room on the bench.")]
    [TestCase(HeroType.Ghoul, "Ask for a second helping.")]
    public void The_last_train_takes_each_hero_to_what_he_wished_for(HeroType hero, string lastAnswer)
    {
        TestGame.BeginStory(hero);
        Enter(StoryController.currentStory!.caseData.zoneList.chaptersAmount - 2, Station.LitKey);
        TakeLastTrain(lastAnswer);
        OpeningTests.AssertMenuReacts(game);
    }

    [Test]
    public void The_land_passes_the_window_of_the_last_train_while_the_game_waits_for_an_answer()
    {
        Enter(LastChapter, Station.LitKey);
        foreach (int answer in new[] { 1, 0, 0 }) Answer(answer);
        var layers = Part<PassingLand>().Object.GetAllBelow<UICloudController>().ToList();
        float[] before = [.. layers.Select(layer => layer.rcTransform.anchoredPosition.X)];
        game.Run(.5f);
        Assert.That(layers.Zip(before, (layer, at) => layer.rcTransform.anchoredPosition.X < at), Is.EqualTo([true, true]));
    }

    [Test]
    public void The_ledger_rolls_the_credits_and_holds_the_hero()
    {
        RingForPlatformSix();
        Accept("Ledger");
        Hands.Hold(Key.D);
        var place = game.Hero.Feet;
        game.Run(4);
        Assert.That(Shown, Does.Contain("Those responsible"));
        Assert.That(Vector2.Distance(place, game.Hero.Feet), Is.LessThan(.2f));
        Assert.That(game.Logged, Has.Some.Contains("FIND_MARROWICK_SECRET"));
        Hands.Release(Key.D);
        game.Press(Key.Escape);
        OpeningTests.AssertMenuReacts(game);
    }

    [Test]
    public void The_bed_leads_to_the_platform_again_and_the_portal_to_the_Station_in_the_same_chapter([Values(0, 4)] int afterChapter)
    {
        RingForPlatformSix(afterChapter);
        int chapter = StoryController.currentStory!.caseData.zoneList.currentChapter;
        Accept("Bed");
        AwaitNext("PlatformSix");
        game.RunUntil(() => Part<PortalExit>().isOpen, within: 5);
        StandAt(Part<PortalExit>().Object.position);
        AwaitNext("SaveRoom");
        Assert.That(StoryController.currentStory.caseData.zoneList.currentChapter, Is.EqualTo(chapter));
    }

    /// <summary>Plays to the first sentence of the outro.</summary>
    private void BeatGods(int count)
    {
        Arrive();
        var chapters = StoryController.currentStory!.caseData.zoneList;
        chapters.currentChapter = chapters.chaptersAmount;
        foreach (var god in GodFlags.Gods.Take(count)) GameAchievemntsController.data.SetIntValue(GodFlags.DeathOf(god), 1);
        game.State.FinishBossKill();
        game.Run(8.5f);
    }

    private void RingForPlatformSix(int afterChapter = 0)
    {
        Enter(afterChapter, [Station.LitKey, .. GodFlags.Gods.Select(god => $"{GodFlags.ArchOf(god)}=3")]);
        if (Station.IsLastTrainIn) Answer(0);                       // he still has business here
        game.AwaitPlay();
        Use("Props/Hall/Bell", from: new(0, .75f));
        AwaitNext("PlatformSix");
    }

    private void AwaitNext(string zone)
    {
        game.RunUntil(() => game.State.isLeaving, within: 8);
        game.AwaitZone();
        if (zone != "SaveRoom") game.AwaitPlay();
        Assert.That(game.Zone.ZoneConfig!.name, Is.EqualTo(zone));
    }

    /// <summary>Turns the pages and gives the second answer.</summary>
    private void Accept(string thing)
    {
        Use("Props/Six/" + thing, from: new(0, -.9f));
        game.Run(1);
        for (int i = 0; i < 6 && !Shown.Exists(text => text.Contains("Lie down") || text.Contains("last page")); i++)
        {
            game.Press(Key.E);
            game.Run(.5f);
        }
        game.Press(Key.DownArrow);
        game.Press(Key.E);
    }
}
