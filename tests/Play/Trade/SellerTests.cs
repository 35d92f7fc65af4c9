public sealed class SellerTests : LootTest
{
    private bool IsShopShown => game.Screens.currentActiveelement == UIShop.Screen;

    private OpeningStore Approach(string name)
    {
        var store = Put<OpeningStore>("Sellers/" + name, Middle);
        StandAt(Middle - new Vector2(0, .8f));
        game.Run(.2f);
        return store;
    }

    [TestCase("Kiosk", 0, "Open1", ShopCurrency.Investigate)]
    [TestCase("Kiosk", 1, "Open2", ShopCurrency.Investigate)]
    [TestCase("Kiosk", 2, "Open3", ShopCurrency.Investigate)]
    [TestCase("Kiosk", 7, "Open1", ShopCurrency.Investigate)]
    [TestCase("Pawnshop", 0, "Open", ShopCurrency.Money)]
    public void The_shop_shows_a_second_after_the_opening_and_at_once_from_then_on(string name, int level, string clip, ShopCurrency currency)
    {
        var store = Approach(name);
        (store as MarrowickStore)?.openStoreLevelAnim = level;
        game.Press(Key.E);
        Assert.That((store.store.clip, game.IsPlayable), Is.EqualTo((clip, false)));
        store.OpenStore(() => Assert.Fail("a second use during the opening"));
        game.Run(store.store.SecondsOf(clip) + .85f);
        Assert.That(IsShopShown, Is.False);
        game.RunUntil(() => IsShopShown, within: .3f);
        Assert.That(Shop.currentProperty!.currency, Is.EqualTo(currency));
        Assert.That(Shop.getShopItems, Has.Length.AtLeast(5));
        Assert.That(new[] { Shop.currentProperty.portret, Shop.currentProperty.background }.Select(Sprites.Find), Has.None.Null);

        game.Run(.3f);
        game.Press(Key.Escape);
        game.AwaitPlay().Run(.3f);
        store.SetDamage(new() { value = 1 }, Middle);
        game.Run(1);
        game.Press(Key.E);
        Assert.That(IsShopShown);
    }

    [Test]
    public void A_shut_store_that_is_shot_teleports_away([Values("Kiosk", "Pawnshop")] string name)
    {
        var store = Approach(name);
        StandAt(Middle - new Vector2(3, .3f));
        game.Press(Key.RightArrow);
        game.RunUntil(() => !store.Object.isActive, within: 1);
    }

    [Test]
    public void A_store_that_goes_with_its_room_while_it_is_away_leaves_no_flash()
    {
        var store = Approach("Kiosk");
        store.SetDamage(new() { value = 1 }, Middle);
        game.RunUntil(() => !store.Object.isActive, within: 1);
        game.Run(1);
        store.Object.Destroy();
        Assert.That(game.ComesTo(() => World.FindObject("TeleportFlash") != null, within: 8), Is.False);
    }

    [Test]
    public void An_opening_that_is_cut_off_gives_the_input_back_and_leaves_the_store_open([Values("Kiosk", "Pawnshop")] string name)
    {
        var store = Approach(name);
        game.Press(Key.E);
        store.Object.SetActive(false);
        Assert.That(game.IsPlayable);
        store.Object.SetActive(true);
        game.Run(3);
        Assert.That(IsShopShown, Is.False);
        Assert.That(store.store.clip, Does.StartWith("Opened"));
        game.Press(Key.E);
        Assert.That(IsShopShown);
    }

    [Test]
    public void Whoever_reaches_for_a_store_that_has_just_vanished_keeps_the_input([Values("Kiosk", "Pawnshop")] string name)
    {
        var store = Approach(name);
        store.SetDamage(new() { value = 1 }, Middle);
        game.RunUntil(() => !store.Object.isActive, within: 1);
        game.Press(Key.E);
        Assert.That(game.IsPlayable);
    }

    [Test]
    public void A_hero_who_dies_during_the_opening_gets_no_shop()
    {
        Approach("Kiosk");
        game.Press(Key.E);
        game.Hero.Die();
        Assert.That(game.ComesTo(() => IsShopShown, within: 4), Is.False);
    }

    [Test]
    public void The_honesty_box_opens_at_once_with_kits_and_a_key()
    {
        Put<Seller>("Sellers/HonestyBox", Middle);
        StandAt(Middle - new Vector2(0, .8f));
        game.Run(.2f);
        game.Press(Key.E);
        Assert.That(IsShopShown);
        Assert.That(Shop.getShopItems.Select(item => item.Id), Is.Unique.And.SupersetOf(new[] { "AidKit_Small", "Skeleton_Key" }));
    }

    [Test]
    public void The_padlock_takes_a_skeleton_key_and_nothing_else([Values("Skeleton_Key", "Gold_Tooth")] string offered)
    {
        List<string> remarks = [];
        GameUIMessages.OnDisplayUnitText += (text, _, _) => remarks.Add(text);
        var chest = Put<ChestLock>("Chest_Locked", Middle);
        StandAt(Middle - new Vector2(0, .8f));
        game.Run(.2f);
        game.Press(Key.E);
        Assert.That(game.Screens.currentActiveelement, Is.EqualTo(GamePlayEvents.QuestInventory.Screen));
        World.Find<UIQuestInventoryWindow>()!.getInventory.TryAddItem(new(Item(offered)));
        World.Find<UIQuestInventoryWindow>()!.Activate();
        game.AwaitPlay();
        bool fits = offered == "Skeleton_Key";
        Assert.That((chest.open, chest.padlockSpriteView!.enabled), Is.EqualTo((fits, !fits)));
        Assert.That(remarks.Single().Contains("skeleton key"), Is.EqualTo(!fits), "the hero says why it stays shut");
    }
}
