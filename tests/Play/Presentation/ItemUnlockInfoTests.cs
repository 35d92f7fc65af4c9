public sealed class ItemUnlockInfoTests : StageTests
{
    [Test]
    public void A_locked_item_is_grey_and_nameless_until_it_is_unlocked()
    {
        var window = ItemUnlockInfoWindow.Make(Widgets.Screen("Board").Object, 0, 0);
        var gun = DataBaseManager.GetItem("Elephant_Gun")!;
        window.ShowItemInfo(gun);
        Assert.That((window.nameItem.text, window.description.text, window.icoItem.material), Is.EqualTo(("", "Not found yet.", Graphic.Grey)));
        gun.Unlock();
        window.ShowItemInfo(gun);
        Assert.That((window.nameItem.text, window.icoItem.material), Is.EqualTo(("Elephant gun", (string?)null)));
        Assert.That(window.description.text, Does.StartWith("The colonel"));
        window.ShowItemInfo(new() { nameId = gun.nameId, descriptionId = gun.descriptionId });
        Assert.That(window.icoItem.enabled, Is.False);
    }
}
