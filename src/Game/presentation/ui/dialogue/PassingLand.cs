/// <summary>
/// What is seen through the window of a picture, also in pause: "NAME/Sky" stands still, "NAME/Town" and "NAME/Line" pass by.
/// A picture without these has no window.
/// </summary>
public sealed class PassingLand : Component
{
    private const float TownPace = 3, LinePace = 180;               // pixels a second

    private string shown = "";

    /// <param name="picture">It lies over the land.</param>
    public void ShowBehind(string picture)
    {
        if (picture == shown) return;
        shown = picture;
        foreach (var layer in Object.children.ToArray()) layer.Destroy();
        if (Sprites.Find(picture + "/Sky") == null) return;
        Widgets.Mark(Object, picture + "/Sky", 0, 0, Spot.Middle);
        AddPassing(picture + "/Town", TownPace);
        AddPassing(picture + "/Line", LinePace);
    }

    /// <summary>Twice in a row, so that there is no gap when it begins anew.</summary>
    private void AddPassing(string sprite, float pace)
    {
        var layer = Widgets.Mark(Object, sprite, 0, 0, Spot.Middle);
        int length = layer.spriteData!.width;
        Widgets.Mark(layer.Object, sprite, length, 0);
        layer.Object.Add(new UICloudController
        {
            rcTransform = layer.rect,
            finishPosition = new Vector2(-length, 0) * Ui.UnitsPerPixel,
            speed = pace * Ui.UnitsPerPixel,
        });
    }
}
