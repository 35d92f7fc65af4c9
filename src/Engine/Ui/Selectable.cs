namespace Engine;

/// <summary>How a widget looks.</summary>
public enum WidgetState { Normal, Pointed, Selected, Pressed, Disabled }

/// <summary>An element that can be selected. Pointing at it selects it, so that there is one mark for mouse, keys and controller.</summary>
public class Selectable : UiPart, ISelectNotice, IPointerNotice, IPressNotice, IMoveNotice
{
    private bool usable = true, open, isPointed, isHeld;
    private WidgetState shownState;

    /// <summary>Raised when the widget should look different.</summary>
    public event Action<WidgetState> StateChanged = delegate { };

    public bool isSelectedByPointing = true;

    /// <summary>The widget's own enabled state; a group above it can disable it too.</summary>
    public bool isUsable
    {
        get
        {
            if (!usable) return false;
            for (var at = rect; at != null; at = at.parent) if (at.group is { isUsable: false, isRemoved: false }) return false;
            return true;
        }
        set { usable = value; Refresh(); }
    }

    /// <summary>Keeps the pressed look while the widget's page or list is open.</summary>
    public bool isOpen { get => open; set { open = value; Refresh(); } }

    public bool isSelected => Selection.Current == Object;

    public WidgetState state =>
        !isUsable ? WidgetState.Disabled : open || isHeld && isPointed ? WidgetState.Pressed
        : isSelected ? WidgetState.Selected : isPointed ? WidgetState.Pointed : WidgetState.Normal;

    public void Select() => Selection.Select(Object);

    /// <summary>Raises <see cref="StateChanged"/> if the look must change.</summary>
    public void Refresh()
    {
        if (state == shownState) return;
        shownState = state;
        StateChanged(shownState);
    }

    public virtual void OnSelected() => Refresh();
    public virtual void OnDeselected() => Refresh();

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        isPointed = true;
        if (isSelectedByPointing && isUsable) Select();
        Refresh();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        isPointed = false;
        Refresh();
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left || !isUsable) return;
        isHeld = true;
        Select();
        Refresh();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        isHeld = false;
        Refresh();
    }

    /// <summary>Hands the selection on to the nearest element in that direction.</summary>
    public virtual void OnMove(Point way) => FindNext(way)?.Select();

    protected override void Enabled() => Refresh();

    protected override void Disabled()
    {
        isPointed = isHeld = false;
        if (isSelected) Selection.Select(null);
    }

    /// <summary>Finds the nearest selectable in a direction; elements off that direction count as further away.</summary>
    private Selectable? FindNext(Point way)
    {
        var direction = new Vector2(way.X, way.Y);
        var from = Middle(this);
        Selectable? best = null;
        float least = float.MaxValue;
        foreach (var other in World.FindAll<Selectable>())
        {
            if (other == this || !other.isUsable || !other.isShown) continue;
            var to = Middle(other) - from;
            float ahead = Vector2.Dot(to, direction);
            if (ahead <= 0) continue;
            float cost = to.LengthSquared() / ahead;
            if (cost < least)
            {
                best = other;
                least = cost;
            }
        }
        return best;
    }

    private bool isShown
    {
        get
        {
            for (var at = rect; at != null; at = at.parent) if (at.canvas is { enabled: false } || at.group is { opacity: <= 0 }) return false;
            return true;
        }
    }

    private static Vector2 Middle(Selectable of) => of.rect.position + of.rect.size * (new Vector2(.5f) - of.rect.pivot);
}
