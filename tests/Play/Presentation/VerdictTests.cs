using static LegenderyInfoItemDatabase;

/// <summary>The overlays after a god's fight.</summary>
public sealed class VerdictTests
{
    private TestGame game = null!;

    public enum Threat { RunningDread, DeathBefore, DeathAfter }

    private static List<string> Texts => [.. new SeenInterface().Texts];

    private bool ShowsDeath => game.Screens.currentActiveelement == UIDieScreen.Element;

    [SetUp]
    public void BeginPlay() => game = TestGame.InChapter(1);

    [TearDown]
    public void EndPlay() => game.Dispose();

    [Test]
    public void The_beaten_god_leaves_the_row_and_stays_beaten()
    {
        GameAchievemntsController.data.SetIntValue("BOSS_DIE_Cthulhu", 1);
        game.Screens.ShowWinScreen(BossesType.Shubnigurat);
        game.Run(1);
        Assert.That((ShownGods(), Clock.scale), Is.EqualTo(("Dagon Shubnigurat Nyarlothotep Azatoth", 0f)));
        game.Run(3);
        game.Press(Key.E);
        Assert.That((ShownGods(), Texts.Count, game.State.isLeaving), Is.EqualTo(("Dagon Nyarlothotep Azatoth", 0, false)), "the message comes last");
        game.Run(1);
        Assert.That(Texts, Has.Some.StartsWith("The pavements are cold"));
        Assert.That(Ear.Songs, Is.EqualTo(new[] { "Music/Victory" }));

        game.Press(Key.E);
        game.AwaitPlay();
        game.RestartAndContinue();
        Assert.That((game.Zone.ZoneConfig!.name, GameAchievemntsController.data.GetIntValue("BOSS_DIE_Shubnigurat")), Is.EqualTo(("SaveRoom", 1)));

        static string ShownGods() =>
            string.Join(' ', World.Find<UIWinScreen>()!.bosses.Where(god => god.image is { enabled: true, color.A: > 0 }).Select(god => god.bossType));
    }

    [Test]
    public void Nothing_said_in_play_stays_over_the_screen_after_a_fight([Values] bool isWon)
    {
        GameUIMessages.DisplayUnitText("Somebody fetch the mop.", Color.White, game.Hero.Object);
        GameUIMessages.DisplayBubbleText("Poison", game.Hero.Center);
        if (isWon) game.Screens.ShowWinScreen(BossesType.Dagon);
        else game.Screens.ShowLoseScreen(BossesType.Dagon);
        game.Run(2);
        Assert.That(World.FindAll<UIUnitMessage>(), Is.Empty);
        var layer = World.Find<TextBubble>()!.Object.parent!;       // time stands, so it is still there
        Assert.That(World.Find<VerdictScreen>()!.Object.siblingIndex, Is.GreaterThan(layer.siblingIndex));
    }

    [Test]
    public void A_won_fight_cannot_end_in_the_death_screen([Values] Threat threat)
    {
        SceneObject.Make("Arena").Add<BossCatSceneHelper>();        // lets go of the hero in every frame in which he can act
        if (threat == Threat.RunningDread) game.Hero.SetDamage(new() { type = DamageType.Mental, value = 10000 }, default);
        if (threat == Threat.DeathBefore) game.Hero.HardDie();
        game.Screens.ShowWinScreen(BossesType.Dagon);
        if (threat == Threat.DeathAfter) game.Hero.HardDie();
        Assert.That(game.ComesTo(() => ShowsDeath, within: 6), Is.False);
        Assert.That(game.Hero.isDead, Is.EqualTo(threat != Threat.RunningDread));
        Assert.That(Texts, Has.Some.StartsWith("The tide may come"));
    }

    [Test]
    public void A_lost_fight_leads_to_a_death_screen_that_the_mouse_can_use([Values] bool isDeadAlready)
    {
        QuestBossMindResolver.playerIsAlive = true;
        if (isDeadAlready)
        {
            game.Hero.HardDie();
            game.State.specialDie = () => game.Screens.ShowLoseScreen(BossesType.Nyarlothotep);     // it counts who decides when the dying ends
        }
        else game.Screens.ShowLoseScreen(BossesType.Nyarlothotep);
        game.RunUntil(() => Texts.Exists(text => text.StartsWith("You agree.", StringComparison.Ordinal)), within: 5);
        Assert.That((Clock.scale, QuestBossMindResolver.playerIsAlive, Ear.Songs.Single()), Is.EqualTo((0f, false, "Music/Defeat")));

        Click("Go on");
        Assert.That(Texts, Has.Some.StartsWith("You agree."), "who still fights must not close it unread");
        game.Look();
        Click("Go on");
        game.RunUntil(() => ShowsDeath, within: isDeadAlready ? 0 : 3);
        if (isDeadAlready) Assert.That(UIFade.Instance.fadeView.color.A, Is.GreaterThan(200), "the arena must not flash up");
        Assert.That(game.Hero.isDead);
        game.Look();
        Click("Back to the last save");
        game.AwaitPlay();
    }

    [Test]
    public void Another_fade_takes_the_lose_overlay_back()
    {
        game.Screens.ShowLoseScreen(BossesType.Dagon);
        game.Run(.2f);
        UIFade.SimpleFadeInOut(null);
        game.Run(2);
        Assert.That((World.Find<UILoseScreen>(), game.IsPlayable), Is.EqualTo(((UILoseScreen?)null, true)));
    }

    private void Click(string label)
    {
        game.Run(.2f);
        Hands.MoveTo(SeenInterface.PlaceOf(new SeenInterface().Saying(label)));
        Hands.Press(PointerButton.Left);
        game.Run(3 * TestGame.Frame);
    }
}
