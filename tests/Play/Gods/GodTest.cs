using static LegenderyInfoItemDatabase;

/// <summary>A story that is led into a god's arena, where the <see cref="Visitor"/> plays. The hero loses no health.</summary>
public abstract class GodTest(BossesType god) : GameTest
{
    private const float LongestFight = 420;                         // seconds
    private const float DrainPause = 10;                            // seconds; with the god's own, whoever knows nothing goes mad within a minute

    protected readonly BossesType god = god;
    private protected Visitor visitor = null!;
    private UnitPlayer? armed;

    protected static GameAchievements.GameAchievementsData Flags => GameAchievemntsController.data;

    protected static GodFight Fight => World.Find<GodFight>()!;

    /// <summary>The win or lose screen, if one is shown.</summary>
    protected static VerdictScreen? Verdict => World.Find<VerdictScreen>();

    protected string Window => game.Screens.currentActiveelement;

    protected string PortalKey => GodFlags.ArchOf(god);

    protected string ZoneName => ZoneOf(god);

    private protected override TestGame StartGame()
    {
        visitor = new();
        return new(new() { language = Localization.GameLanguage.English });
    }

    /// <summary>Plays to the first frame in the arena, in the middle of a story.</summary>
    protected void Enter(HeroType hero = HeroType.Detective, bool knowsAll = false)
    {
        Enter(game, god, hero, finds: knowsAll ? 2 : 0);
        QuestBossMindResolver.Inst!.delayTime = DrainPause;
    }

    /// <param name="finds">How many things he knows that tell of this god. Each holds half of what there is to know, or a little more.</param>
    internal static void Enter(TestGame game, BossesType god, HeroType hero, int finds)
    {
        TestGame.BeginStory(hero);
        Flags.SetIntValue(Station.LitKey, 1);
        Flags.SetIntValue(GodFlags.ArchOf(god), SaveRoomLegendaryPortal.stateOpenPortal);
        foreach (var lore in Resources.Load<LoreTable>(LoreTable.Path)!.items.Where(lore => lore.bossPerecnts[0].type == god).Take(finds))
            Flags.SetIntValue(lore.item.LoreKey, 1);
        GameAchievemntsController.SaveData();
        var chapters = StoryController.currentStory!.caseData.zoneList;
        chapters.GoToChapter(0);
        chapters.HandleNextZone(NextZoneType.Concrete, ZoneOf(god));
        Game.SaveGame();
        game.AwaitZone();
    }

    /// <param name="eachFrame">Returns true when it has made the frame's input itself.</param>
    protected void PlayUntil(Func<bool> isOver, Func<bool>? eachFrame = null)
    {
        UnitPlayer.debugInvulnerability = true;
        if (armed != game.Hero) Gear.Give(armed = game.Hero, GodPlan.Of(god).GearChapter);
        bool hasEnded = game.ComesTo(() =>
        {
            if (isOver()) return true;
            if (eachFrame?.Invoke() != true) visitor.Act();
            return false;
        }, LongestFight);
        visitor.Rest();
        Assert.That(hasEnded, () => $"stuck in {Window}, in scene {Fight.scenesBegun} ({Fight.isScenePlaying}) of a fight that is {Fight.outcome}; the hero at "
            + $"{game.Hero.Feet - game.Room.center} wants {GodPlan.Of(god).NextTarget()}\n{string.Concat(game.Faults)}");
    }

    /// <summary>Plays until the hero first has the input and no scene plays.</summary>
    protected void AwaitFight() => PlayUntil(() => game.IsPlayable && !Fight.isScenePlaying && QuestBossMindResolver.Inst!.isActive);

    protected void AwaitButton()
    {
        game.Run(Verdict!.timeWait);
        game.RunUntil(() => new SeenInterface().Texts.Contains("Go on"), within: 5);
        game.Look();
    }

    protected int TimesUnlocked(string achievement) => game.Logged.Count(line => line.EndsWith("</color>" + achievement, StringComparison.Ordinal));

    private static string ZoneOf(BossesType god) => $"God_{god}";
}
