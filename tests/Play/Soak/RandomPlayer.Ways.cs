/// <summary>Random keys alone would never leave the first rooms, so he is helped to zones, rooms and things.</summary>
internal sealed partial class RandomPlayer
{
    private const int LongestGuidance = 300;                        // frames
    private const int Presents = 8, MostMoney = 15000;

    private Visitor visitor = new();

    /// <summary>For so many frames the <see cref="Visitor"/> has the keys as well.</summary>
    private int guidedFrames;

    /// <summary>Begins a story in this zone. It is its own hero's; in the Station and before a god, anybody's.</summary>
    public void SetOut(string zone)
    {
        var heroes = Enum.GetValues<HeroType>().Where(hero => hero != HeroType.None).ToList();
        bool isChapter = ContentNames.ZonesWithAnEnd.Contains(zone);
        GoToMenu();
        TestGame.BeginStory(isChapter ? ContentNames.HeroOf(zone) : OneOf(heroes), OneOf(Enum.GetValues<GameDifficultyType>()));
        var chapters = StoryController.currentStory!.caseData.zoneList;
        int chapter = ZonesManager.database!.zonesResources.ToList().FindIndex(entry => entry.name == zone);
        if (chapter >= 0) chapters.GoToChapter(chapter);
        else if (zone == chapters.prologZone) chapters.GoToChapter(ZonesList.Prologue);
        else
        {
            chapters.GoToChapter(dice.Int(0, Gear.LastFullChapter));
            chapters.HandleNextZone(zone == ZonesManager.getSaveZone!.name ? NextZoneType.Save : NextZoneType.Concrete, zone);
        }
        Game.SaveGame();
        game.AwaitZone();
        visitor = new();
        UnitPlayer.debugInvulnerability = dice.Int(0, 3) > 0;
        game.Hero.inventory!.money = game.Hero.inventory.investigate = dice.Int(0, MostMoney);
        var items = DataBaseManager.itemDataBase.Values.OrderBy(item => item.Id, StringComparer.Ordinal).ToList();
        for (int i = 0; i < Presents; i++) game.Hero.inventory.TryAddItem(new(OneOf(items)));
    }

    public void GoToMenu()
    {
        RegainControl();
        if (!IsInMenu) game.State.ReturnMainMenu();
        game.RunUntil(() => IsInMenu, within: 10);
    }

    private void GetAbout()
    {
        switch (dice.Int(0, 20))
        {
            case 0: guidedFrames = dice.Int(0, LongestGuidance); break;
            case < 4 when !game.Room.config.IsBoss || dice.Int(0, 5) == 0: KillFoes(); break;
            case < 14: UseAnything(); break;
            case var wish when game.Room is { isComplete: true, isBlockedDoorInRoom: false } && (wish == 14 || !StagedRooms.IsStaged(game.Room)):
                MoveOn();
                break;
        }
    }

    /// <summary>Whoever has not come in yet is left alone.</summary>
    private void KillFoes()
    {
        foreach (var foe in game.Room.enemyList.FindAll(foe => foe is { exists: true, isDead: false, isBlocked: false })) foe.Die();
    }

    private void UseAnything()
    {
        var things = game.Room.Object.GetAllBelow<IInteractiveItem>().FindAll(thing => !thing.isActivate && thing is not Door);
        if (things.Count == 0) return;
        var place = OneOf(things).position + AngleHelper.DegreeToVector(dice.Float(0, 360)) * dice.Float(.5f, 1);
        if (!visitor.CanStandAt(place)) return;
        LetGo();
        game.Hero.Object.position += place - game.Hero.Feet;
        Pass(2);
        Hands.Press(Key.E);
    }

    /// <summary>Through a door, or straight to a room that he has never seen, the staged ones first.</summary>
    private void MoveOn()
    {
        var unseen = game.Zone.roomCatalog.FindAll(room => !room.isVisited);
        var doors = Array.FindAll(game.Room.doors, door => door is { IsSecret: false, connectedDoor: not null });
        if (unseen.Count > 0 && dice.Int(0, 2) == 0)
            game.Zone.JumpToRoom(unseen.MaxBy(room => (Met.Contains(NameOf(room)) ? 0 : 1) + (StagedRooms.IsStaged(room) ? .5f : 0) + dice.Float())!);
        else if (doors.Length > 0) game.Room.ExitDoor(Array.Find(doors, door => !door.connectedDoor!.props.room.isVisited) ?? OneOf(doors));
    }
}
