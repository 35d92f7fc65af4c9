/// <summary>Lets a scroll view work only while its canvas is shown.</summary>
public sealed class UISCrollRectObserver : Component
{
    public required Canvas canvas;
    public required ScrollView scrollRect;

    protected override void Frame() => scrollRect.enabled = canvas.enabled;
}
