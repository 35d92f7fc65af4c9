/// <summary>Shows a scroll view's position on the slider of its own object.</summary>
public sealed class UIScrollRectToSLider : Component
{
    public void SetRect(Vector2 rect)
    {
        if (Get<Slider>() is { } slider) slider.value = slider.isVertical ? rect.Y : rect.X;
    }
}
