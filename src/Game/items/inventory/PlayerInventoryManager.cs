using Localization;

/// <summary>
/// Owns the two inventories that outlive a window: what the hero of the story carries, and the storage. Both are built from the profile's records
/// and are written back only on request.
/// </summary>
public static partial class PlayerInventoryManager
{
    private const int StorageSlots = 30;

    public static Inventory? storage, heroInventory;

    // the story for which each was built
    public static StoryData? currentStoryStorageInventory, currentStoryPlayerInventory;

    private static StoryData? Story => UserProfileController.profile?.story;

    private static InventorySlotsSettings HeroLayout => HeroPropertyManager.GetCurrenStorytHero()?.inventorySetting ?? new();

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
        heroInventory = new(null, HeroLayout, Story?.inventory ?? new());
        heroInventory.OnSpent += Spend;
        return heroInventory;
    }

    /// <summary>Returns the storage, cached like the hero's inventory. Its contents belong to no story.</summary>
    public static Inventory GetCurrentStorageInventory()
    {
        if (storage != null && Story is { } same && same == currentStoryStorageInventory) return storage;
        currentStoryStorageInventory = Story ?? currentStoryStorageInventory;
        storage = new(null, getStorageSetting, (Story == null ? null : UserProfileController.profile?.globalHeroProgress.storage) ?? new());
        counted = UnitsOf(storage);
        ForgetCarriedOut();
        return storage;
    }

    public static void SetCurrentPlayerInventoryToUserProfile()
    {
        if (Story is { } story && heroInventory != null) story.inventory = heroInventory.getInventoryData;
    }

    /// <summary>Moves all items to the storage before a new story replaces the old one. The storage grows as needed.</summary>
    public static void DropAllInventoryItemsToStorage()
    {
        var target = GetCurrentStorageInventory();
        foreach (var slot in GetCurrentHeroInventory().allItems)
            if (slot.item is { } carried) Add(target, carried.data, carried.count);
    }

    /// <summary>Adds unit by unit. The bag grows as needed.</summary>
    private static void Add(Inventory target, ItemData item, int count)
    {
        for (; count > 0; count--)
        {
            if (target.TryAddItem(new(item))) continue;
            target.AddSlotToBag();
            target.TryAddItem(new(item));
        }
    }

    /// <summary>Drops the cached inventories; called at the start of each scene.</summary>
    public static void RessetCaheAllInventory()
    {
        storage = null;
        heroInventory = null;
        ForgetCarriedOut();
        counted = [];
        currentStoryStorageInventory = null;
        currentStoryPlayerInventory = null;
    }

    [Reset]
    private static void Reset() => RessetCaheAllInventory();
}
