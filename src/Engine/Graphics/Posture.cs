namespace Engine;

/// <summary>One of the eight ways in which a sprite can lie on the pixel grid. It is transposed first, then flipped.</summary>
/// <param name="transposed">Its rows run down the screen.</param>
public readonly record struct Posture(bool flipX = false, bool flipY = false, bool transposed = false)
{
    /// <summary>The same after a further quarter turn, counter-clockwise.</summary>
    public Posture Turned() => new(flipY, !flipX, !transposed);

    /// <summary>The pixels that the sprite covers, counted from its pivot to the right and down.</summary>
    public Rectangle Frame(SpriteData sprite)
    {
        var frame = transposed
            ? new Rectangle(-sprite.pivotY, -sprite.pivotX, sprite.height, sprite.width)
            : new Rectangle(-sprite.pivotX, -sprite.pivotY, sprite.width, sprite.height);
        if (flipX) frame.X = -frame.Right;
        if (flipY) frame.Y = -frame.Bottom;
        return frame;
    }

    /// <summary>The sprite's pixel that shows at a place counted from the frame's upper left corner. The sprite repeats beyond the frame.</summary>
    public Point Source(SpriteData sprite, int x, int y)
    {
        if (flipX) x = -1 - x;
        if (flipY) y = -1 - y;
        return transposed ? new(Wrap(y, sprite.width), Wrap(x, sprite.height)) : new(Wrap(x, sprite.width), Wrap(y, sprite.height));
    }

    private static int Wrap(int place, int length) => (place % length + length) % length;
}
