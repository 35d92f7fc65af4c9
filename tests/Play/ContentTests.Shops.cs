/// <summary>Shops and errands: nothing that the hero wears or wields is bought or earned after he may have found it.</summary>
public sealed partial class ContentTests
{
    private const string Shops = "Loot/Shops";

    [Test]
    public void No_shop_or_errand_has_a_weapon_or_garment_that_the_hero_may_have_found_before()
    {
        var luggage = GlobalPlayerProgress.GetDefaultStorage().items.Select(slot => DataBaseManager.GetItem(slot.itemId)!).ToList();
        foreach (var story in ZonesManager.databaseManager!.zones)
        {
            var found = Own(luggage).ToHashSet();
            foreach (string name in story.database.zonesResources.Prepend(story.database.prologResources).Select(entry => entry.name))
            {
                var zone = Resources.Load<ZoneConfig>(ZoneConfig.PathOf(name))!;
                var lists = Resources.Files(Shops).Where(path => ShopStock.IsSold(path, Gear.ChapterOf(name)));
                var sold = Own(lists.SelectMany(path => Resources.Load<ItemsList>(path)!.items)).ToHashSet();
                foreach (var item in sold.Intersect(found)) Fault(name, Shops, $"the shops before it sell {item.Id}");

                // chests hold locked things only for whoever has had them
                ZoneChestData[] chests = [zone.zoneChestProps.commonChest, zone.zoneChestProps.rareChest, zone.zoneChestProps.epicChest];
                var loot = chests.Where(chest => chest.probability > 0).SelectMany(chest => chest.GellAllItems())
                    .Concat(zone.zoneChestProps.GetCommonItemsOfType(ChestType.Furniture));
                found.UnionWith(Own(loot.Where(item => !item.isLock)));
                foreach (var errand in Errand.All.Where(errand => zone.rooms.Any(room => room.asset.EndsWith($"/{errand.Steps[^1].Room}{RoomReader.Ending}"))))
                    foreach (var reward in Own(errand.rewards.Select(key => DataBaseManager.GetItem(key)!)))
                        if (sold.Contains(reward) || !found.Add(reward)) Fault(name, errand.key, $"{reward.Id} is also sold or found");
            }

            IEnumerable<ItemData> Own(IEnumerable<ItemData> items) => items.Where(item => item is WeaponData or ClothesData
                && Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, (ItemHeroType)story.hero));
        }
        AssertNoFaults();
    }
}
