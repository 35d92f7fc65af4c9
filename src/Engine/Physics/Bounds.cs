namespace Engine;

/// <summary>An axis-aligned box in the world.</summary>
public readonly record struct Bounds(Vector2 min, Vector2 max)
{
    public Vector2 center => (min + max) / 2;
    public Vector2 size => max - min;

    public bool Contains(Vector2 point) => point.X >= min.X && point.X <= max.X && point.Y >= min.Y && point.Y <= max.Y;

    public bool Overlaps(Bounds other) => min.X <= other.max.X && max.X >= other.min.X && min.Y <= other.max.Y && max.Y >= other.min.Y;

    public Bounds With(Bounds other) => new(Vector2.Min(min, other.min), Vector2.Max(max, other.max));

    public Bounds Grown(float by) => new(min - new Vector2(by), max + new Vector2(by));

    public Bounds Moved(Vector2 by) => new(min + by, max + by);
}
