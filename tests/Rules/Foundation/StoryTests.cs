/// <summary>The record of a story: how it begins, moves on from zone to zone, and is replaced when it leads nowhere.</summary>
public sealed class StoryTests : FreshStart
{
    private const string Prologue = "Mansion_Detective_prolog", First = "Quay_Detective_1", Second = "Marsh_Detective_2", Hub = "SaveRoom", God = "God_Dagon";

    private static HeroProgress Detective => Progress.heroesProgress[0];

    private static ZonesList Chapters => StoryController.currentStory!.caseData.zoneList;

    private int Failures => Logged.Count(l => l.StartsWith("ERROR : fail load zone", StringComparison.Ordinal));

    private sealed class Zone(string zone) : INamedAsset
    {
        public string name { get; set; } = zone;
    }

    [SetUp]
    public void Start() => GameInitializer.InitGame();

    [Test]
    public void A_new_story_is_saved_and_can_be_continued_after_a_restart()
    {
        Assert.That(StoryController.isCanContinue, Is.False);
        StoryController.CreateAndStartNewStory(Detective, GameDifficultyType.Hard);
        Assert.That(StoryController.currentStory, Is.SameAs(UserProfileController.profile!.story));
        WaitForScene(SceneLoader.GamePlay);
        Restart();
        GameInitializer.InitGame();
        Assert.That(StoryController.isCanContinue, Is.True);
        StoryController.ContinueStory();
        Assert.That((StoryController.currentStory!.gameDifficultyType, Chapters.currentZone!.name), Is.EqualTo((GameDifficultyType.Hard, Prologue)));
    }

    // Exits: S to the hub, R to the next chapter, D dies and goes back to the hub, G through a god's portal, H over the hill
    [TestCase(-1, "", Prologue, -1)]
    [TestCase(-1, "S", Hub, -1)]
    [TestCase(-1, "SR", First, 0)]
    [TestCase(-1, "SRSR", Second, 1)]
    [TestCase(-1, "SRSRD", Hub, 0)]
    [TestCase(-1, "SRSRDR", Second, 1)]
    [TestCase(-1, "DR", Prologue, -1)]
    [TestCase(-1, "SRSG", God, 0)]
    [TestCase(-1, "SRSGDR", Second, 1)]
    [TestCase(-1, "SG", God, -1)]
    [TestCase(-1, "SGSR", First, 0)]
    [TestCase(-1, "SGDR", First, 0)]
    [TestCase(-1, "SRSRSRSRSRHD", Hub, 4)]
    [TestCase(-1, "SRSRSRSRSR", "Deep_Detective_5", 4)]
    [TestCase(-1, "SRSRSRSRSRS", Hub, 4)]
    [TestCase(-1, "SRSRSRSRSRSR", Hub, 5)]
    [TestCase(0, "", Hub, -1)]
    [TestCase(2, "", Hub, 1)]
    [TestCase(2, "R", "Ward_Detective_3", 2)]
    public void Each_exit_leads_to_its_zone(int firstChapter, string exits, string zone, int chapter)
    {
        Detective.firstChapterZone = firstChapter;
        StoryController.CreateAndStartNewStory(Detective, GameDifficultyType.Normal);
        foreach (char exit in exits)
            switch (exit)
            {
                case 'S': Chapters.HandleNextZone(NextZoneType.Save, ""); break;
                case 'R': Chapters.HandleNextZone(NextZoneType.Random, ""); break;
                case 'G': Chapters.HandleNextZone(NextZoneType.Concrete, God); break;
                case 'H': Chapters.HandleNextZone(NextZoneType.Concrete, "BaldHill"); break;
                case 'D': Chapters.ResetProgressToLastSaveZone(); break;
            }
        Assert.That((Chapters.currentZone!.name, Chapters.currentChapter), Is.EqualTo((zone, chapter)));
    }

    [Test]
    public void Zones_are_unlocked_as_the_story_comes_to_them()
    {
        StoryController.CreateAndStartNewStory(Detective, GameDifficultyType.Normal);
        Chapters.HandleNextZone(NextZoneType.Save, "");
        string[] zones = [Prologue, First, Second];
        Assert.That(zones.Select(GameAchievemntsController.data.GetIntValue), Is.EqualTo(new[] { 1, 1, 0 }));
    }

    [Test]
    public void The_snapshot_counts_in_its_own_zone_only()
    {
        StoryController.CreateAndStartNewStory(Detective, GameDifficultyType.Normal);
        Assert.That(StoryController.GetZoneSaveData(new Zone("")), Is.Null);
        StoryController.currentStory!.caseData.zoneSaveData = new() { zoneName = First };
        Assert.That(StoryController.GetZoneSaveData(new Zone(First)), Is.Not.Null);
        Assert.That(StoryController.GetZoneSaveData(new Zone(Second)), Is.Null);
    }

    [Test]
    public void A_story_that_leads_nowhere_is_replaced_once()
    {
        Detective.firstChapterZone = 3;
        StoryController.CreateAndStartNewStory(Detective, GameDifficultyType.Hard);
        Chapters.isSaveZone = false;
        Chapters.cacheCurrentZone = "../../etc";
        StoryController.ContinueStory();
        Assert.That((Chapters.currentZone!.name, StoryController.currentStory!.gameDifficultyType, Detective.firstChapterZone),
            Is.EqualTo((Prologue, GameDifficultyType.Normal, -1)));
        Assert.That((ErrorShown, Failures), Is.EqualTo(("This place is no longer there.", 1)));
    }

    [Test]
    public void Without_any_zone_the_main_menu_is_the_end()
    {
        var content = Resources.contentFolder;
        try
        {
            Resources.contentFolder = Folder;
            Restart();
            GameInitializer.InitGame();
            StoryController.CreateAndStartNewStory(Detective, GameDifficultyType.Normal);
        }
        finally { Resources.contentFolder = content; }
        WaitForScene(SceneLoader.MainMenu);
        Assert.That(Failures, Is.EqualTo(2));
    }

    [Test]
    public void Errands_once_done_stay_done()
    {
        Detective.SaveMiniQuestData(First, true, false);
        Detective.SaveMiniQuestData(First, false, false);
        Detective.SaveMiniQuestData("Nowhere", true, true);
        Assert.That(Detective.miniQuestOfLevel!.Select(l => (l.nameLevel, l.is75Complete)).Take(2), Is.EqualTo(new[] { (First, true), (Second, false) }));
        Assert.That(Detective.isComplited75, Is.False);
        foreach (var level in Detective.miniQuestOfLevel!) Detective.SaveMiniQuestData(level.nameLevel, true, true);
        Assert.That((Detective.isComplited75, Detective.isComplited100, Progress.heroesProgress[1].isComplited100), Is.EqualTo((true, true, false)));
        Assert.That(Logged, Does.Contain("Not Find Level Nowhere"));
    }
}
