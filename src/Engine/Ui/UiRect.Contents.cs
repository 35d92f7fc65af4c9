namespace Engine;

/// <summary>The element's parts, its preferred size and its layout.</summary>
public sealed partial class UiRect
{
    internal readonly List<Graphic> graphics = [];
    private readonly List<IMeasured> measured = [];
    private readonly List<Arranger> arrangers = [];
    internal Canvas? canvas;
    internal GroupOpacity? group;
    internal ClipArea? clip;
    internal bool isDue;

    /// <summary>True when the element has a canvas that is drawn above its parent's.</summary>
    internal bool isLayer => canvas is { order: > 0, isRemoved: false };

    /// <summary>Returns the preferred length along an axis (0 is horizontal, 1 vertical); null when no part has one.</summary>
    public float? Wanted(int axis)
    {
        Ui.Arrange();
        return Wish(axis);
    }

    internal float? Wish(int axis)
    {
        float? most = null;
        foreach (var part in measured)
        {
            if (part is Component { isRemoved: true } or Component { enabled: false } || part.Wish(axis) is not { } wish) continue;
            if (part is LayoutWish) return wish;
            most = Math.Max(most ?? 0, wish);
        }
        return most;
    }

    internal float Stretch(int axis)
    {
        foreach (var part in measured) if (part is LayoutWish { isRemoved: false } wish) return axis == 0 ? wish.stretchX : wish.stretchY;
        return 0;
    }

    private bool arranges
    {
        get
        {
            foreach (var arranger in arrangers) if (arranger is { isRemoved: false, enabled: true }) return true;
            return false;
        }
    }

    internal void Join(UiPart part)
    {
        if (part is Graphic graphic) graphics.Add(graphic);
        if (part is IMeasured measure) measured.Add(measure);
        if (part is SizeFitter or AspectKeeper) arrangers.Insert(0, (Arranger)part);        // the own size comes before that of the children
        else if (part is Arranger arranger) arrangers.Add(arranger);
        if (part is Canvas screen) canvas = screen;
        if (part is GroupOpacity share) group = share;
        if (part is ClipArea area) clip = area;
        MarkContent();
    }

    /// <summary>Marks the preferred size as stale, so that the outermost group that depends on it is arranged again.</summary>
    internal void MarkContent()
    {
        var top = arranges ? this : null;
        for (var at = parent; at is { arranges: true }; at = at.parent) top = at;
        if (top != null) Ui.MarkDue(top);
    }

    internal void ChildrenChanged()
    {
        AskToSettle();
        MarkContent();
    }

    /// <summary>Arranges all widths, then all heights, because a text's height depends on its width.</summary>
    internal void ArrangeAll()
    {
        Arrange(0);
        Arrange(1);
    }

    private void Arrange(int axis)
    {
        foreach (var arranger in arrangers) if (arranger is { isRemoved: false, enabled: true }) arranger.Arrange(axis);
        isDue = false;
        for (int i = 0; i < Object.children.Count; i++)
            if (Object.children[i] is { isActive: true, exists: true, rect: { } rect }) rect.Arrange(axis);
    }

    internal float Length(int axis)
    {
        Settle();
        return axis == 0 ? ownSize.X : ownSize.Y;
    }

    /// <summary>Sets one length, whatever the anchors span.</summary>
    internal void SetLength(int axis, float length)
    {
        if (Length(axis) == length) return;
        var span = room * (upper - lower);
        Set(ref extra, axis == 0 ? new(length - span.X, extra.Y) : new(extra.X, length - span.Y));
    }

    /// <summary>Positions the element in its group, at a distance from the group's left or upper edge.</summary>
    internal void PutInGroup(int axis, float from)
    {
        float length = Length(axis), to = axis == 0 ? from + length * hinge.X : -from - length * (1 - hinge.Y);
        float edge = axis;                                          // left is 0, top is 1
        if (axis == 0)
        {
            Set(ref lower, new(edge, lower.Y));
            Set(ref upper, new(edge, upper.Y));
            SetLength(axis, length);
            anchoredPosition = new(to, place.Y);
        }
        else
        {
            Set(ref lower, new(lower.X, edge));
            Set(ref upper, new(upper.X, edge));
            SetLength(axis, length);
            anchoredPosition = new(place.X, to);
        }
    }
}
