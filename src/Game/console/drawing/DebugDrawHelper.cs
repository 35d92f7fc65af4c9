/// <summary>Records the hit areas and target points that play computes, and draws them. Only a scene that tries out one room has a recorder.</summary>
public sealed class DebugDrawHelper : Component
{
    private const float PointReach = .12f;                          // units

    /// <param name="inTileCoord">The point names a tile of the current room.</param>
    public readonly record struct DebugPoint(Vector2 coord, Color color, bool inTileCoord);

    /// <summary>
    /// Keeps the centre and the full size; LateFrame takes half the size to each side to get the
    /// corners.
    /// </summary>
    public readonly record struct DebugRect(Vector2 center, Vector2 size);

    public readonly record struct DebugCircle(Vector2 center, float radius);

    /// <summary>
    /// The angle is in degrees, and the size is the whole extent, round ends included.
    /// </summary>
    public readonly record struct DebugCapsule(Vector2 center, Vector2 size, float angle);

    private static DebugDrawHelper? instance;

    /// <summary>
    /// Shapes stay in the three lists and are drawn again each frame until Clear is called.
    /// </summary>
    public readonly List<DebugPoint> points = [];
    public readonly List<DebugRect> rects = [];
    public readonly List<DebugCircle> circles = [];

    /// <summary>Nothing is recorded without it.</summary>
    public bool isEditor;

    /// <summary>
    /// Made in Created, so nothing can be drawn before that.
    /// </summary>
    private DebugPen pen = null!;

    public static DebugDrawHelper? Instance => instance;

    /// <summary>
    /// There is room for one capsule only: a new one replaces the last. The value stays after a
    /// reset, so drawCapsule must be read with it.
    /// </summary>
    public DebugCapsule capsule { get; private set; }
    public bool drawCapsule { get; private set; }

    public void Clear()
    {
        if (!isEditor) return;
        points.Clear();
        rects.Clear();
        circles.Clear();
        ResetCapsule();
    }

    public void AddCapsule(Vector2 center, Vector2 size, float angle)
    {
        if (!isEditor) return;
        capsule = new(center, size, angle);
        drawCapsule = true;
    }

    /// <summary>
    /// With isEditor on, the right side is false and the flag goes out; with it off, the flag keeps
    /// its value, just as Clear leaves the lists alone.
    /// </summary>
    public void ResetCapsule() => drawCapsule &= !isEditor;

    [Established] public void AddCircle(Vector2 center, float radius) => Record(circles, new(center, radius));

    [Established] public void AddRect(Vector2 center, Vector2 size) => Record(rects, new(center, size));

    /// <param name="c">Yellow if left out.</param>
    public void AddPoint(Vector2 p, Color? c = null, bool inTileCoord = false) => Record(points, new(p, c ?? Color.Yellow, inTileCoord));

    [Established] public void AddPoint(Vector2 p, bool inTileCoord) => AddPoint(p, null, inTileCoord);

    [Established] public void AddPoint(float x, float y) => AddPoint(new Vector2(x, y));

    /// <summary>
    /// The points are recorded in yellow and taken as positions in the scene.
    /// </summary>
    public void AddPoints(IEnumerable<Vector2> places)
    {
        foreach (var place in places) AddPoint(place);
    }

    [Established] public void AddPoints(IEnumerable<RoomCoord> tiles) => AddPoints(tiles.Select(tile => tile.ToVector2()));

    /// <summary>
    /// Here the length X runs between the centres of the two caps and Y is the thickness. The pen
    /// is cleared in each LateFrame, so a capsule drawn from outside lasts no longer than that.
    /// </summary>
    public void Draw2DCapsule(Vector2 capsCoord, Vector2 capsSize, float angleDeg)
    {
        // Half the length, turned by the angle, leads from the middle to one cap. A recorded size
        // of 3 by 1 arrives as 2 by 1: at 0 degrees the caps lie 1 to the left and right with
        // radius 0.5, at 90 degrees 1 below and above.
        var half = Rotate2DPoint(new(capsSize.X / 2, 0), float.DegreesToRadians(angleDeg));
        pen.Capsule(ColorHelper.Orange, capsCoord - half, capsCoord + half, capsSize.Y / 2);
    }

    /// <param name="theta">Radians.</param>
    public static Vector2 Rotate2DPoint(Vector2 point, float theta) =>
        new(point.X * MathF.Cos(theta) - point.Y * MathF.Sin(theta), point.X * MathF.Sin(theta) + point.Y * MathF.Cos(theta));

    protected override void Created()
    {
        // The newest recorder takes over the static reference.
        instance = this;
        pen = Object.Add<DebugPen>();
        Object.Add<DebugLabels>();
    }

    protected override void Destroyed()
    {
        Clear();
        // A newer recorder may have taken the reference already, and it must keep it.
        if (instance == this) instance = null;
    }

    protected override void LateFrame()
    {
        // Wipes the last frame's strokes first; otherwise they would pile up, as all recorded
        // shapes are drawn anew.
        pen.Clear();
        // The centre of the room's tile (0, 0). In a room at (10, 0), tile (3, 2) is marked at
        // (13.5, 2.5). Without a zone or room the origin stands in for the room's position.
        var firstTile = (ZoneManager.Instance?.actualRoom?.Object.position ?? default) + new Vector2(.5f);
        foreach (var point in points) pen.Cross(point.color, point.inTileCoord ? firstTile + point.coord : point.coord, PointReach);
        foreach (var rect in rects) pen.Box(Color.Yellow, rect.center - rect.size / 2, rect.center + rect.size / 2);
        foreach (var circle in circles) pen.Circle(Color.Yellow, circle.center, circle.radius);

        // the recorded length includes both caps, the drawn one runs between their centres
        if (drawCapsule) Draw2DCapsule(capsule.center, new(MathF.Max(0, capsule.size.X - capsule.size.Y), capsule.size.Y), capsule.angle);
    }

    /// <summary>
    /// The one gate for points, rectangles and circles: with isEditor off, the shape is dropped and
    /// the list doesn't grow.
    /// </summary>
    private void Record<T>(List<T> list, T shape)
    {
        if (isEditor) list.Add(shape);
    }

    [Reset]
    private static void Reset() => instance = null;
}
