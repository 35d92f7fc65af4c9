using StorePlatfroms;

/// <summary>The whole game on one new profile, on Hard, with all errands. The program is started anew after each ending.</summary>
public sealed class WholeGameTests
{
    private const int Chance = 1;

    /// <summary>In an order in which they can be freed, each with the zones that follow his chapters.</summary>
    private static readonly (HeroType Hero, string[] Last)[] Stories =
    [
        (HeroType.Detective, ["BaldHill", "God_Dagon"]),
        (HeroType.Thief, ["God_Cthulhu"]),
        (HeroType.Professor, ["God_Nyarlothotep"]),
        (HeroType.Witch, ["God_Shubnigurat"]),
        (HeroType.Ghoul, ["God_Azatoth"]),
    ];

    [Test]
    public void Five_stories_lead_to_five_gods_and_three_endings()
    {
        using var game = new TestGame(new() { language = Localization.GameLanguage.English }, Chance, withIntro: true);
        TutorialController.enable = true;
        var play = new Playthrough(game);
        play.AwaitMenu();
        foreach (var (hero, last) in Stories)
        {
            play.BeginStory(hero, "Hard");
            play.PlayChapters();
            if (hero == HeroType.Thief)
            {
                play.TakeLastTrain();
                game.Restart();
                play.AwaitMenu();
                Assert.That(UserProfileController.profile!.globalHeroProgress.GetHeroesProgress(hero)!.isCompleteStoryHardMode);
                play.ContinueStory();
            }
            play.BeatGod();
            var zones = ZonesManager.database!;
            Assert.That(play.Zones, Is.EqualTo([zones.prologResources.name, .. zones.zonesResources.Select(chapter => chapter.name), .. last]));
            play.WatchOutro();
            game.Restart(Chance * 10 + (int)hero);
        }
        play.BeginStory(HeroType.Detective, "Normal", chapter: "Salt Quay");
        play.ReadLedger();
        Assert.That(game.Achievements.Distinct(), Is.EquivalentTo(Enum.GetValues<AchivementsId>().Except(AchievementWayTests.Proven)));
    }
}
