namespace Engine;

/// <summary>A line through a list of points, for ropes, rays and lightning.</summary>
public sealed class LineView : View
{
    /// <summary>In units from the object.</summary>
    public readonly List<Vector2> points = [];

    /// <summary>In units; at least one pixel.</summary>
    public float width = 1f / PixelGrid.PixelsPerUnit;

    /// <summary>Sets the line to run between two world positions.</summary>
    public void Span(Vector2 from, Vector2 to)
    {
        points.Clear();
        points.Add(Object.ToLocal(from));
        points.Add(Object.ToLocal(to));
    }
}
