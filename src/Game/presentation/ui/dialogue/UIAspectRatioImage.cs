/// <summary>A picture in the middle of a square, in its own proportions.</summary>
public sealed class UIAspectRatioImage(Image image, int side) : Component
{
    public readonly Image image = image;

    /// <param name="side">Of the square, in pixels.</param>
    public static UIAspectRatioImage Make(SceneObject square, int side)
    {
        var image = Widgets.Picture(square, "", 0, 0, side, side);
        return image.Object.Add(new UIAspectRatioImage(image, side));
    }

    /// <summary>An empty name changes nothing.</summary>
    public void SetImage(string sprite)
    {
        if (sprite == "") return;
        image.sprite = sprite;
        if (image.spriteData is { } data) image.rect.size = new Vector2(data.width, data.height) * side / Math.Max(data.width, data.height) * Ui.UnitsPerPixel;
    }
}
