public sealed class ShopTests : FreshStart
{
    [TestCase(10, 1.5f, 20, 12), TestCase(10, 1.5f, 150, 0), TestCase(7, .5f, 0, 3), TestCase(0, 1.5f, 0, 0), TestCase(65, 1.5f, 25, 73)]
    public void The_hero_pays(int value, float ratio, int discount, float price) => Assert.That(ShopPrices.Ask(value, ratio, discount), Is.EqualTo(price));

    [TestCase(10, .5f, 20, 6), TestCase(10, .5f, 0, 5), TestCase(33, .4f, 25, 16.5f)]
    public void The_hero_gets(int value, float ratio, int overcharge, float price) =>
        Assert.That(ShopPrices.Offer(value, ratio, overcharge), Is.EqualTo(price).Within(.0001f));

    [Test]
    public void A_purchase_is_paid_once_it_has_a_place_and_a_sale_pays_whole_coins()
    {
        UserProfileController.profile = new() { setting = new(), globalHeroProgress = new(), story = new() };
        Shop.currentContent = new() { sellRatio = 1.5f, buyRatio = .5f };
        var hat = new ClothesData { Id = "Hat", slotType = ItemMask.Of(InventorySlotType.Head), moneySellValue = 21, isLock = true };
        var hero = PlayerInventoryManager.GetCurrentHeroInventory();
        int worn = 0;
        hero.onEquipChange += () => worn++;
        hero.money = 62;
        Assert.That(Shop.SellItem(hat, new(4, hero), ShopCurrency.Money), Is.False, "a hat is no coat");
        Assert.That(Shop.SellItem(hat, new(3, hero), ShopCurrency.Money), Is.True);
        Assert.That((hero.money, worn, hat.isLocked), Is.EqualTo((31, 1, true)));
        Assert.That(Shop.SellItem(hero, hat, ShopCurrency.Money), Is.True);
        Assert.That((hero.money, hat.isLocked, hero.Contents()), Is.EqualTo((0, false, "1 Hat@3, 1 Hat@12")));
        Assert.That(Shop.SellItem(hero, hat, ShopCurrency.Money), Is.False);
        Shop.BuyItem(new(12, hero), ShopCurrency.Money);
        Assert.That((hero.money, hero.Contents()), Is.EqualTo((10, "1 Hat@3")));
    }

    [Test]
    public void Two_shops_of_a_zone_offer_different_things_and_nothing_for_other_heroes()
    {
        ItemsList stock = new() { items = [Things.Hat, Things.WitchHat, Things.Coat, Things.Tea] };
        ShopProperty Seller() =>
            new() { medicSlot = { conreteItem = Things.Kit }, allArtefactSlot = { itemList = [stock] }, anyArtefactSlot = { itemList = [stock] } };
        var offers = new[] { Seller().GenerateItemsForShop(), Seller().GenerateItemsForShop(), Seller().GenerateItemsForShop() };
        Assert.That(offers.Select(o => o.Length), Is.EqualTo(new[] { 3, 2, 1 }));
        Assert.That(offers.SelectMany(o => o).Where(item => item != Things.Kit), Is.Unique.And.No.Member(Things.WitchHat));
        Shop.ResetShopProperty();
        Assert.That(Seller().GenerateItemsForShop(), Has.Length.EqualTo(3));
    }
}
