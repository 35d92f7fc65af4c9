using GamePlayEvents;

/// <summary>What the errand table doesn't see in the Ghoul's staged rooms.</summary>
public sealed class GhoulsRoomsTests
{
    private const string God = "Props/Banquet/Tsathoggua";

    private TestGame game = null!;
    private ErrandPlayer player = null!;

    [TearDown]
    public void End() => game.Dispose();

    [Test]
    public void The_card_at_the_empty_chair_is_the_organists_and_one_blow_wakes_all_five()
    {
        Enter("Supper");
        var chair = player.Find("Props/Supper/Chair").position;
        List<string> read = [];
        player.WalkTo(chair + new Vector2(-4.5f, -2));
        GameUIMessages.OnDisplayUnitText += (text, _, _) => read.Add(text);
        player.WalkTo(chair - Vector2.UnitY * 2);
        Assert.That(read, Is.EqualTo(new[] { "Judge Dunnock", "Doctor Fenn", "Organist Pell" }));

        player.Find("Figures/Diner", 3).Get<EnemyNPC>()!.SetDamage(new() { value = 1 }, default);
        Assert.That(game.Room.enemyList, Has.Count.EqualTo(5).And.All.InstanceOf<Ghoul>());
    }

    /// <param name="leavesAfter">Seconds from the first stage to his way out. On it the second stage may end, or be cut short.</param>
    [TestCase(null), TestCase(0f), TestCase(.5f)]
    public void The_syringe_fills_in_two_stages_and_drops_even_if_he_leaves(float? leavesAfter)
    {
        Enter("Reagents");
        var room = game.Room;
        var machine = player.Find("Props/Reagents/Machine").Get<ReagentFillMachine>()!;
        machine.Call("Finish");
        game.Run(.7f);
        Assert.That(machine.spriteRenderer.sprite, Is.Not.EqualTo(machine.syringeFilling));
        game.Run(.1f);
        Assert.That((machine.spriteRenderer.sprite, Dropped()), Is.EqualTo((machine.syringeFilling, 0)));
        if (leavesAfter is { } seconds)
        {
            game.Run(seconds);
            game.Zone.OnRoomChangeStart(room.doors.First(door => door.connectedDoor != null));
            game.Run(1);
            player.Enter("Reagents");
        }
        game.Run(.8f);
        Assert.That(room.pickableItemsContainer.children.Select(thing => thing.position), Has.All.Matches<Vector2>(room.IsPointWithinRoom));
        Assert.That((machine.spriteRenderer.sprite, Dropped(), machine.isActivate), Is.EqualTo((machine.syringeFilled, 1, true)));

        int Dropped() => room.pickableItemsContainer.GetAllBelow<PickableObject>().Count(thing => thing.GetItemData()?.Id == "Syringe_Filled");
    }

    [Test]
    public void The_opinion_asks_first_whatever_is_fitted_and_its_end_is_news()
    {
        const string jar = "Props/Opinion/Jar";
        Enter("Opinion");
        GameAchievemntsController.data.SetIntValue(UnlockInfoEvent.NewsKey, 0);
        foreach (var part in World.FindAll<BigBrainDevicePart>()) part.OnSuccessfulQuestEvent();
        player.Use(jar).Wait(1);
        Assert.That(new SeenInterface().Texts, Has.Some.StartsWith("Somebody has been fitting things to me"));
        player.Answer("One critic").Use(jar).Answer("Switch it off").Wait(3);
        Assert.That(GameAchievemntsController.data.GetIntValue(UnlockInfoEvent.NewsKey), Is.Zero, "a weapon is no lore");
        Assert.Throws<ErrandPlayer.Refused>(() => player.Use(jar));
    }

    [Test]
    public void Each_turn_of_the_winch_costs_five_mind()
    {
        Enter("Wellhead");
        var mind = game.Hero.playerStatsManager!.mind;
        float before = mind.Value;
        UnitPlayer.debugInvulnerability = false;
        for (int turn = 1; turn <= 3; turn++)
        {
            player.Use("Props/Wellhead/Well").Answer("Turn the winch").AwaitTurn();
            Assert.That(mind.Value, Is.EqualTo(before - 5 * turn).Within(.5f));
        }
    }

    [Test]
    public void Three_questions_wake_tsathoggua_step_by_step_and_the_fourth_kills_past_any_amulet()
    {
        var audience = BeginAudience();
        game.Hero.inventory!.TryAddItem(new(DataBaseManager.GetItem("Ankh")!));
        foreach (var (step, question) in new[] { "Are you one", "Began what", "And who" }.Index())
        {
            player.Answer(question).Wait(3);
            Assert.That(audience.Get<SpriteView>()!.sprite, Does.StartWith($"{God} Rest{step + 1}"));
            Assert.That(audience.animator.GetInteger("State"), Is.EqualTo(-1));
            Assert.That((game.IsPlayable, game.Hero.mainSprite.enabled, audience.doll.isActive), Is.EqualTo((false, false, true)));
        }
        player.Answer("What is for breakfast");
        game.RunUntil(() => game.Screens.currentActiveelement == UIDieScreen.Element, within: 10);
        Assert.That((game.Hero.isDead, game.Hero.mainSprite.enabled), Is.EqualTo((true, true)));
    }

    [Test]
    public void Whoever_hurries_through_the_last_talk_with_tsathoggua_leaves_alive([Values] bool isClicking)
    {
        BeginAudience();
        player.Answer("Are you one").Answer("Began what").Answer("And who").Hurry(isClicking);
        game.RunUntil(() => game.State.isLeaving, within: 3);
        Assert.That(game.Hero.isDead, Is.False);
    }

    [Test]
    public void A_number_without_a_dialogue_is_logged_and_gives_the_hero_back()
    {
        var audience = BeginAudience();
        game.Run(2.5f);
        audience.Call("7");
        Assert.That(game.Faults.RemoveAll(fault => fault.Contains("has no dialogue 7")), Is.EqualTo(1));
        Assert.That((game.IsPlayable, game.Hero.mainSprite.enabled), Is.EqualTo((true, true)));
        game.Run(5);
        Assert.That(game.IsPlayable, "no dialogue follows");
    }

    private void Enter(string room)
    {
        game = StagedRooms.InStory(room);
        player = new ErrandPlayer(game).AwaitTurn().Enter(room);
    }

    private void KillBoss()
    {
        game.Room.enemyList.Find(BossRooms.IsBoss)!.Die();
        game.RunUntil(() => game.Room.isComplete, within: 6);
    }

    private TsathogguaController BeginAudience()
    {
        Enter("Banquet");
        KillBoss();
        return player.Use(God).Answer("Wake him").Find(God).Get<TsathogguaController>()!;
    }
}
