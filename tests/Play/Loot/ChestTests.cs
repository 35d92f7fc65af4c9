using GamePlayEvents;
using ZoneGeneration;

/// <summary>Chests and furniture: what the zone puts into them, and how it comes out.</summary>
public sealed class ChestTests : LootTest
{
    private static ZoneConfig Marsh => Resources.Load<ZoneConfig>(ZoneConfig.PathOf("Marsh_Detective_2"))!;

    private ZoneFiller Filler(ZoneConfig? zone = null) => new(zone ?? Marsh, [game.Room]);

    private List<Chest> PutMany(string prop, int count) => [.. Enumerable.Range(0, count).Select(_ => Put<Chest>(prop, Middle))];

    [TestCase("Chest_Common"), TestCase("Chest_Rare"), TestCase("Chest_Epic"), TestCase("Desk"), TestCase("Coffin"), TestCase("Pack")]
    [TestCase("Locker"), TestCase("Urn")]
    public void It_opens_to_the_use_key_and_pays_once(string prop)
    {
        var chest = Put<Chest>(prop, Middle);
        chest.moneyAmount = 70;
        chest.intelligenceAmount = 9;
        chest.additionalItems = [Item("TNT"), Item("Coffee")];
        StandAt(Middle - new Vector2(0, .8f));
        game.Run(.1f);
        string shut = chest.Get<SpriteView>()!.sprite;

        game.Press(Key.E);
        game.Run(.5f);
        Assert.That(chest.Get<SpriteView>()!.sprite, Is.Not.EqualTo(shut));
        Assert.That(Lying.Select(NameOf), Is.EqualTo(new[] { "70 Money", "9 Intelligence", "TNT", "Coffee" }));

        for (int i = 0; i < 6; i++)
        {
            if (Lying is [var next, ..]) StandAt(Middle + .9f * Vector2.Normalize(next.position - Middle));
            game.Run(.1f);
            game.Press(Key.E);
            game.Run(.1f);
        }
        chest.Use(game.Hero);
        Assert.That(Lying, Is.Empty);
        Assert.That((Carried.money, Carried.investigate), Is.EqualTo((70, 9)));
        Assert.That(Carried.usableItems.Select(slot => slot.item?.data.Id).OfType<string>(), Is.EqualTo(new[] { "TNT", "Coffee" }));
    }

    [Test]
    public void Loot_lands_around_the_chest_itself_and_the_emptied_chest_goes_dark()
    {
        var chest = Put<Chest>("Chest_Common", Middle);
        chest.additionalItems = [Item("TNT"), Item("Coffee"), Item("Splint")];
        chest.Open();
        game.Run(.5f);
        Assert.That(Lying.Select(thing => Vector2.Distance(thing.position, Middle)), Is.All.InRange(.47f, .78f));
        Assert.That(chest.Get<LightSource>()!.enabled);
        game.Run(1);
        Assert.That(chest.Get<LightSource>()!.enabled, Is.False);
    }

    [Test]
    public void Treasure_glints_while_the_hero_is_near_and_until_it_is_lifted()
    {
        var chest = Put<Chest>("Chest_Common", Middle);
        bool GlintsAt(float distance)
        {
            StandAt(Middle - new Vector2(0, distance));
            game.Run(1.5f);
            return chest.Get<Particles>()!.motes.Count > 0;
        }
        Assert.That((bool[])[GlintsAt(3), GlintsAt(1), GlintsAt(3), GlintsAt(1)], Is.EqualTo((bool[])[false, true, false, true]));
        chest.Open();
        game.Run(1.5f);
        Assert.That(GlintsAt(1), Is.False);
    }

    [Test]
    public void In_a_corner_with_the_hero_before_it_loot_fans_out_and_no_text_covers_it()
    {
        var corner = game.Room.Object.position + new Vector2(game.Room.roomRect.xMax - 1, game.Room.roomRect.y + 1);
        var chest = Put<Chest>("Chest_Common", corner);
        chest.moneyAmount = 75;
        chest.additionalItems = [.. Enumerable.Repeat(Item("Coffee"), 4)];
        StandAt(corner - new Vector2(0, .7f));
        game.Run(.1f);
        chest.Open();
        game.Run(.5f);
        foreach (var thing in Lying)
        {
            Assert.That(Lying.Where(other => other != thing).Min(other => Vector2.Distance(other.position, thing.position)), Is.GreaterThan(.3f));
            Assert.That(Physics.OverlapCircle(thing.position, .25f, new Collider[1], LayerMask.Of(Layers.Wall), triggers: false), Is.Zero);
        }
        var straightBehind = Lying.Where(thing => thing.position.Y > corner.Y && MathF.Abs(thing.position.X - corner.X) < .1f);
        Assert.That(straightBehind.Select(thing => thing.position.Y - corner.Y), Is.All.GreaterThan(.9f), "half hidden by the lid");

        var text = Vector2.Zero;
        GameUIMessages.OnDisplayBubbleText += (_, place) => text = place;
        Lying.MinBy(thing => thing.position.Y)!.Use(game.Hero);
        game.Step();
        Assert.That(Lying.Select(thing => (text - thing.position).Y), Has.None.InRange(-.5f, .3f));
    }

    [Test]
    public void An_overfull_chest_tells_of_each_thing_that_found_no_place()
    {
        var chest = Put<Chest>("Desk", Middle);
        chest.additionalItems = [.. Enumerable.Repeat(Item("Coffee"), 51)];
        chest.Open();
        Assert.That(game.Logged.Count(line => line == $"В сундуке {chest.Object.name} есть пустой предмет в списке."), Is.EqualTo(2));
    }

    [Test]
    public void Ten_thousand_opened_chests_follow_the_table()
    {
        const int Zones = 1000, Common = 6, Rare = 3, Epic = 1;
        var found = new Dictionary<string, int>();
        for (int zone = 0; zone < Zones; zone++)
        {
            var places = Enumerable.Range(0, Common + Rare + Epic).Select(i => Put<RandomChest>("RandomChest", new(2 * i + 2, 4))).ToList();
            var filler = Filler();
            filler.GenerateQuestItems();
            filler.GenerateZoneMoney();
            var chests = game.Room.GetAllChests();
            foreach (var chest in chests) chest.Open();

            Assert.That(Enum.GetValues<ChestType>().Select(type => chests.Count(chest => chest.type == type)), Is.EqualTo(new[] { 0, Common, Rare, Epic }));
            Assert.That(Lying.OfType<Money>().Sum(pile => pile.amount),
                Is.EqualTo(chests.Sum(chest => chest.moneyAmount)).And.AtLeast(.9f * Marsh.moneyAmount.min));
            Assert.That(Lying.OfType<Intelligence>().Sum(pile => pile.amount),
                Is.EqualTo(chests.Sum(chest => chest.intelligenceAmount)).And.AtLeast(.9f * Marsh.intelligenceAmount.min));
            foreach (var thing in Lying.Where(lying => lying is not PickablePile).Select(NameOf)) found[thing] = found.GetValueOrDefault(thing) + 1;
            foreach (var used in (Component[])[.. places, .. chests, .. Lying]) used.Object.Destroy();
            game.Step();
        }

        var each = new Dictionary<string, float>
        {
            ["AidKit_Small"] = Common * .25f * .6f,
            ["Bandage"] = Common * .25f * .4f,
            ["AidKit_Medium"] = Rare * .25f,
            ["AidKit_Big"] = Epic * .25f,
        };
        foreach (var (type, slots) in new[]
        {
            (ChestType.CommonChest, Common * 1.15f + Rare * .25f),
            (ChestType.RareChest, Rare + Epic * .6f),
            (ChestType.EpicChest, Epic),
        })
        {
            var pool = Marsh.zoneChestProps.GetCommonItemsOfType(type).FindAll(item => !item.isLock);
            foreach (var item in pool) each[item.Id] = each.GetValueOrDefault(item.Id) + slots / pool.Count;
        }
        Assert.That(found.Keys, Is.EquivalentTo(each.Keys));
        foreach (var (key, share) in each) Assert.That(found[key], Is.EqualTo(share * Zones).Within(4 * MathF.Sqrt(share * Zones)), key);
    }

    [Test]
    public void Each_thing_comes_once_before_any_comes_again_and_what_the_hero_carries_comes_last()
    {
        UserProfileController.profile!.story = new() { inventory = new() { items = [new() { index = 12, itemId = "Coffee", amount = 1, isOpen = true }] } };
        var zone = new ZoneConfig { pathRoomsRange = default, extraRoomsRange = default, secretRoomsRange = default, rooms = [] };
        zone.zoneChestProps.commonChest.itemLists = [new() { items = [Item("Coffee"), Item("Splint"), Item("Grenade"), Item("Ash Shirt")] }];
        var chests = PutMany("Chest_Common", 60);
        foreach (var chest in chests) chest.additionalSlotsSetting = [new(0, ChestType.CommonChest), new(100, ChestType.CommonChest)];

        Filler(zone).RandomizeSlotsInChests(chests, new() { items = [new() { item = Item("Grenade"), amount = 2 }] });

        string[] given = [.. chests.SelectMany(chest => chest.additionalItems).Select(item => item.Id)];
        Assert.That(chests.Select(chest => chest.currentSlotsSetting.Length), Is.All.EqualTo(1));
        Assert.That(given[..2], Is.EquivalentTo(new[] { "Splint", "Grenade" }));
        Assert.That(given.Distinct(), Is.EquivalentTo(new[] { "Splint", "Grenade", "Coffee" }));
        Assert.That(given.Count(key => key == "Grenade"), Is.EqualTo(1 + 2));
    }

    [Test]
    public void Every_piece_of_furniture_gets_one_before_any_gets_a_second()
    {
        var desks = PutMany("Desk", 5);
        var zone = new ZoneConfig { pathRoomsRange = default, extraRoomsRange = default, secretRoomsRange = default, rooms = [] };
        zone.zoneChestProps.furnitureGeneralItems = new() { items = [new() { item = Item("Coffee"), minAmount = 7, maxAmount = 8 }] };
        var limits = Filler(zone).FillFurnitureLoot();
        Assert.That(desks.Select(desk => desk.additionalItems.Count), Is.EquivalentTo(new[] { 1, 1, 1, 2, 2 }));
        Assert.That(limits.items.Single().amount, Is.EqualTo(1));
    }

    [Test]
    public void More_than_half_of_the_furniture_holds_one_of_the_small_things_that_lie_nowhere_else()
    {
        var desks = PutMany("Desk", 300);
        Filler().RandomizeSlotsInChests(desks, new());
        Assert.That(desks.Count(desk => desk.additionalItems.Count == 1), Is.GreaterThan(desks.Count / 2));
    }

    /// <summary>A second one would fill the other weapon slot, and with it the way back to the revolver.</summary>
    [Test]
    public void The_Detectives_first_zone_holds_one_gun_however_many_chests_it_has()
    {
        var chests = PutMany("Chest_Common", 30);
        var filler = Filler(Resources.Load<ZoneConfig>(ZoneConfig.PathOf("Mansion_Detective_prolog"))!);
        filler.RandomizeSlotsInChests(chests, filler.FillFurnitureLoot());
        Assert.That(chests.SelectMany(chest => chest.additionalItems).OfType<WeaponData>().Count(), Is.EqualTo(1));
    }

    [TestCase("Chest_Rare", new[] { .1f, .2f, .4f, .5f }), TestCase("Chest_Common", new[] { .1f, .3f, .3f, .6f })]
    public void Some_of_the_chests_share_the_money_and_get_more_where_a_kind_is_missing(string only, float[] weights)
    {
        var chests = PutMany(only, 7);
        var filler = Filler();
        filler.GenerateZoneMoney();
        Assert.That(Enum.GetValues<ChestType>().Select(type => filler.chestTypeWeight[type]), Is.EqualTo(weights).Within(.001f));
        Assert.That(chests.Count(chest => chest.moneyAmount > 0), Is.InRange(3, 6));
    }

    [Test]
    public void A_locked_thing_comes_out_of_a_group_but_not_out_of_a_slot()
    {
        static PickableItemListPosition[] Only(string key) => [new() { item = Item(key), probability = 100 }];
        var chest = Put<Chest>("Desk", Middle);
        chest.itemSlots = [new() { probability = 100, itemList = new() { items = Only("Ash Shirt") } }, new() { probability = 100 }];
        chest.itemGroups = [new() { items = Only("Ash Pants") }, new() { probability = 0, items = Only("Coffee") }];
        chest.InitLoot();
        Assert.That(chest.additionalItems, Is.EqualTo(new[] { Item("Ash Pants") }));
        ExpectError("A slot of Desk");
    }

    [Test]
    public void A_chest_that_was_open_in_the_save_gives_nothing()
    {
        var chest = Put<Chest>("Chest_Common", Middle);
        chest.moneyAmount = 10;
        chest.isOpenFake = true;
        chest.openedEvents = [new ItemsDropEvent { money = 5 }];
        game.Step();
        chest.Use(game.Hero);
        Assert.That((chest.isActivate, Lying.Count), Is.EqualTo((true, 0)));
    }

    [TestCaseSource(typeof(ContentNames), nameof(ContentNames.ZonesWithAnEnd))]
    public void The_same_seed_fills_a_zone_alike_and_leaves_no_placeholder(string zone)
    {
        string[] Contents(int chance)
        {
            game.Dispose();
            game = new TestGame(new() { zone = zone, seed = 7 }, chance).AwaitPlay();
            Assert.That(game.Zone.roomCatalog.SelectMany(room => room.GetAllRandomChests()).Where(chest => chest.Object.isActive), Is.Empty);
            return [.. game.Zone.roomCatalog.SelectMany(room => room.GetAllChests())
                .Select(chest => $"{chest.type} {chest.moneyAmount} {chest.intelligenceAmount} {string.Join('+', chest.additionalItems)}")];
        }
        Assert.That(Contents(chance: 1), Is.EqualTo(Contents(chance: 2)).And.Some.StartWith("CommonChest"));
    }
}
