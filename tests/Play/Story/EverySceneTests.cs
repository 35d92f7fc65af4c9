/// <summary>Every room that has a scene, played by the <see cref="Stagehand"/> in its own zone. A new one is in here by itself.</summary>
[TestFixtureSource(typeof(StagedRooms), nameof(StagedRooms.WithoutGods))]
public sealed class EverySceneTests(string room) : GameTest
{
    private const int MostRounds = 8;

    /// <summary>What a move starts is broken off when it has held the input for so many frames without a window.</summary>
    private const int FramesIntoScene = 40;

    public enum Ending { Answers, RoomChange, Resurrection, Death, StartOver, ToStation, MainMenu }

    private protected override TestGame StartGame() => StagedRooms.InStory(room);

    [Test]
    public void However_it_ends_the_hero_is_the_players_again_and_nobody_is_hidden_or_immune([Values] Ending ending)
    {
        var hand = new Stagehand(game);
        int held = 0;
        hand.whileHeld = () =>
        {
            if (++held == FramesIntoScene) End(ending);
        };
        hand.afterMove = () =>
        {
            AssertFree();
            if (StagedRooms.Find(room) == ZoneManager.Instance?.actualRoom) held = 0;      // so the way back in is not broken off
        };
        hand.PlayRound(room);
        if (Stagehand.IsInZone) End(ending);
        hand.Settle();
        AssertFree();
    }

    /// <summary>The game is saved, ended and continued after every move that took a step.</summary>
    [Test]
    public void Each_step_is_done_in_the_continued_zone_and_the_errand_rewards_once()
    {
        var hand = new Stagehand(game);
        hand.Settle();
        string[] rooms = [.. StagedRooms.Names().Where(name => StagedRooms.Find(name) is { config.dontShowPortal: false })];   // the others end the zone
        string[] saved = Steps();
        hand.afterMove = () =>
        {
            if (!Stagehand.IsInZone || StagedRooms.Find(room) == null || Steps().SequenceEqual(saved)) return;
            saved = Steps();
            var (spent, loot) = (Spent(), Loot());
            SaveAndContinue(hand);
            Assert.That(Steps(), Is.EqualTo(saved));
            Assert.That(Spent(), Is.EqualTo(spent), "the things that are done with");
            Assert.That(Loot(), Is.EqualTo(loot));
        };
        if (Errand is not { miniQuestKey: var key })
        {
            hand.PlayRound(room);
            return;
        }
        for (int round = 0; round < MostRounds && !Errand!.IsActivate; round++)
            foreach (string each in rooms.TakeWhile(_ => !Errand!.IsActivate)) hand.PlayRound(each);
        Assert.That(Errand!.IsActivate, "the stagehand can't finish the errand");
        Assert.That(UserProfileController.profile!.globalHeroProgress.gameAchievements!.GetIntValue(key), Is.EqualTo(1));
        var rewarded = Loot();
        hand.PlayRound(room);
        Assert.That(Loot(), Is.EqualTo(rewarded));
    }

    private SceneObject Stage => StagedRooms.Find(room)!.Object;

    private MiniQuestHelper? Errand => Stage.GetBelow<MiniQuestHelper>(inactive: true);

    private string[] Steps() =>
    [
        .. ZoneSaveHelper.QuestsActivated(game.Zone.roomCatalog).Order(),
        .. game.Zone.roomCatalog.Select(each => each.Object.GetBelow<MiniQuestHelper>(inactive: true)).Where(errand => errand is { IsActivate: true })
            .Select(errand => errand!.miniQuestKey),
    ];

    private string[] Spent() =>
    [
        .. Stage.GetAllBelow<Component>(inactive: true)
            .Where(part => part is QuestObject { isActivate: true } or GamePlayEvents.UsableObjectTrigger { isUsed: true })
            .Select(part => $"{part} at {part.Object.localPosition}"),
    ];

    private string[] Loot() =>
    [
        .. ZoneSaveHelper.GetRoomSaveDataOfRoom(StagedRooms.Find(room)!).pickableItems
            .Select(lying => $"{lying.typeItem} {lying.itemId} {lying.amount}").Order(),
    ];

    private void SaveAndContinue(Stagehand hand)
    {
        Assert.That(game.State.SaveCurrentZoneProgress());
        game.Restart();
        GameInitializer.InitGame();
        StoryController.ContinueStory();
        UnitPlayer.debugInvulnerability = true;
        game.RunUntil(() => Stagehand.IsInZone, within: 10);
        hand.Settle();
    }

    private void End(Ending ending)
    {
        switch (ending)
        {
            case Ending.RoomChange when game.Zone.roomCatalog.Find(other => other != game.Room) is { } other: game.Zone.JumpToRoom(other); break;
            case Ending.Resurrection:
                game.Hero.inventory!.TryAddItem(new(DataBaseManager.GetItem("Ankh")!));
                game.Hero.Die();
                break;
            case Ending.Death: game.Hero.HardDie(); break;
            case Ending.StartOver: game.State.RestartGamePlay(); break;
            case Ending.ToStation: game.State.ReturnToSaveRoom(); break;
            case Ending.MainMenu:
                game.State.ReturnMainMenu();
                game.RunUntil(() => MainMenuManager.Instance is { exists: true, isReady: true }, within: 10);
                StoryController.ContinueStory();
                game.RunUntil(() => Stagehand.IsInZone, within: 10);
                break;
        }
    }

    private void AssertFree()
    {
        const float protectionWearsOff = 10;                        // seconds; a resurrection protects for a while
        Assert.That(Clock.delta, Is.Positive, "time runs");
        if (!Stagehand.IsInZone) return;                            // the scene has ended the story
        Assert.That(game.IsPlayable, "the input is on");
        game.RunUntil(() => CameraManager.Instance!.isOnPlayer, within: 5);
        game.RunUntil(() => GameplayUIView.Inst!.rootView.enabled, within: 1);
        game.RunUntil(() => !game.Hero.isInvisible && !game.Hero.IsInvulnerable() && !game.Hero.immunity.isHeld, protectionWearsOff);
        Assert.That(game.Hero.Object.GetBelow<SpriteView>() is { enabled: true, color.A: 255 }, "the hero is seen");
        if (StagedRooms.IsStaged(game.Room)) AssertNobodyIsHiddenOrImmune();
    }

    /// <summary>A foe that hides by its nature must come out when the hero stands beside it, or when its lantern is pulled.</summary>
    private void AssertNobodyIsHiddenOrImmune()
    {
        const float comesOut = 10;                                  // seconds
        foreach (var foe in game.Room.Object.GetAllBelow<UnitEnemy>().Where(foe => !foe.isDead && !Stagehand.IsExposed(foe)))
        {
            game.Hero.Object.position = foe.Object.position + Vector2.UnitX;
            if (foe is EldrichHorror) game.Room.Object.GetBelow<GamePlayEvents.SwitcherRoomObject>()!.Use(game.Hero);
            game.RunUntil(() => !foe.exists || foe.isDead || Stagehand.IsExposed(foe), comesOut, $"{foe} is seen and can be hit");
        }
    }
}
