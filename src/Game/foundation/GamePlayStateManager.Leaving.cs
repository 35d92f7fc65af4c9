using System.Collections;
using StorePlatfroms;

/// <summary>
/// The ways out of the loaded zone. Each writes the profile once, before anything fades, so a game that is ended on the way continues in the new state.
/// The first one that begins in a scene is the only one.
/// </summary>
public sealed partial class GamePlayStateManager
{
    private const string NoStory = "Current Story is empty. Reloading zone.";

    /// <summary>A way out has begun: nothing more is saved, and the hero can neither act nor die.</summary>
    public bool isLeaving { get; private set; }

    /// <summary>The hero has taken an exit.</summary>
    /// <param name="nextSpecialZone">The zone's name, for <see cref="NextZoneType.Concrete"/>.</param>
    public void ZoneCompleted(NextZoneType nextZone, string nextSpecialZone = "")
    {
        if (!BeginLeaving()) return;
        if (ZoneManager.isRoomTestScene)
        {
            Log.Warning("We're in the test zone. Reloading zone.");
            SceneLoader.LoadGamePlay();
            return;
        }
        if (StoryOrReload() is not { } story) return;
        TakeCrystals();
        RecordMiniQuests();
        story.caseData.zoneList.HandleNextZone(nextZone, nextSpecialZone);
        story.caseData.zoneSaveData = null;
        StoreRunState(story);
        GameAchievemntsController.SaveData();
        StorePlatformManager.achievementResolver?.CheckCompleteSecondLevels();
        StorePlatformManager.achievementResolver?.CheckComleteMiniQuest();
        Game.SaveGame();
        StartRoutine(FadeToNextZone());
    }

    /// <summary>A god is beaten: the story goes on in the hub, or ends when no chapter is left.</summary>
    public void FinishBossKill()
    {
        if (!BeginLeaving()) return;
        var story = StoryController.currentStory;
        if (story != null) StoreBossKill(story);
        UIFade.AfterBlack(() =>
        {
            SetPause(false);
            if (story is { caseData.zoneList.isCompleted: true }) SceneLoader.LoadScene(SceneLoader.Outro);
            else SceneLoader.LoadGamePlay();
        });
    }

    /// <summary>
    /// Back to the hub with what was carried out of it. What lies in the storage stays there, saved or not; flags gained since the last
    /// checkpoint are lost on purpose.
    /// </summary>
    public void ReturnToSaveRoom()
    {
        if (!BeginLeaving()) return;
        SetPause(false);
        if (StoryOrReload() is not { } story) return;
        PlayerInventoryManager.LoadSaveRoomInventory();
        story.caseData.zoneList.ResetProgressToLastSaveZone();
        story.caseData.zoneSaveData = null;
        Game.SaveGame();
        StartRoutine(FadeToNextZone());
    }

    /// <param name="newChapter">From 0; -1 is the prologue.</param>
    public void ChangeCurrentChapter(int newChapter)
    {
        if (!BeginLeaving() || StoryOrReload() is not { } story) return;
        story.caseData.zoneList.GoToChapter(newChapter);
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
        StoreRunState(story);
        GameAchievemntsController.SaveData();
        Game.SaveGame();
        GameplayUIManager.Inst?.HideAllElements();
        LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay);
    }

    /// <summary>Saves nothing: the story continues from its last checkpoint.</summary>
    [Established]
    public void ReturnMainMenu()
    {
        if (BeginLeaving()) SceneLoader.LoadMainMenu();
    }

    /// <summary>Saves nothing: the zone is built anew from the story's last save.</summary>
    public void RestartGamePlay()
    {
        if (!BeginLeaving()) return;
        SetPause(false);
        if (StoryController.currentStory == null) SceneLoader.LoadGamePlay();
        else LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay);
    }

    /// <summary>Leaves behind a black cover. Returns false when another way out has begun before.</summary>
    /// <param name="leave">Loads another scene or ends the program.</param>
    public bool LeaveAfterFade(Action leave)
    {
        if (!BeginLeaving()) return false;
        UIFade.AfterBlack(leave);
        return true;
    }

    /// <summary>Ends the program.</summary>
    public void Exit() => Game.Exit();

    /// <summary>Returns false when another way out has begun before. The holds end with the scene.</summary>
    private bool BeginLeaving()
    {
        if (isLeaving) return false;
        isLeaving = true;
        inputOff.Hold(nameof(isLeaving));
        SpareHero();
        return true;
    }

    private void StoreBossKill(StoryData story)
    {
        var chapters = story.caseData.zoneList;
        story.caseData.zoneSaveData = null;
        if (chapters.isPreCompleted) chapters.currentChapter = chapters.chaptersAmount;
        else chapters.isSaveZone = true;
        ForgetCuredEffects(chapters);
        StoreInventories();                                         // also at the end: the next story finds it all in the storage
        GameAchievemntsController.SaveData();
        Game.SaveGame();
    }

    /// <summary>What the fight did to the hero ends with it, but a curse that he cured there must not return, as its cure is used up.</summary>
    private static void ForgetCuredEffects(ZonesList chapters)
    {
        if (PlayerManager.instancePlayer is { } hero)
            chapters.globalState.currentGlobalEffects.RemoveAll(effect => !hero.effectsManager.IsGlobalEffect(effect.name));
    }

    /// <summary>A zone that is played without a story begins anew.</summary>
    private static StoryData? StoryOrReload()
    {
        if (StoryController.currentStory is { } story) return story;
        Log.Error(NoStory);
        SceneLoader.LoadGamePlay();
        return null;
    }

    /// <summary>The crystal that still lies in the room comes along; with full pockets it is known all the same, and the Station's lever sets it.</summary>
    private static void TakeCrystals()
    {
        foreach (var lying in ZoneManager.Instance?.actualRoom?.pickableItemsContainer.GetAllBelow<PickableObject>() ?? [])
            if (lying.IsForGod) ItemActionManager.TryAddItem(lying.invtoryItem!.item);
    }

    /// <summary>A chapter that has no errand counts as done, or its hero's record could never be complete.</summary>
    private static void RecordMiniQuests()
    {
        if (ZoneManager.Instance is not { playStatistic: { } statistic, ZoneConfig: { } config } || PlayerManager.instancePlayer is not { } hero) return;
        if (!statistic.IsHaveMiniQuest() && !ZonesManager.GetBaseZonesOfHero(hero.heroType).Contains(config.name)) return;
        var progress = UserProfileController.profile?.globalHeroProgress.GetHeroesProgress(hero.heroType);
        progress?.SaveMiniQuestData(config.name, statistic.Is75Completed(), statistic.Is100Completed());
    }

    /// <summary>Goes on also when another fade takes the place of this one.</summary>
    private static IEnumerator FadeToNextZone()
    {
        yield return UIFade.ToBlack();
        LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay);
    }
}
