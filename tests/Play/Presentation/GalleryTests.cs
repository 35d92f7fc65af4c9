/// <summary>The gallery of all art answers the mouse.</summary>
public sealed class GalleryTests
{
    [Test]
    public void A_click_on_a_folder_opens_it()
    {
        using var game = new TestGame(new() { gallery = true });
        game.Run(.1f);
        var folders = World.Find<GalleryList>()!.Object.GetBelow<ScrollView>()!;
        folders.positionY = 1;
        game.Run(.1f);
        var folder = folders.content.Object.GetAllBelow<Button>()[1];
        string name = Widgets.LabelOf(folder).text;
        Assert.That(folder.isOpen, Is.False);
        Hands.MoveTo(SeenInterface.PlaceOf(folder.rect));
        Hands.Press(PointerButton.Left);
        game.Run(.1f);
        Assert.That(folders.content.Object.GetAllBelow<Button>().Single(row => Widgets.LabelOf(row).text == name).isOpen);
    }
}
