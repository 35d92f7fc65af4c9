/// <summary>The hero's things, the storage and the profile.</summary>
public sealed class OwnershipTests : FreshStart
{
    [SetUp]
    public void BeginStory()
    {
        _ = Things.All;
        UserProfileController.profile = new()
        {
            setting = new(),
            globalHeroProgress = new() { storage = new() },
            story = new() { heroType = HeroType.Detective },
        };
    }

    private static void Carry(ItemData item, int count)
    {
        for (int i = 0; i < count; i++) PlayerInventoryManager.GetCurrentHeroInventory().TryAddItem(new(item));
    }

    [Test]
    public void A_death_gives_back_what_was_carried_out_of_the_hub()
    {
        Carry(Things.Kit, 2);
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
        Carry(Things.Hat, 1);
        PlayerInventoryManager.GetCurrentHeroInventory().RemoveItem(7);
        PlayerInventoryManager.SetCurrentPlayerInventoryToUserProfile();
        PlayerInventoryManager.LoadSaveRoomInventory();
        PlayerInventoryManager.RessetCaheAllInventory();
        Assert.That(PlayerInventoryManager.GetCurrentHeroInventory().Contents(), Is.EqualTo("2 AidKit_Small@7"));
    }

    /// <summary>All callers must get the same object, or items that one of them moves are lost.</summary>
    [Test]
    public void A_death_before_the_hub_was_ever_left_means_empty_pockets_for_everyone()
    {
        Carry(Things.Hat, 1);
        PlayerInventoryManager.LoadSaveRoomInventory();
        PlayerInventoryManager.RessetCaheAllInventory();
        Assert.That(PlayerInventoryManager.GetCurrentHeroInventory().Contents(), Is.Empty);
        Assert.That(PlayerInventoryManager.GetCurrentHeroInventory(), Is.SameAs(PlayerInventoryManager.GetCurrentHeroInventory()));
    }

    [Test]
    public void A_new_story_loses_nothing_however_full_the_storage_is()
    {
        var storage = PlayerInventoryManager.GetCurrentStorageInventory();
        for (int slot = 0; slot < storage.allItems.Count; slot++) storage.Fill(slot, slot == 0 ? Things.Tea : Things.Hat);
        Carry(Things.Tea, 3);
        Carry(Things.Gun, 3);
        PlayerInventoryManager.DropAllInventoryItemsToStorage();
        PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
        var saved = UserProfileController.profile!.globalHeroProgress.storage!.items;
        Assert.That(saved.Where(s => s.itemId == "Tea").Select(s => s.amount), Is.EqualTo(new[] { 4 }));
        Assert.That(saved.Count(s => s.itemId == "Gun"), Is.EqualTo(3));
    }

    [Test]
    public void A_lockable_thing_is_unlocked_by_its_flag_or_its_lore()
    {
        var lore = new QuestItemData { Id = "Bell", isLock = true };
        Assert.That(lore.isLocked, Is.True);
        GameAchievemntsController.data.SetIntValue(lore.LoreKey, 1);
        Assert.That(lore.isLocked, Is.False);
        GameAchievemntsController.data.SetIntValue(lore.LoreKey, 0);
        lore.Unlock();
        Assert.That(lore.isLocked, Is.False);
    }
}
