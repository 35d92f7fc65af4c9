/// <summary>Where a decoration lies between floor and wall.</summary>
internal enum DecorationLayer { FloorStain, LargeOnFloor, SmallOnFloor, WallStain, Wall }

/// <summary>A picture that becomes part of the room's own.</summary>
/// <param name="At">Of its pivot, from the room's origin.</param>
/// <param name="Within">Tiles outside of which it is cut.</param>
internal sealed record Decoration(DecorationLayer Layer, string Sprite, Vector2 At, bool FlipX, float Mirror = Decoration.AsBelow, Rectangle? Within = null)
{
    public const float AsBelow = -1;

    /// <summary>What it covers, from the room's origin.</summary>
    public Bounds Bounds { get; } = BoundsOf(Sprite, At, FlipX);

    public static Bounds BoundsOf(string sprite, Vector2 at, bool flipX = false)
    {
        if (Sprites.Find(sprite) is not { } data) return new(at, at);
        int left = flipX ? data.width - data.pivotX : data.pivotX;
        var low = at - new Vector2(left, data.height - data.pivotY) * PixelHelper.pixelSizeOfUnit;
        return new(low, low + new Vector2(data.width, data.height) * PixelHelper.pixelSizeOfUnit);
    }
}
