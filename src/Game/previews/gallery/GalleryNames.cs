/// <summary>All enemies by their type, each with the name that the player reads and the file in the forge that draws it.</summary>
internal static class GalleryNames
{
    private const int Edge = 4;

    /// <summary>Makes the page, switched off, between the gallery's panels. A click shows that enemy.</summary>
    public static SceneObject Make(SceneObject screen, GalleryList list)
    {
        var page = screen.Element<Image>("Names", ground =>
        {
            ground.sprite = "Ui/Case";
            ground.rect.Span(GalleryList.Width, 0, GalleryChoices.Width, Theme.HintsHeight);
        }).Object;
        var rows = Widgets.Scrolling(page, Edge).content.Object;
        foreach (var enemy in list.all.Where(e => e.Alias != "")) Widgets.Row(rows, enemy.Title, () => list.Choose(enemy), enemy.Alias, Theme.Quiet);
        page.SetActive(false);
        return page;
    }
}
