namespace Engine;

/// <summary>Helpers that place elements in art pixels, with y counted downwards.</summary>
public sealed partial class UiRect
{
    /// <summary>The pixels that it covers, counted from the picture's upper left corner.</summary>
    public Rectangle area => UiPen.AreaOf(this);

    /// <summary>Puts the upper left corner at a distance from a point of the parent.</summary>
    /// <param name="from">The parent's upper left corner if left out.</param>
    public UiRect Put(float x, float y, float width, float height, Vector2? from = null)
    {
        lowerLeftAnchor = upperRightAnchor = from ?? Spot.UpperLeft;
        extraSize = new Vector2(width, height) * Ui.UnitsPerPixel;
        anchoredPosition = new Vector2(x + width * hinge.X, -y - height * (1 - hinge.Y)) * Ui.UnitsPerPixel;
        return this;
    }

    /// <summary>Spans the parent but for these distances from its edges.</summary>
    public UiRect Span(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        lowerLeftAnchor = Vector2.Zero;
        upperRightAnchor = Vector2.One;
        extraSize = -new Vector2(left + right, top + bottom) * Ui.UnitsPerPixel;
        anchoredPosition = new Vector2(left - (left + right) * hinge.X, bottom - (top + bottom) * hinge.Y) * Ui.UnitsPerPixel;
        return this;
    }
}

public static class UiBuilding
{
    /// <summary>Adds a child element; its parts are built before any of its hooks run.</summary>
    public static SceneObject Element(this SceneObject parent, string name, Action<UiRect> build) =>
        parent.Child(name, child => build(child.Add(new UiRect())));

    /// <summary>Adds a child element with one main part, and returns that part.</summary>
    public static T Element<T>(this SceneObject parent, string name, Action<T> build) where T : UiPart, new() =>
        parent.Child(name, child => build(child.Add<T>())).Get<T>()!;
}
