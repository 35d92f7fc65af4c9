/// <summary>Where a decoration lies between floor and wall.</summary>
internal enum DecorationLayer { FloorStain, LargeOnFloor, SmallOnFloor, WallStain, Wall }

/// <summary>A picture that becomes part of the room's own.</summary>
/// <param name="At">The position of its pivot, relative to the room's origin.</param>
/// <param name="Within">The tiles to which it is clipped.</param>
internal sealed record Decoration(
    DecorationLayer Layer, string Sprite, Vector2 At, Posture Posture, float Mirror = Decoration.AsBelow, Rectangle? Within = null)
{
    public const float AsBelow = -1;

    /// <summary>What it covers, from the room's origin.</summary>
    public Bounds Bounds { get; } = BoundsOf(Sprite, At, Posture);

    public static Bounds BoundsOf(string sprite, Vector2 at, Posture posture = default)
    {
        if (Sprites.Find(sprite) is not { } data) return new(at, at);
        var frame = posture.Frame(data);
        return new(at + new Vector2(frame.Left, -frame.Bottom) / PixelGrid.PixelsPerUnit, at + new Vector2(frame.Right, -frame.Top) / PixelGrid.PixelsPerUnit);
    }
}
