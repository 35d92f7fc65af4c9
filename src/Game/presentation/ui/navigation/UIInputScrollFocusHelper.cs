/// <summary>Keeps the selected entry of a scrolling list in sight.</summary>
public sealed class UIInputScrollFocusHelper : Component
{
    private const float fixOffsetPadding = 10;                      // units

    public ScrollView? scrollRect;

    /// <summary>Shown while the selection is in this list.</summary>
    public Image? indecatorSelectScrollRect;

    /// <summary>Whole ways a second of real time.</summary>
    public float moveSpeed = 10;

    /// <summary>How near to the target counts as there.</summary>
    public float cof = .001f;

    private float paddingUp, paddingDown, targetPos;
    private bool isMove;

    public void CheckSelectedObject(SceneObject? selected)
    {
        bool isInside = selected != null && selected.parent == scrollRect?.content.Object;
        if (isInside && selected!.Get<UiRect>() is { } entry) MoveTo(entry);
        indecatorSelectScrollRect?.enabled = isInside;
    }

    /// <summary>Where the list must stand, 1 at its top, so that an entry is seen whole; none when it is.</summary>
    /// <param name="top">Of the entry, from the top of the content; all lengths in units.</param>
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
            paddingUp = edges.Top + fixOffsetPadding;
            paddingDown = edges.Bottom + fixOffsetPadding;
        }
        EventSystemSelectController.OnChangedSelect += CheckSelectedObject;
        CheckSelectedObject(Selection.Current);
        indecatorSelectScrollRect?.enabled = false;
    }

    protected override void Disabled() => EventSystemSelectController.OnChangedSelect -= CheckSelectedObject;

    protected override void Frame()
    {
        if (!isMove || scrollRect is not { } list) return;
        float left = targetPos - list.positionY, step = moveSpeed * Clock.FrameDelta;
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
