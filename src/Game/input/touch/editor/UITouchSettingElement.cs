/// <summary>A control of the layout editor that can be dragged. Its place is counted in percent of its parent, from the lower left corner.</summary>
public sealed class UITouchSettingElement : Component, IPressNotice, IDragNotice
{
    private const float Percent = .01f, Whole = 100, LeastShare = .25f;

    /// <summary>A stick's area, which is held against an edge of the picture.</summary>
    public bool isBorder;

    /// <summary>Its place is that of its left side, so it is held against the right edge.</summary>
    public bool isLeft;

    /// <summary>The knob of a stick; a sibling.</summary>
    public UiRect? stick;

    /// <summary>The picture of a button, which stays wholly in sight, as it does in play.</summary>
    public UiRect? ring;

    private Vector2 offset, startPointerDownPos, rootSize;
    private bool isDrag;
    private UiRect? _rootRect;

    public UiRect rect => Get<UiRect>()!;

    public Vector2 getPercent => isBorder ? rect.anchoredPosition / cof : Vector2.Clamp(rect.anchoredPosition / cof, Vector2.Zero, new(Whole));

    public Vector2 getStickPercent => stick == null ? Vector2.Zero : stick.anchoredPosition / cof;

    private UiRect rootRect => _rootRect ??= Object.parent!.Get<UiRect>()!;

    /// <summary>One percent of the parent, in units.</summary>
    private Vector2 cof => new(cofX, cofY);
    private float cofX => rootRect.width * Percent;
    private float cofY => rootRect.height * Percent;

    public void SetPosition(Vector2 percent)
    {
        rootSize = rootRect.size;
        if (isBorder) rect.size = TouchStickControl.AreaSize * cof;
        rect.anchoredPosition = Bordered(percent * cof);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left) return;
        isDrag = false;
        startPointerDownPos = pointer.place;
    }

    public void OnPointerUp(PointerEvent pointer) { }

    public void OnDragBegin(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Right) return;
        if (!isDrag) offset = startPointerDownPos - rect.anchoredPosition - (ring?.anchoredPosition ?? Vector2.Zero);
        isDrag = true;
        rect.anchoredPosition = Bordered(pointer.place - offset);
    }

    public void OnDragEnd(PointerEvent pointer) => isDrag = false;

    protected override void LateFrame()
    {
        if (rootSize != rootRect.size && rootSize != Vector2.Zero) SetPosition(rect.anchoredPosition / rootSize / Percent);
        if (!isDrag && !isBorder) SetPosition(getPercent);
        ring?.anchoredPosition = TouchControl.Inside(rect.anchoredPosition, ring.size, rootRect.size) - rect.anchoredPosition;
    }

    /// <summary>At least a quarter of an area stays in the picture, and it never leaves its edges.</summary>
    private Vector2 Bordered(Vector2 place)
    {
        if (!isBorder) return place;
        var size = rect.size;
        float depth = Math.Clamp(isLeft ? rootRect.width - place.X : place.X, size.X * LeastShare, size.X);
        return new(isLeft ? rootRect.width - depth : depth, Math.Clamp(place.Y, size.Y * LeastShare, size.Y));
    }
}
