/// <summary>Scales the interface by the window's height on wide screens, and by its width on all others.</summary>
public sealed class UIScaleCanvasHelper : Component
{
    private const float refRation = 1.78f;

    private int currentWidth, currentHeight;

    protected override void Frame()
    {
        if (Ui.window == new Point(currentWidth, currentHeight)) return;
        (currentWidth, currentHeight) = Ui.window;
        Ui.match = (float)currentWidth / currentHeight > refRation ? ScaleMatch.Height : ScaleMatch.Width;
    }
}
