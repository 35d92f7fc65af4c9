/// <summary>A line on the first screen, for a display that converts colours once more and so shows the whole game too pale.</summary>
public sealed class WarningLinearColorSpace : Component
{
    [TextId] private const int Warning = 20000;
    private const int Margin = 6, Width = 400;                      // pixels

    public required TextView warningText;

    protected override void Started() => warningText.enabled = !Display.Current.isLinear;

    [Overlay(SceneLoader.MainMenu, order: 100)]
    private static void Make(SceneObject root)
    {
        var screen = Widgets.Screen(nameof(WarningLinearColorSpace), root).Object;
        var text = Widgets.Text(screen, Margin, Margin, Width, "").Says(Warning);
        text.enabled = false;
        screen.Add(new WarningLinearColorSpace { warningText = text });
    }
}
