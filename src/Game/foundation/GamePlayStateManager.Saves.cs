/// <summary>Copies the running story's state into the profile and saves it.</summary>
public sealed partial class GamePlayStateManager
{
    /// <summary>Saves a checkpoint. Returns false when nothing was written.</summary>
    public bool SaveCurrentZoneProgress()
    {
        if (isLeaving) return false;
        if (StoryController.currentStory is not { } story)
        {
            Log.Error("Current Story is empty. Cannot save progress");
            return false;
        }
        StoreRunState(story);
        story.caseData.zoneSaveData = ZoneSaveHelper.GetSaveData();
        GameAchievemntsController.SaveData();
        bool isWritten = Game.SaveGame();
        StorePlatfroms.StorePlatformManager.achievementResolver?.CheckComleteMiniQuest();
        return isWritten;
    }

    /// <summary>
    /// A checkpoint too: what lies on the floor is in neither of the two, and a lamp that was lit or a thing that was unlocked stays so.
    /// Without a story it does nothing.
    /// </summary>
    public bool SaveInventoryAndStorage() => StoryController.currentStory != null && SaveCurrentZoneProgress();

    /// <summary>Stores the hero's mind, lasting effects and inventory in the story.</summary>
    private static void StoreRunState(StoryData story)
    {
        if (PlayerManager.instancePlayer is { } hero) story.heroData.mind = hero.playerStatsManager!.mind.Value;
        StoreEffectsAndInventories(story);
    }

    /// <summary>Together, or a curse would return after its cure is used up.</summary>
    private static void StoreEffectsAndInventories(StoryData story)
    {
        if (PlayerManager.instancePlayer is { } hero)
            story.caseData.zoneList.globalState = new() { currentGlobalEffects = hero.effectsManager.GetGlobalEffects() };
        PlayerInventoryManager.SetCurrentPlayerInventoryToUserProfile();
        PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
    }
}
