using Localization;

/// <summary>
/// Owns the two inventories that outlive a window: what the hero of the story carries, and the storage. Both are built from the profile's records
/// and are written back only on request.
/// </summary>
public static class PlayerInventoryManager
{
    private const int StorageSlots = 30;

    public static Inventory? storage, heroInventory;

    // the story for which each was built
    public static StoryData? currentStoryStorageInventory, currentStoryPlayerInventory;

    private static StoryData? Story => UserProfileController.profile?.story;

    public static InventorySlotsSettings getStorageSetting => new()
    {
        equipSlots = [], bagSlotCount = StorageSlots, openBagSlots = StorageSlots,
        bagSlotNameId = LocalizationInterface.storageSlotName, bagSlotDescriptionId = LocalizationInterface.storageSlotDescription,
    };

    /// <summary>The same object until the story or the scene changes. Without a story it is a new, empty one at each call.</summary>
    public static Inventory GetCurrentHeroInventory()
    {
        if (heroInventory != null && Story is { } same && same == currentStoryPlayerInventory) return heroInventory;
        currentStoryPlayerInventory = Story ?? currentStoryPlayerInventory;
        return heroInventory = new(null, HeroPropertyManager.GetCurrenStorytHero()?.inventorySetting ?? new(), Story?.inventory ?? new());
    }

    /// <summary>Returns the storage, cached like the hero's inventory. Its contents belong to no story.</summary>
    public static Inventory GetCurrentStorageInventory()
    {
        if (storage != null && Story is { } same && same == currentStoryStorageInventory) return storage;
        currentStoryStorageInventory = Story ?? currentStoryStorageInventory;
        return storage = new(null, getStorageSetting, (Story == null ? null : UserProfileController.profile?.globalHeroProgress.storage) ?? new());
    }

    public static void SetCurrentPlayerInventoryToUserProfile()
    {
        if (Story is { } story && heroInventory != null) story.inventory = heroInventory.getInventoryData;
    }

    public static void SaveCurrentStateStorageToUserProfile()
    {
        if (Story != null) UserProfileController.profile!.globalHeroProgress.storage = GetCurrentStorageInventory().getInventoryData;
    }

    /// <summary>Records the inventory when the hero leaves the hub; a death restores it.</summary>
    public static void SaveInventoryStateOutSaveRoom()
    {
        if (Story is { } story) story.inventorySaveRoom = GetCurrentHeroInventory().getInventoryData;
    }

    public static void LoadSaveRoomInventory()
    {
        if (Story is { } story) story.inventory = story.inventorySaveRoom ?? new();
    }

    /// <summary>Moves all items to the storage before a new story replaces the old one. The storage grows as needed.</summary>
    public static void DropAllInventoryItemsToStorage()
    {
        var target = GetCurrentStorageInventory();
        foreach (var slot in GetCurrentHeroInventory().allItems)
        {
            if (slot.item is not { } carried) continue;
            for (int i = 0; i < carried.count; i++)
            {
                if (target.TryAddItem(new(carried.data))) continue;
                target.AddSlotToBag();
                target.TryAddItem(new(carried.data));
            }
        }
    }

    /// <summary>Drops the cached inventories; called at the start of each scene.</summary>
    public static void RessetCaheAllInventory()
    {
        storage = null;
        heroInventory = null;
        currentStoryStorageInventory = null;
        currentStoryPlayerInventory = null;
    }

    [Reset]
    private static void Reset() => RessetCaheAllInventory();
}
