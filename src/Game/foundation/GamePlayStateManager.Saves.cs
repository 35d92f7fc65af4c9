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

    /// <summary>Saves a checkpoint without the flags, but what he has stays known. Returns false when nothing was written.</summary>
    public bool SaveInventoryAndStorage()
    {
        if (isLeaving || StoryController.currentStory is not { } story) return false;
        StoreRunStateAndZone(story);
        KeepKnown(story);
        return Game.SaveGame();
    }

    /// <summary>For saves that leave out all other flags: the rare things among what is saved are known for good.</summary>
    private static void KeepKnown(StoryData story)
    {
        if (UserProfileController.profile?.globalHeroProgress is not { storage: { } luggage } progress) return;
        foreach (var slot in story.inventory.items.Concat(luggage.items))
            if (GameAchievemntsController.data.GetIntValue(slot.itemId) == 1) (progress.gameAchievements ??= new()).SetIntValue(slot.itemId, 1);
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
