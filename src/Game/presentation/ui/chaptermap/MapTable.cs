/// <summary>The table top on which the chapter map lies, with room for a zone's note at its right.</summary>
public static class MapTable
{
    // Pixels
    public const int Height = 312, SideLeft = 386, SideWidth = 222;
    private const int Width = SideLeft + SideWidth;

    /// <summary>Fills the screen, and returns the area in its middle.</summary>
    public static SceneObject Make(SceneObject screen)
    {
        Widgets.Cover(screen, Color.White).sprite = "Travel/Table";
        Widgets.Cover(screen, new(Theme.Ink, .45f));
        return screen.Element("Table", rect => rect.Put(-Width / 2, -(Height + Theme.HintsHeight - 1) / 2, Width, Height, Spot.Middle));
    }
}
