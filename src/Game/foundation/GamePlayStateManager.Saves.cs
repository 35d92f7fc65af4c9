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
        StoreRunStateAndZone(story);
        GameAchievemntsController.SaveData();
        bool isWritten = Game.SaveGame();
        StorePlatfroms.StorePlatformManager.achievementResolver?.CheckComleteMiniQuest();
        return isWritten;
    }

    /// <summary>Saves a checkpoint without the flags. Returns false when nothing was written.</summary>
    public bool SaveInventoryAndStorage()
    {
        if (isLeaving || StoryController.currentStory is not { } story) return false;
        StoreRunStateAndZone(story);
        return Game.SaveGame();
    }

    /// <summary>The zone belongs to it: what lies on its floor is neither in the inventory nor in the storage.</summary>
    private static void StoreRunStateAndZone(StoryData story)
    {
        StoreRunState(story);
        story.caseData.zoneSaveData = ZoneSaveHelper.GetSaveData();
    }

    /// <summary>Stores the hero's mind, lasting effects and inventory in the story.</summary>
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
