/// <summary>A column that takes the height of its active children when asked.</summary>
public sealed class UIResizeElementOfContent : VerticalGroup
{
    [Established] public UiRect rectTransform => rect;

    public Vector2 Resize()
    {
        rect.height = Object.children.Where(child => child is { exists: true, isActive: true }).Sum(child => child.Get<UiRect>()?.height ?? 0);
        return rect.size;
    }
}
