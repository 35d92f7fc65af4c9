/// <summary>Raises an event when an interactable button is pressed with the first pointer button, before the release.</summary>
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
