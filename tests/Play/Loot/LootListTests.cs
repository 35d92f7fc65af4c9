using GamePlayEvents;

/// <summary>Whatever can be found is good for something.</summary>
public sealed class LootListTests : LootTest
{
    /// <summary>Nothing in play reads these: there are neither shops nor traps.</summary>
    private static readonly PassiveEffectType[] unread = [PassiveEffectType.ShopDiscount, PassiveEffectType.TrapsImmune];

    private static IEnumerable<ZoneConfig> Zones => Resources.LoadAll<ZoneConfig>("Zones");

    private static IEnumerable<PickableItemListPosition[]> WeightedLists =>
    [
        .. Zones.SelectMany(zone => zone.zoneChestProps.furnitureComonItems.items).Select(list => list.items),
        .. Template.Below("Props").SelectMany(prop => prop.Get<Chest>()?.itemSlots ?? []).Select(slot => slot.itemList!.items),
        .. Template.Below("Props").SelectMany(prop => prop.Get<RoomProperty>()?.itemGroups ?? []).Select(group => group.items),
    ];

    private static IEnumerable<ItemData> Findable => ((IEnumerable<ItemData?>)
    [
        .. WeightedLists.SelectMany(list => list).Select(entry => entry.item),
        .. Zones.SelectMany(zone => Enum.GetValues<ChestType>().SelectMany(zone.zoneChestProps.GetCommonItemsOfType)),
        .. Zones.SelectMany(zone => zone.zoneChestProps.furnitureGeneralItems?.items ?? []).Select(entry => entry.item),
        .. Template.Below("Enemies").SelectMany(foe => foe.Get<UnitEnemy>()?.dieEvents ?? []).OfType<ItemsDropEvent>().SelectMany(drop => drop.items),
    ]).OfType<ItemData>().Distinct();

    private static bool Works(EffectContainer effect) =>
        effect.effectFactory?.GetEffect() != null || effect.passiveEffectFactory is { } worn && !unread.Contains(worn.effectType);

    private static bool Works(ItemData item) => item.heroTypeMask.IsHasLayer((int)ItemHeroType.Detective) && item switch
    {
        QuestItemData => false,
        SpecialItemData special => special.templateObject != null,
        UsableItemData usable when usable.events.Exists(used => used is OpenStorageEvent or SaveZoneProgressEvent) => false,
        ItemWithEffects acting => acting.effects.Take(acting.effectsCount).All(Works),
        _ => true,
    };

    [Test]
    public void No_list_holds_a_thing_that_does_not_work_and_all_weights_sum_to_a_hundred()
    {
        Assert.That(Findable.Count(), Is.GreaterThan(50));
        Assert.That(Findable.Where(item => !Works(item)), Is.Empty);
        Assert.That(WeightedLists.Select(list => list.Sum(entry => entry.probability)), Is.All.EqualTo(100));
        var withChests = Zones.Where(zone => !zone.isSaveZone);
        Assert.That(withChests.Select(zone => zone.zoneChestProps.GetChestsData(0).Sum(kind => kind.probability)), Is.All.EqualTo(100));
    }

    [Test]
    public void Everything_can_be_picked_up_and_used_up_or_worn_in_a_fight()
    {
        Dummy(Middle);
        foreach (var item in Findable)
        {
            game.Hero.playerStatsManager!.PushMainValuesToLimits();
            game.Hero.playerStatsManager.AddStatValue(UnitStat.Health, -2);
            var lying = ChestItemUtility.MakeItem(item, game.Room.pickableItemsContainer, game.Hero.Feet);
            game.Run(.1f);
            game.Press(Key.E);
            Assert.That(lying.Exists, Is.False, item.Id);
            game.Press(Key.Digit1);
            game.Run(.2f);
            int slot = Carried.allItems.FindIndex(slot => slot.isOccupied);
            if (item is UsableItemData usable) Assert.That(slot >= 0, Is.EqualTo(usable.isNotDestroyOfUse || NeedsSafeRoom(usable)), item.Id);
            else Assert.That(Carried.IsEquipmentSlot(slot), Is.EqualTo(item is not SellableItemData), item.Id);
            if (slot >= 0) Carried.RemoveItem(slot);
            foreach (var left in Lying) left.Object.Destroy();
            game.Hero.effectsManager.HardRemoveAllEffects(exceptGlobal: false);
            MiniMap.Instance!.ShowAll(false, debugMode: false);
        }

        static bool NeedsSafeRoom(UsableItemData item) => item.effects.Any(slot => slot.effectFactory?.effectType == SpecialEffectType.SafeRoomTeleport);
    }

    [Test]
    public void Every_monster_list_answers_every_kind_of_point()
    {
        var points = Template.Below("Spawn").Select(point => point.Get<MonsterSpawnPoint>()!).ToList();
        foreach (var zone in Zones)
            foreach (var list in zone.zonePossibleMonsters)
                Assert.That(points.Where(point => !list.zonePossibleMonsters.Any(foe => point.Admits(foe.Get<UnitEnemy>()!))), Is.Empty, zone.name);
    }
}
