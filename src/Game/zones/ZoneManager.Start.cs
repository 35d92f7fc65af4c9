using System.Collections;
using System.Diagnostics;
using Localization;
using Options;

/// <summary>From an empty scene to the first frame of play. Game time stands still meanwhile.</summary>
public sealed partial class ZoneManager
{
    private const float ErrorSeconds = 6;
    private static readonly Vector2 ParkingPlace = new(-10000, 10000);

    public static ZoneConfig editorRoomTestMission => Resources.Load<ZoneConfig>(ZoneConfig.PathOf("_EditorRoomTest"))!;

    protected override void Started()
    {
        GameInitializer.InitGame();
        if (!isRoomTestScene && StoryController.currentStory is { } story) StartRoutine(LoadZoneOf(story));
        else if ((zoneConfig = isRoomTestScene ? editorRoomTestMission : debugZone) != null)
        {
            Log.Info("Application Version : " + Game.Version);
            Log.Info("Load zone " + zoneConfig.name);
            StartGeneration();
        }
        else GiveUp();
    }

    private IEnumerator LoadZoneOf(StoryData story)
    {
        if (story.caseData.zoneList.currentZone is { } entry)
        {
            var load = Resources.LoadAsync<ZoneConfig>(entry.patch);
            yield return Wait.Until(() => load.isDone);
            zoneConfig = load.asset;
        }
        if (zoneConfig != null) StartGeneration();
        else if (story.caseData.zoneList.isInPrologue) GiveUp();       // a new story would lead here again
        else StoryController.ReplaceBrokenStory();
    }

    public void StartGeneration()
    {
        Clock.Hold(this, 0);
        ZoneObjectPool.AddNewPools(objectsSourcePool);
        PlayerInventoryManager.RessetCaheAllInventory();
        PlayerManager.Inst!.InstallPlayer(ParkingPlace);
        Player.OnDie += OnPlayerDeath;
        ZoneObjectPool.AddNewPools(Player.poolSourceObject);
        if (isRoomTestScene)
        {
            Generator.BuildRoomTestLevel(World.Find<RoomTestSceneIndicator>()?.room ?? zoneConfig!.rooms[0]);
            OnFinishBuildZone();
        }
        else Generator.BuildZone(zoneConfig!, OnFinishBuildZone, GiveUp);
    }

    public void OnFinishBuildZone()
    {
        var watch = Stopwatch.StartNew();
        CameraManager.Instance!.Init();
        GameAchievemntsController.LoadData();
        Generator.ConfigurateLevel(zoneConfig!, roomCatalog);
        DataBaseManager.Init();
        GamePlayStateManager.Inst!.DisableInput();
        CheckEndLoadZoneSaveData();
        PlayMusic(SoundManager.Instance!);
        SafeInvoke.Raise(OnZoneBuildComplete);
        GraphicsSettingController.SetCurrentBrightness();
        LoadingScreen.WaitCloseScreen(() => LoadingScreen.HideScreen(BeginPlay));
        Generator.BuildMiniMap();
        CheckMapOpenOfSave();
        AddDebugItems();
        RefreshPlayer();
        playStatistic = new(roomCatalog);
        Shop.ResetShopProperty();
        Log.Info($"Starting zone. Took {watch.ElapsedMilliseconds / 1000f} s");
    }

    private static void AddDebugItems()
    {
        if (Config.debug is not { AddItems: { } keys, numItemsToAdd: > 0 and var count }) return;
        foreach (string key in keys)
        {
            if (!DataBaseManager.isKeyContein(key))
            {
                Log.Error($"Debug: item {key} is not found in database");
                continue;
            }
            if (GamePlayStateManager.Inst == null)
            {
                Log.Error("Debug: failed to add items");
                return;
            }
            Log.Info($"Adding {count} item(s) to inventory: {key}");
            for (int i = 0; i < count; i++) ItemActionManager.TryAddItem(new(DataBaseManager.GetItem(key)!));
        }
    }

    /// <summary>Throws the zone away and plans another around one room, which stays as it is.</summary>
    public void RebuildZone(Room preservedRoom, Action onFinish)
    {
        isRebuilding = true;
        Generator.RebuildZone(zoneConfig!, preservedRoom, () =>
        {
            AdjustPathMaps();
            Generator.ConfigurateLevel(zoneConfig!, roomCatalog);
            DataBaseManager.Init();
            isRebuilding = false;
            onFinish();
        }, GiveUp);
    }

    /// <summary>Every zone begins with full health and energy, and with the mind that was left, or half of it.</summary>
    private static void RefreshPlayer()
    {
        Player.UpdateEffectsManager();
        Player.playerStatsManager!.PushMainValuesToLimits();
        Player.RestoreSaveMind();
        UnitPlayer.debugInvulnerability = Config.debug.DebugInvulnerability;
    }

    private void BeginPlay()
    {
        if (!exists) return;                                        // the console has reloaded the scene behind the loading screen
        Clock.Release(this);
        GameplayUIManager.Inst!.Initialize();
        GamePlayStateManager.Inst!.Initialize();
    }

    /// <summary>Gives up on a zone that can't be built. The story is kept, because another try uses other seeds.</summary>
    private static void GiveUp()
    {
        UIErrorWindow.instance.ShowError(LocalizationInterface.failLoadZone, ErrorSeconds);
        LoadingScreen.HideScreen(SceneLoader.LoadMainMenu);
    }
}
