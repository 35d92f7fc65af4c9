public sealed class StockTests : StationTest
{
    /// <summary>The best weapon is there from the first visit, to save for.</summary>
    [Test]
    public void Both_shops_are_full_at_each_visit([Range(ZonesList.Prologue, LastChapter - 1)] int afterChapter)
    {
        Enter(afterChapter, Station.LitKey);
        Shop.DealGoods();
        string[] money = Offers(Part<YellowKing>()), evidence = Offers(Part<MarrowickSeller>());
        Assert.That((money.Length, evidence.Length), Is.EqualTo((8, 8)));
        Assert.That(money, Does.Contain("Trench_Gun"));

        static string[] Offers(Seller seller) => Array.ConvertAll(seller.property.GenerateItemsForShop(), item => item.Id);
    }
}
