/// <summary>What of the running story goes into the profile, and when.</summary>
public sealed partial class GamePlayStateManager
{
    /// <summary>A checkpoint. False when nothing was written.</summary>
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

    /// <summary>Without the flags. False when nothing was written.</summary>
    public bool SaveInventoryAndStorage()
    {
        if (isLeaving || StoryController.currentStory is not { } story) return false;
        StoreRunState(story);
        return Game.SaveGame();
    }

    /// <summary>The hero's mind, what clings to him, and his things.</summary>
    private static void StoreRunState(StoryData story)
    {
        if (PlayerManager.instancePlayer is { } hero)
        {
            story.heroData.mind = hero.playerStatsManager!.mind.Value;
            story.caseData.zoneList.globalState = new() { currentGlobalEffects = hero.effectsManager.GetGlobalEffects() };
        }
        StoreInventories();
    }

    private static void StoreInventories()
    {
        PlayerInventoryManager.SetCurrentPlayerInventoryToUserProfile();
        PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
    }
}
