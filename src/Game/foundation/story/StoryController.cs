using Localization;

/// <summary>Starts and continues the running story, and replaces one whose zone can't be loaded.</summary>
public static class StoryController
{
    private const float ErrorSeconds = 6;
    private static bool isReplacing;

    /// <summary>The same object as the profile's, so that every change is saved with it. None until a story was begun or continued.</summary>
    public static StoryData? currentStory { get; private set; }

    public static bool isCanContinue =>
        UserProfileController.profile?.story is { caseData.zoneList.isCompleted: false } && FileSaveSystem.unread.Length == 0;

    public static void CreateAndStartNewStory(HeroProgress heroProgress, GameDifficultyType gameDifficulty)
    {
        if (UserProfileController.profile is not { } profile) return;
        ZonesManager.InitZoneDatabase(heroProgress.hero);
        currentStory = StoryBuilder.GetNewStory(heroProgress);
        currentStory.gameDifficultyType = gameDifficulty;
        if (profile.story != null)
        {
            PlayerInventoryManager.RessetCaheAllInventory();            // the scene that was left counts only as far as it was saved
            PlayerInventoryManager.DropAllInventoryItemsToStorage();        // needs the old story in the profile
            PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
        }
        profile.story = currentStory;
        Game.SaveGame();
        ContinueStory();
    }

    public static void ContinueStory()
    {
        if (UserProfileController.profile?.story is not { } story) return;
        currentStory = story;
        ZonesManager.InitZoneDatabase(story.heroType);
        if (CheckErrorZone()) StartMission();
    }

    /// <summary>
    /// True when the story's zone is known. Otherwise a new story of the same hero begins instead; if that one fails as well, the main menu is the end.
    /// </summary>
    public static bool CheckErrorZone()
    {
        if (currentStory?.caseData.zoneList.currentZone != null) return true;
        ReplaceBrokenStory();
        return false;
    }

    /// <summary>Replaces a story whose zone is unknown or can't be read.</summary>
    public static void ReplaceBrokenStory()
    {
        Log.Error("ERROR : fail load zone, reset zone progress");
        UIErrorWindow.instance.ShowError(LocalizationInterface.failLoadZone, ErrorSeconds);
        if (isReplacing || currentStory == null || UserProfileController.profile?.globalHeroProgress.GetHeroesProgress(currentStory.heroType) is not { } hero)
        {
            LoadingScreen.HideScreen(SceneLoader.LoadMainMenu);
            return;
        }
        isReplacing = true;
        try
        {
            hero.firstChapterZone = ZonesList.Prologue;
            CreateAndStartNewStory(hero, GameDifficultyType.Normal);
        }
        finally { isReplacing = false; }
    }

    public static void StartMission()
    {
        if (Scenes.Current == SceneLoader.MainMenu) MainMenuManager.Instance?.HideAllElements();
        UIFade.AfterBlack(static () => LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay));
    }

    /// <summary>Returns the saved state of this zone, or null when the snapshot is of another one.</summary>
    public static ZoneSaveData? GetZoneSaveData(INamedAsset currentZoneConfig) =>
        currentStory?.caseData.zoneSaveData is { zoneName.Length: > 0 } saved && saved.zoneName == currentZoneConfig.name ? saved : null;

    [Reset]
    private static void Reset()
    {
        currentStory = null;
        isReplacing = false;
    }
}
