/// <summary>Forwards its element's select and deselect events.</summary>
public sealed class UISelectEventHelper : Component, ISelectNotice, IPointerNotice
{
    public event Action? OnSelectEvent, OnDeselectEvent;

    /// <summary>Pointing counts as selecting.</summary>
    public bool isCallPointerEnter;

    /// <summary>
    /// Selection and, if isCallPointerEnter is set, the pointer both end here, so listeners may
    /// hear the event twice for one element.
    /// </summary>
    public void Select() => OnSelectEvent?.Invoke();

    public void Deselect() => OnDeselectEvent?.Invoke();

    public void OnSelected() => Select();

    public void OnDeselected() => Deselect();

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (isCallPointerEnter) Select();
    }

    /// <summary>
    /// Leaving raises nothing: a select event that came from pointing has no deselect event until
    /// the element itself is deselected.
    /// </summary>
    public void OnPointerExit(PointerEvent pointer) { }
}

/// <summary>Frames its button while it is selected, and selects it when the pointer comes.</summary>
public sealed class SelectionButtonHandler : Component, ISelectNotice, IPointerNotice
{
    public Image? selectionFrame;

    public event Action? OnShow, OnHide;

    private Selectable? button;

    /// <summary>
    /// Looked up once; without a Selectable, pointing does nothing.
    /// </summary>
    protected override void Created() => button = Get<Selectable>();

    public void OnSelected()
    {
        selectionFrame?.enabled = true;
        OnShow?.Invoke();
    }

    public void OnDeselected()
    {
        selectionFrame?.enabled = false;
        OnHide?.Invoke();
    }

    /// <summary>
    /// Does not touch the frame itself, which follows through OnSelected once the button is
    /// selected.
    /// </summary>
    public void OnPointerEnter(PointerEvent pointer) => button?.SelectByPointing();

    /// <summary>
    /// The selection stays when the pointer leaves, and the frame with it, so the keys can go on
    /// from here.
    /// </summary>
    public void OnPointerExit(PointerEvent pointer) { }
}
