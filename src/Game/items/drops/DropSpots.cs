/// <summary>
/// Where things may fall around a source: on rings of eight directions in a new order each time, and only where the hero can get at them.
/// </summary>
/// <param name="source">Never in the way itself.</param>
internal sealed class DropSpots(Room room, Vector2 center, SceneObject? source = null)
{
    public const float distanceStep = .25f;                         // units between rings
    public const int FirstRing = 2, maxDistanceSteps = 8;

    private const int Up = 90;                                      // degrees
    private const float Drop = .5f;                                 // units below the source
    private const float Clearance = .15f;                           // units; more than half of the gap between two pieces of a row
    private const int FarthestRing = 16;                            // reaches off the largest table

    public static readonly LayerMask Everything = ~LayerMask.Of(Layers.NoRaycast);
    public static readonly LayerMask ExceptEnemies = ~LayerMask.Of(Layers.NoRaycast, Layers.Enemy), ExceptHero = ~LayerMask.Of(Layers.NoRaycast, Layers.Player);
    private static readonly LayerMask furniture = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.LowObject, Layers.Chest);

    private readonly Hit[] hits = new Hit[8];
    private readonly Collider[] solid = new Collider[4];

    /// <summary>All probes of a ring go the same way.</summary>
    public Vector2 probeDirection { get; private set; } = Vector2.UnitX;

    /// <summary>The spots of a ring, in a new order.</summary>
    /// <param name="skipsUp">Right behind the source nothing can be seen.</param>
    public Vector2[] Ring(int ring, bool skipsUp)
    {
        var angles = Shuffled();
        probeDirection = AngleHelper.DegreeToVector(angles[0]);
        return [.. Around(ring, angles.Where(angle => !skipsUp || (int)angle != Up))];
    }

    /// <summary>Within the room, and with nothing solid beside it as far as one probe tells.</summary>
    public bool CheckPosition(Vector2 spot, SceneObject item, LayerMask mask) =>
        room.GetBounds(SizeOf(item)).IsWithinBounds(spot) && IsReachable(spot) && Probe(spot, item, mask) == null;

    /// <summary>What stands beside a spot.</summary>
    public Collider? Probe(Vector2 spot, SceneObject item, LayerMask mask)
    {
        int count = Physics.Ray(spot, probeDirection, SizeOf(item), hits, mask, triggers: false);
        return hits.Take(count).Select(hit => hit.collider).FirstOrDefault(IsInTheWay);
    }

    /// <summary>A little below the source; if nobody could take it there, the nearest good spot around.</summary>
    /// <param name="spread">Units to each side.</param>
    public Vector2 Below(float spread)
    {
        var below = center + new Vector2(RandomHelper.Float(-spread, spread), -Drop);
        var others = Enumerable.Range(FirstRing, FarthestRing - FirstRing + 1).SelectMany(ring => Around(ring, Shuffled().OrderBy(angle => (int)angle == Up)));
        return PixelHelper.SnapToPixel(others.Prepend(below).FirstOrDefault(IsReachable, center));
    }

    /// <summary>From the middle of its picture to a corner.</summary>
    public static float SizeOf(SceneObject item) => item.GetBelow<SpriteView>() is { } picture ? picture.bounds.size.Length() / 2 : 0;

    private static float[] Shuffled()
    {
        float[] angles = [.. AngleHelper.GetAngles8()];
        angles.Shuffle();
        return angles;
    }

    private IEnumerable<Vector2> Around(int ring, IEnumerable<float> angles) => angles.Select(angle => AngleHelper.GetPos(center, angle, ring * distanceStep));

    /// <summary>On the floor, and neither in furniture nor between two pieces of it.</summary>
    private bool IsReachable(Vector2 spot) =>
        room.IsPointWithinRoom(spot) && !solid.Take(Physics.OverlapCircle(spot, Clearance, solid, furniture, triggers: false)).Any(IsInTheWay);

    private bool IsInTheWay(Collider collider) => source == null || !collider.Object.IsBelow(source);
}
