/// <summary>Scrolls a list so that the entry which the keys select is visible. One that the pointer selects stays below it, or a click would miss it.</summary>
public sealed class UIInputScrollFocusHelper : Component
{
    private const float fixOffsetPadding = 10;                      // units

    public ScrollView? scrollRect;

    /// <summary>Shown while the selection is in this list.</summary>
    public Image? indecatorSelectScrollRect;

    /// <summary>Scroll speed, in full lengths per real second.</summary>
    public float moveSpeed = 10;

    /// <summary>The distance from the target at which scrolling stops.</summary>
    public float cof = .001f;

    private float paddingUp, paddingDown, targetPos;
    private bool isMove;

    public void CheckSelectedObject(SceneObject? selected)
    {
        bool isInside = selected != null && selected.parent == scrollRect?.content.Object;
        if (isInside && selected!.Get<UiRect>() is { } entry && !ScrollView.IsTouched(entry)) MoveTo(entry);
        indecatorSelectScrollRect?.enabled = isInside;
    }

    /// <summary>Returns the scroll position (1 is the top) that shows an entry whole, or null when it is already visible.</summary>
    /// <param name="top">The entry's offset from the top of the content; all lengths are in units.</param>
    /// <param name="scrolled">How far the content has been moved up.</param>
    internal static float? PositionFor(float top, float height, float content, float view, float scrolled, float above, float below)
    {
        if (content - view <= 0) return null;
        float? wanted = top < scrolled ? top - above : top + height > scrolled + view ? top + height - view + below : null;
        return wanted is { } to ? Math.Clamp(1 - to / (content - view), 0, 1) : null;
    }

    protected override void Enabled()
    {
        scrollRect ??= Get<ScrollView>();
        if (scrollRect?.content.Object.Get<Group>() is { padding: var edges })
        {
            paddingUp = edges.top + fixOffsetPadding;
            paddingDown = edges.bottom + fixOffsetPadding;
        }
        EventSystemSelectController.OnChangedSelect += CheckSelectedObject;
        CheckSelectedObject(Selection.Current);
        indecatorSelectScrollRect?.enabled = false;
    }

    protected override void Disabled() => EventSystemSelectController.OnChangedSelect -= CheckSelectedObject;

    protected override void Frame()
    {
        if (!isMove || scrollRect is not { } list) return;
        float left = targetPos - list.positionY, step = moveSpeed * Clock.frameDelta;
        list.positionY += Math.Clamp(left, -step, step);
        isMove = MathF.Abs(targetPos - list.positionY) > cof;
    }

    private void MoveTo(UiRect entry)
    {
        var (contentRectTransform, scrollRectTransform) = (scrollRect!.content, scrollRect.view);
        float top = MathF.Abs(entry.anchoredPosition.Y) - entry.height * (1 - entry.pivot.Y);
        if (PositionFor(top, entry.height, contentRectTransform.height, scrollRectTransform.height,
            (1 - scrollRect.positionY) * scrollRect.hidden.Y, paddingUp, paddingDown) is not { } target) return;
        targetPos = target;
        isMove = true;
    }
}
