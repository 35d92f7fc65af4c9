/// <summary>The steps that lead from one zone, story or run of the program to the next. Each tells the ledger what the game has to keep.</summary>
internal sealed partial class Journey
{
    private const string LastSave = "Back to the last save", ToStation = "To the Station", MainMenu = "Main menu", Quit = "Quit";
    private const int LongestSeal = 20;                             // seconds

    private bool Goes_through_a_door()
    {
        var doors = Array.FindAll(game.Room.doors, door =>
            door is { IsSecret: false, connectedDoor.props.room: var next } && !StagedRooms.IsStaged(next) && !next.config.IsBoss);
        if (doors.Length == 0 || game.Room.isBlockedDoorInRoom) return false;
        var door = Array.Find(doors, door => !door.connectedDoor!.props.room.isVisited) ?? OneOf(doors);
        for (int second = 0; !(game.Room.isComplete && (door.CanBeOpened || door.state == DoorState.Open)); second++)
        {
            if (second == LongestSeal) Assert.Fail($"{game.Room.roomName}: a door stays {door.state}");
            game.Run(1);
            Settle();
        }
        ZoneManager.OnAutoSaveProgressZone += NoteCheckpoint;
        game.Room.ExitDoor(door);
        game.Run(1);
        ZoneManager.OnAutoSaveProgressZone -= NoteCheckpoint;
        return true;

        void NoteCheckpoint() => ledger.Save(Now);
    }

    /// <summary>The portal or door of the last room.</summary>
    private bool Leaves_by_the_exit()
    {
        if (World.Find<GodFight>(inactive: true) != null) return false;
        var last = game.Zone.roomCatalog.Find(room => room.roomType == RoomType.Final) ?? game.Room;
        return last.Object.GetBelow<DoorZoneExit>(inactive: true) is { zoneOut.name: var named }
            ? Travel(() => game.State.ZoneCompleted(NextZoneType.Concrete, named), named, Now.Chapter)
            : Travel(() => game.State.ZoneCompleted(NextZoneType.Save), Ledger.Station, Now.Chapter);
    }

    private bool Takes_the_tunnel()
    {
        if (Station.IsLastTrainIn || World.Find<PortalExit>() is not { isOpen: true } tunnel) return false;
        int chapter = Now.Chapter + 1;
        return Travel(() => game.Hero.Object.position += tunnel.Object.position - game.Hero.Feet, ZonesManager.GetZoneOfChapter(chapter)!.name, chapter);
    }

    private bool Enters_an_arch()
    {
        if (World.FindAll<SaveRoomLegendaryPortal>().FindAll(arch => arch.portalFX.isActive) is not { Count: > 0 } open) return false;
        var arch = OneOf(open);
        return Travel(arch.Teleporting, arch.zone.name, Now.Chapter);
    }

    private bool Sets_crystals()
    {
        if (World.Find<SaveRoomLever>() is not { isNeedActivateCrystal: true } lever) return false;
        lever.Use(game.Hero);
        return true;
    }

    private bool Rings_the_bell()
    {
        var portal = World.Find<SaveRoomSecretPortal>()!;
        return portal.isCanTeleporting && Travel(portal.Teleporting, portal.zoneOut.name, Now.Chapter);
    }

    private bool Buys_a_ticket_from_Marrowick()
    {
        if (!Station.IsLastTrainIn) return false;
        int chapter = dice.Int(ZonesList.Prologue, ZonesManager.database!.zonesResources.Count);
        var marrowick = World.Find<SaveRoomMarrowick>()!;
        return Travel(() => marrowick.StartLevel(chapter), ZonesManager.GetZoneOfChapter(chapter)!.name, chapter, returnsTo: chapter - 1);
    }

    private bool Beats_the_god()
    {
        if (World.Find<GodFight>(inactive: true) is not { } fight) return false;
        fight.ReportWin();
        new GamePlayEvents.GodBeatenEvent { bossType = fight.god }.Run(null);
        game.RunUntil(() => World.Find<UIWinScreen>() != null, LongestArrival);
        game.Run(World.Find<UIWinScreen>()!.timeWait);
        game.RunUntil(() => new SeenInterface().Texts.Contains("Go on"), LongestArrival);
        bool isStoryOver = Station.IsLastTrainIn;
        ledger.Win(Now);
        World.Find<UIWinScreen>()!.BossKillingFinish();
        if (!isStoryOver) return Arrive();
        game.RunUntil(() => Scenes.Current == SceneLoader.Outro, LongestArrival);
        Is_killed();
        Assert.That(StoryController.isCanContinue, Is.False);
        return true;
    }

    /// <summary>Unless something brings him back.</summary>
    private bool Dies()
    {
        game.Hero.Die();
        return true;
    }

    private bool Goes_back_to_the_last_save() => Choose(LastSave) && Arrive();

    /// <summary>Only the prologue and the first chapter have no way back.</summary>
    private bool Returns_to_the_Station()
    {
        var now = Now;
        if (!Choose(ToStation, isOffered: !IsInStation && (now.Chapter > 0 || !ZonesManager.IsCommonZone(now.Zone)))) return false;
        ledger.ReturnToStation(now);
        return Arrive();
    }

    private bool Goes_to_the_menu()
    {
        Choose(MainMenu);
        game.RunUntil(() => IsInMenu, LongestArrival);
        game.Run(1);
        return true;
    }

    private bool Quits()
    {
        Choose(Quit);
        game.RunUntil(() => App.isQuitAsked, LongestArrival);
        return Is_killed();
    }

    /// <summary>The program, not the hero.</summary>
    private bool Is_killed()
    {
        if (Diary.Count > 0) Note("(killed)");
        game.Restart(dice.Int(0, int.MaxValue));
        game.Run(1);
        return true;
    }

    private bool Continues()
    {
        if (!StoryController.isCanContinue) return false;
        StoryController.ContinueStory();
        return Arrive();
    }

    private bool Begins_a_new_story()
    {
        var hero = OneOf(UserProfileController.profile!.globalHeroProgress.heroesProgress);
        int chapter = hero.firstChapterZone = dice.Int(ZonesList.Prologue, ZonesManager.databaseManager!.GetDatabaseOfHero(hero.hero).zonesResources.Count);
        Note($"of the {hero.hero} with chapter {chapter + 1}");
        StoryController.CreateAndStartNewStory(hero, OneOf(Enum.GetValues<GameDifficultyType>()));
        if (chapter == ZonesList.Prologue) ledger.BeginStory(ZonesManager.database!.prologResources.name, chapter);
        else ledger.BeginStory(Ledger.Station, chapter - 1);
        return Arrive();
    }

    /// <param name="leave">Ends sooner or later in a way out.</param>
    /// <param name="returnsTo">The chapter that a return leads to; by default the one that he leaves.</param>
    private bool Travel(Action leave, string zone, int chapter, int? returnsTo = null)
    {
        Note($"to {zone}");
        int from = Now.Chapter;
        leave();
        game.RunUntil(() => game.State.isLeaving, LongestArrival);
        ledger.Leave(Now, zone, chapter, returnsTo ?? from);
        return Arrive();
    }
}
