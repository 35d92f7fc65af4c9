/// <summary>Tells a sideways swipe of the finger or the mouse from a tap.</summary>
public sealed class UITouchSwipeSelectHero : Component
{
    /// <summary>Percent of the screen: how far a swipe may stray up or down, and how long it must be.</summary>
    public float percentBorder = 20, percentMinLenght = 8;
    public bool isActive;

    private bool isPresed;
    private Vector2 startPosition;

    public event Action? OnLeft, OnRight;

    protected override void Enabled() => isPresed = false;

    protected override void Frame()
    {
        isPresed &= isActive;                                       // a press that left the screen is no start of a swipe
        if (!isActive) return;
        if (Devices.WasPressed(PointerButton.Left))
        {
            isPresed = true;
            startPosition = Ui.pointer;
        }
        if (!isPresed || !Devices.WasReleased(PointerButton.Left)) return;
        isPresed = false;
        var way = (Ui.pointer - startPosition) * 100 / Ui.size;
        if (way.Length() < percentMinLenght || MathF.Abs(way.Y) > percentBorder) return;
        (way.X < 0 ? OnLeft : OnRight)?.Invoke();
    }
}
