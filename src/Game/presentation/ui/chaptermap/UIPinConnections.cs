/// <summary>The threads between the pins of a map.</summary>
public sealed class UIPinConnections : Component
{
    private const string lineTemplate = "Travel/Thread";
    private const int LineWidth = 3;                                // pixels

    public static List<SceneObject> GetChild(SceneObject parent) => [.. parent.children];

    /// <summary>A thread is a picture that points upwards from its foot, turned towards the second pin.</summary>
    public Image ShowConnection(UIPin fromPin, UIPin toPin)
    {
        var way = toPin.place - fromPin.place;
        var line = Widgets.Picture(Object, lineTemplate, 0, 0, 0, 0);
        line.mode = ImageMode.Stretched;
        line.rect.pivot = Spot.Lower;
        line.rect.anchoredPosition = fromPin.place + fromPin.connectionIco.rect.anchoredPosition;
        line.rect.extraSize = new(LineWidth * Ui.UnitsPerPixel, way.Length());
        line.rect.turn = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
        return line;
    }

    public void DeleteAllConnections()
    {
        foreach (var line in GetChild(Object)) line.Destroy();
    }
}
