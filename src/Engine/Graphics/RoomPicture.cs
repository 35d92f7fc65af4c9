namespace Engine;

/// <summary>
/// All of a room that never moves, blended into one picture when it is first seen and again after a change: floor, walls, stains and shade.
/// A tile laid here is no object and costs nothing per frame. Later pieces cover earlier ones. Cells
/// are whole units; a rectangle begins at its lower left cell.
/// </summary>
public sealed class RoomPicture : Component
{
    /// <summary>A sprite placed in the room. Positions are world pixels, counted to the right and down.</summary>
    /// <param name="target">Where it is seen; the picture repeats inside.</param>
    /// <param name="origin">Where its upper left pixel would lie.</param>
    /// <param name="mirror">How much the floor mirrors there; below 0 it stays as it was.</param>
    public readonly record struct Piece(SpriteData sprite, Rectangle target, Point origin, Color color, float mirror, Posture posture);

    private const float AsBefore = -1;
    private const int Cell = PixelGrid.PixelsPerUnit;
    private readonly List<Piece> pieceList = [];
    private readonly List<Rectangle> borderList = [];

    public IReadOnlyList<Piece> pieces => pieceList;

    /// <summary>Parts that are drawn once more over whoever stands in the room.</summary>
    public IReadOnlyList<Rectangle> borders => borderList;

    /// <summary>How much of them is drawn so, in units from the top: less than 1 where something moves just below the room's frame.</summary>
    public float borderDepth = 1;

    /// <summary>Increases with each change.</summary>
    public int version { get; private set; }

    /// <summary>The pixels of the world that it covers.</summary>
    public Rectangle bounds { get; private set; }

    /// <summary>Fills cells with a pattern that is sampled in world space, so that its repeats show no grid.</summary>
    /// <param name="fromTop">Its rows begin at the top of the cells instead, as bricks do.</param>
    /// <param name="mirror">How much this floor mirrors, from 0 to 1.</param>
    public void Fill(string pattern, Rectangle cells, bool fromTop = false, float mirror = 0)
    {
        var target = ToPixels(cells);
        Add(pattern, _ => (target, new(0, fromTop ? target.Y : 0)), Color.White, mirror);
    }

    /// <summary>Adds a sprite with its pivot at a world position.</summary>
    /// <param name="within">Cells outside of which it is cut.</param>
    public void Lay(string sprite, Vector2 at, Color? color = null, bool flipX = false, Rectangle? within = null, float mirror = AsBefore) =>
        Lay(sprite, at, new Posture(flipX), within, mirror, color);

    /// <summary>One picture, flipped or turned around its pivot.</summary>
    public void Lay(string sprite, Vector2 at, Posture posture, Rectangle? within = null, float mirror = AsBefore, Color? color = null) => Add(sprite, s =>
    {
        var whole = posture.Frame(s);
        whole.Offset(PixelGrid.ToPixels(at));
        return (within is { } cells ? Rectangle.Intersect(whole, ToPixels(cells)) : whole, whole.Location);
    }, color ?? Color.White, mirror, posture);

    /// <summary>
    /// One cell's length of a long strip, cut out at the place in the world, so that the next cell
    /// goes on with it. The pivot counts across the strip.
    /// </summary>
    public void LayStrip(string strip, Vector2 at)
    {
        var corner = PixelGrid.ToPixels(at);
        Add(strip, s => s.width > s.height
            ? (new(corner.X, corner.Y - s.pivotY, Cell, s.height), new(0, corner.Y - s.pivotY))
            : (new(corner.X - s.pivotX, corner.Y, s.width, Cell), new(corner.X - s.pivotX, 0)), Color.White, AsBefore);
    }

    /// <summary>Marks cells that are drawn over the feet of units standing just above them.</summary>
    public void AddBorder(Rectangle cells) => borderList.Add(ToPixels(cells));

    public void Clear()
    {
        pieceList.Clear();
        borderList.Clear();
        bounds = default;
        version++;
    }

    private void Add(string sprite, Func<SpriteData, (Rectangle Target, Point Origin)> place, Color color, float mirror, Posture posture = default)
    {
        if (Sprites.Get(sprite) is not { } data) return;
        var (target, origin) = place(data);
        if (target.Width <= 0 || target.Height <= 0) return;
        pieceList.Add(new(data, target, origin, color, mirror, posture));
        bounds = pieceList.Count == 1 ? target : Rectangle.Union(bounds, target);
        version++;
    }

    private static Rectangle ToPixels(Rectangle cells) => new(cells.X * Cell, -(cells.Y + cells.Height) * Cell, cells.Width * Cell, cells.Height * Cell);
}
