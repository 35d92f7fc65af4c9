/// <summary>Tells when a usable button is pressed down with the first pointer button, before it is let go.</summary>
public sealed class ItemActionButton : Component, IPressNotice
{
    public Button? button;

    public event Action pressed = delegate { };

    void IPressNotice.OnPointerDown(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left && button is { isUsable: true }) pressed();
    }

    void IPressNotice.OnPointerUp(PointerEvent pointer) { }
}
