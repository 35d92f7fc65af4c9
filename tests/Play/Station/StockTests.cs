public sealed class StockTests : StationTest
{
    /// <summary>Dear clothes would only take the place of what a purse can pay on the first visits.</summary>
    [TestCase(ZonesList.Prologue, false), TestCase(1, false), TestCase(2, true), TestCase(LastChapter, true)]
    public void The_pawnshop_has_the_dearest_clothes_from_the_fourth_visit_on(int afterChapter, bool isThere)
    {
        Enter(afterChapter, Station.LitKey);
        var clothes = Part<YellowKing>().property.allArtefactSlot.GetAllItems().ConvertAll(item => item.Id);
        Assert.That(clothes, Does.Contain("Running_Shoes"));
        Assert.That(clothes.Contains("Seal_Skin"), Is.EqualTo(isThere));
    }
}
