using StorePlatfroms;
using static StorePlatfroms.AchivementsId;

/// <summary>Flags, and the achievements that follow from them and from what the player does.</summary>
public sealed class AchievementTests : FreshStart
{
    private const string Portal = "legenderyPortalState";

    private sealed class Store : StorePlatform
    {
        public readonly List<string> Sent = [];
        public override StorePlatformType type => StorePlatformType.Editor;
        public override void Init() { }
        public override void UnlockAchievement(string achievementId) => Sent.Add(achievementId);
        public override void Dispose() => Sent.Add("over");
    }

    private sealed class Thing(string key) : INamedAsset
    {
        public string name { get; set; } = key;
    }

    private Store store = new();

    private static StoreAchivementResolver Resolver => StorePlatformManager.achievementResolver!;

    [SetUp]
    public void Start()
    {
        StorePlatformManager.Install(store = new());
        GameInitializer.InitGame();
    }

    private AchivementsId[] Taken()
    {
        AchivementsId[] taken = [.. store.Sent.Select(Enum.Parse<AchivementsId>)];
        store.Sent.Clear();
        return taken;
    }

    [TestCase(1, 3, "BOSS_DIE_Dagon", "Blessings of DagonItem")]
    [TestCase(2, 4, "BOSS_DIE_Cthulhu", "Revelations of CthulhuItem")]
    [TestCase(3, 3, "BOSS_DIE_Nyarlothotep", "Book of IodItem")]
    [TestCase(3, 2)]
    [TestCase(4, 3, "BOSS_DIE_Shubnigurat", "The Arcana of QuellbrandItem")]
    [TestCase(5, 3)]
    public void A_saved_win_over_a_god_brings_its_marks_back(int god, int state, params string[] marks)
    {
        Progress.gameAchievements = new() { items = [new() { Key = Portal + god, Value = state.ToString() }] };
        Game.SaveGame();
        Restart();
        GameInitializer.InitGame();
        Assert.That(Progress.gameAchievements!.items.Skip(1).Select(i => (i.Key, i.Value)), Is.EqualTo(marks.Select(m => (m, "1"))));
    }

    [Test]
    public void Flags_gained_after_the_last_checkpoint_are_lost_and_equal_keys_count_once()
    {
        var flags = GameAchievemntsController.data;
        flags.SetIntValue("a", 5);
        flags.SetIntValue("a", 7);
        flags.SetStringValue("word", "x");
        flags.items.Add(new() { Key = "a", Value = "9" });
        Assert.That((flags.GetIntValue("a"), flags.GetIntValue("word"), flags.GetIntValue("none"), flags.GetStringValue("none")), Is.EqualTo((7, 0, 0, "")));
        Assert.That(flags.items, Has.Count.EqualTo(3));
        GameAchievemntsController.SaveData();
        flags.SetIntValue("late", 1);
        GameAchievemntsController.LoadData();
        Assert.That((GameAchievemntsController.data.GetIntValue("a"), GameAchievemntsController.data.GetIntValue("late")), Is.EqualTo((7, 0)));
    }

    [Test]
    public void Start_up_reports_freed_heroes_and_beaten_gods()
    {
        Progress.Unlock(HeroType.Witch);
        Progress.gameAchievements = new();
        for (int god = 1; god <= 5; god++) Progress.gameAchievements.SetIntValue(Portal + god, 3);
        Game.SaveGame();
        Restart();
        StorePlatformManager.Install(store = new());
        GameInitializer.InitGame();
        GameInitializer.InitGame();
        Assert.That(Taken(), Is.EqualTo(new[]
        {
            UNLOCKED_WITCH, KILLING_DAGON, KILLING_CTHULHU, KILLING_NYARLOTHOTEP, KILLING_SHUB_NIGGURATH, KILLING_AZATHOTH, KILL_ALL_BOSSES,
        }));
        StorePlatformManager.QuitGame();
        StorePlatformManager.UnlockAchievement("late");
        Assert.That(store.Sent, Is.EqualTo(new[] { "over" }));
    }

    [Test]
    public void Madness_is_counted_once_for_each_hero_and_written_at_once()
    {
        foreach (var hero in Progress.heroesProgress) Resolver.PlayerDeadOfMind(hero.hero);
        Resolver.PlayerDeadOfMind(HeroType.Witch);
        Assert.That(Taken(), Is.EqualTo(new[] { MADNESS_DEAD, MADNESS_DEAD, MADNESS_DEAD, MADNESS_DEAD, MADNESS_DEAD, All_MADNESS_DEAD, All_MADNESS_DEAD }));
        Assert.That(Saved("UserProgress.qvr"), Does.Contain("\"isDeadOfMind\":true").And.Not.Contains("\"isDeadOfMind\":false"));
    }

    [Test]
    public void Sums_report_when_they_are_full_and_once_a_run()
    {
        Resolver.MoneySpent(100000, ShopCurrency.Money);
        Resolver.MoneySpent(99999, ShopCurrency.Investigate);
        Assert.That(Taken(), Is.Empty);
        Resolver.MoneySpent(1, ShopCurrency.Investigate);
        Resolver.MoneySpent(50, ShopCurrency.Money);
        Assert.That((Taken(), Progress.spentMoney), Is.EqualTo((new[] { GOLD_INFO_100K }, 100000)));

        Progress.chocolateEating = 98;
        Resolver.CheckUseItem(new Thing("Bone"));
        Resolver.CheckUseItem(new Thing("Chocolate"));
        Assert.That(Taken(), Is.Empty);
        for (int i = 0; i < 2; i++) Resolver.CheckUseItem(new Thing("Chocolate"));
        Assert.That((Taken(), Progress.chocolateEating), Is.EqualTo((new[] { CHOCOLATE_100 }, 101)));

        for (int i = 0; i < 5; i++) Resolver.PlayerKillingBosses(HeroType.Ghoul);
        Assert.That(Taken(), Is.EqualTo(new[] { FAVORITE }));
    }

    [Test]
    public void The_ash_clothes_count_only_together()
    {
        Resolver.CheckEquipItems([new Thing("Ash Pants"), null, new Thing("Ash Shirt")]);
        Assert.That(Taken(), Is.Empty);
        for (int i = 0; i < 2; i++) Resolver.CheckEquipItems([new Thing("Ash Pants"), new Thing("Ash Chainsaw"), new Thing("Ash Shirt")]);
        Assert.That(Taken(), Is.EqualTo(new[] { FIND_EASTER_EGGS }));
    }

    [TestCase(GameDifficultyType.Normal, false, false, THE_SAINT, NOT_PURCHASE)]
    [TestCase(GameDifficultyType.Normal, true, true)]
    [TestCase(GameDifficultyType.Hard, true, false, NOT_PURCHASE, COMPLETE_HARD_HERO_STORY)]
    public void The_end_of_a_story_reports_how_it_was_played(GameDifficultyType difficulty, bool isCursed, bool hasShopped, params AchivementsId[] expected)
    {
        UserProfileController.profile!.story = new() { achivementData = new() { isGetCurse = isCursed, isUseStore = hasShopped } };
        Resolver.StoryComplete(difficulty, HeroType.Thief);
        Assert.That(Taken(), Is.EqualTo(expected));
    }

    [Test]
    public void Errands_and_second_quests_report_when_every_hero_has_done_all()
    {
        Resolver.CheckCompleteSecondLevels();
        foreach (var id in "d1 d2 d3 p1 p2 p3 p4 t1 t2 t3 t4 w1 w2 w3 w4 g1 g2 g3 g4".Split(' ')) GameAchievemntsController.data.SetIntValue(id, 1);
        Resolver.CheckCompleteSecondLevels();
        foreach (var hero in Progress.heroesProgress)
        {
            Resolver.CheckComleteMiniQuest();
            hero.miniQuestOfLevel = [new() { is75Complete = true }];
        }
        Resolver.CheckComleteMiniQuest();
        Resolver.CheckComleteMiniQuest();
        Assert.That(Taken(), Is.EqualTo(new[] { COMPLETE_ALL_SECOND_QUEST, COMPLETE_75_MINIQUEST }));
    }
}
