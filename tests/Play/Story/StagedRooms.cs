/// <summary>Finds the rooms that have a scene, and begins a story in them.</summary>
internal static class StagedRooms
{
    /// <summary>The makers' room has a scene, but stands in no zone.</summary>
    public const string Workshop = "House/Workshop";
    private const int Plans = 20;

    /// <summary>Read from the bare text, because tests are listed before any game has started.</summary>
    public static IEnumerable<string> Names() =>
        RoomNames.All.Except([Workshop])
            .Where(name => Resources.Text($"Rooms/{name}{RoomReader.Ending}")?.Contains($" {StagedScene.TemplateFolder}/") == true);

    /// <summary>All but the gods' arenas, which <see cref="EveryGodTests"/> plays.</summary>
    public static IEnumerable<string> WithoutGods() =>
        Names().Where(name => !ContentNames.GodZones.Any(zone => Resources.Text(ZoneConfig.PathOf(zone) + ".json")!.Contains($"\"{name}\"")));

    public static bool IsStaged(Room room) => room.Object.GetBelow<StagedScene>(inactive: true) != null;

    /// <summary>Switches off the scenes that begin by themselves and hold the hero.</summary>
    public static void SkipEntrance(Room room)
    {
        foreach (var part in room.Object.GetAllBelow<Component>(inactive: true))
            if (part is GodFight or WitchUnlock or PickmanRoomController or Parley or BossEntrance or QuestTriggerHelper or TriggerHelper
                || part is GamePlayEvents.EnterToRoomEventTrigger && room.config.type == RoomType.Common) part.Object.SetActive(false);
        if (room.Object.GetBelow<QuestBossMindResolver>(inactive: true) is not { } pressure) return;
        pressure.StopDamage();
        GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);
    }

    /// <summary>The room of this name in the zone in play.</summary>
    public static Room? Find(string name) =>
        ZoneManager.Instance?.roomCatalog.Find(room => room.config.roomName.Split(' ')[0] == Resources.NameOf(name) && (IsStaged(room) || room.config.IsBoss));

    /// <summary>A story in the first zone that has the room, with play just begun. The hero takes no harm.</summary>
    public static TestGame InStory(string name) => InZoneOf(name, isBuilt: () => Find(name) != null);

    /// <summary>The same for a room without a scene, which every plan has unless <paramref name="isBuilt"/> says otherwise.</summary>
    public static TestGame InZoneOf(string name, Func<bool>? isBuilt = null, Action? before = null)
    {
        for (int chance = 0; chance < Plans; chance++)
        {
            var game = new TestGame(new(), chance);
            var zone = ZoneOf(name);
            TestGame.BeginStory(zone.isSaveZone ? HeroType.Detective : ContentNames.HeroOf(zone.name));
            before?.Invoke();
            var chapters = StoryController.currentStory!.caseData.zoneList;
            chapters.GoToChapter(0);
            chapters.HandleNextZone(zone.isSaveZone ? NextZoneType.Save : NextZoneType.Concrete, zone.name);
            UnitPlayer.debugInvulnerability = true;
            game.RunUntil(() => GamePlayStateManager.Inst is { isInitialize: true }, within: 10);
            if (isBuilt?.Invoke() != false) return game;
            game.Dispose();
        }
        throw new AssertionException($"{name} is in none of {Plans} plans of its zone");
    }

    public static ZoneConfig ZoneOf(string name) =>
        Resources.LoadAll<ZoneConfig>(ZoneConfig.zonesPatch)
            .Find(zone => zone.rooms.Concat(zone.NamedRooms).Any(room => room.roomName.Split(' ')[0] == Resources.NameOf(name)))
        ?? throw new AssertionException($"No zone has the room {name}");
}
