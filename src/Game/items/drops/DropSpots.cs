/// <summary>
/// Finds drop spots around a source: on rings of eight shuffled directions, and only where the hero can reach them.
/// It searches in loops: the runtime compiles queries over numbers and vectors at their first run, and the first chest would falter.
/// </summary>
/// <param name="falling">The things of this drop.</param>
/// <param name="source">Never in the way of a probe.</param>
internal sealed class DropSpots(Room room, Vector2 center, IReadOnlyList<SceneObject> falling, SceneObject? source = null)
{
    public const float distanceStep = .25f;                         // units between rings
    public const int FirstRing = 2, maxDistanceSteps = 8;

    private const int Up = 90;                                      // degrees
    private const float Drop = .5f;                                 // units below the source
    private const float Clearance = .15f;                           // units; more than half of the gap between two pieces of a row
    private const float Elbowroom = .3f;                            // units from a spare spot to anything solid
    private const float Spacing = .35f;                             // units between things; a little less than between neighbours on the first ring
    private const float SpareSpacing = .45f;                        // units from a spare spot to other things
    private const int FarthestRing = 16;                            // far enough to clear the largest table
    private const int FirstRingBehind = 4;                          // nearer ones lie half behind the open lid of a chest

    public static readonly LayerMask Everything = ~LayerMask.Of(Layers.NoRaycast);
    public static readonly LayerMask ExceptEnemies = ~LayerMask.Of(Layers.NoRaycast, Layers.Enemy);
    public static readonly LayerMask ExceptChests = ~LayerMask.Of(Layers.NoRaycast, Layers.Chest);
    private static readonly LayerMask furniture = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.LowObject, Layers.Chest);
    private static readonly LayerMask furnitureAndHero = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item, Layers.LowObject, Layers.Chest, Layers.Player);

    private readonly Hit[] hits = new Hit[8];
    private readonly Collider[] solid = new Collider[4], around = new Collider[16];
    private readonly List<Vector2> taken =
        [.. room.pickableItemsContainer.GetAllBelow<DroppableObject>().Where(thing => !falling.Contains(thing.Object)).Select(thing => thing.RestingPlace)];

    /// <summary>The use key prefers whoever is in reach to things on the floor, so one that lies between him and a wall could never be taken.</summary>
    public bool avoidsUsable { get; init; }

    /// <summary>All probes of a ring go the same way.</summary>
    public Vector2 probeDirection { get; private set; } = Vector2.UnitX;

    /// <summary>The spots of a ring, in a new order.</summary>
    /// <param name="skipsUp">Leaves out the spot right behind the source, where a drop would be hidden.</param>
    public Vector2[] Ring(int ring, bool skipsUp)
    {
        var angles = Shuffled();
        probeDirection = AngleHelper.DegreeToVector(angles[0]);
        return Array.ConvertAll(skipsUp ? Array.FindAll(angles, angle => angle != Up) : angles, angle => SpotAt(ring, angle));
    }

    /// <summary>The spot is within the room, visible and vacant, and one probe finds nothing solid beside it.</summary>
    public bool CheckPosition(Vector2 spot, SceneObject item, LayerMask mask) =>
        room.GetBounds(SizeOf(item)).IsWithinBounds(spot) && IsReachable(spot) && !IsBehindSource(spot) && IsVacant(spot, Spacing)
        && !IsBesideUsable(spot) && Probe(spot, item, mask) == null;

    /// <summary>Puts a thing into the room and on the map.</summary>
    public SceneObject Put(SceneObject item, Vector2 spot)
    {
        taken.Add(spot);
        return ItemDroperHelper.Put(item, spot, room);
    }

    /// <summary>Returns what stands beside a spot.</summary>
    public Collider? Probe(Vector2 spot, SceneObject item, LayerMask mask)
    {
        int count = Physics.Ray(spot, probeDirection, SizeOf(item), hits, mask, triggers: false);
        return hits.Take(count).Select(hit => hit.collider).FirstOrDefault(IsInTheWay);
    }

    /// <summary>A little below the source; when that is not free floor, the nearest spot of the rings that is.</summary>
    /// <param name="spread">Units to each side.</param>
    public Vector2 Below(float spread)
    {
        var below = center + new Vector2(RandomHelper.Float(-spread, spread), -Drop);
        foreach (var spot in Outwards(below)) if (IsReachable(spot) && IsSpare(spot)) return PixelHelper.SnapToPixel(spot);
        foreach (var spot in Outwards(below)) if (IsReachable(spot)) return PixelHelper.SnapToPixel(spot);
        return PixelHelper.SnapToPixel(center);
    }

    /// <summary>Returns the distance from the middle of its sprite to a corner.</summary>
    public static float SizeOf(SceneObject item) => item.GetBelow<SpriteView>() is { } picture ? picture.bounds.size.Length() / 2 : 0;

    private static float[] Shuffled()
    {
        var angles = (float[])AngleHelper.GetAngles8().Clone();
        angles.Shuffle();
        return angles;
    }

    /// <summary>All rings after this spot, each with the one right behind the source last, if it is not too near.</summary>
    private IEnumerable<Vector2> Outwards(Vector2 first)
    {
        yield return first;
        for (int ring = FirstRing; ring <= FarthestRing; ring++)
        {
            foreach (float angle in Shuffled()) if (angle != Up) yield return SpotAt(ring, angle);
            if (ring >= FirstRingBehind) yield return SpotAt(ring, Up);
        }
    }

    private Vector2 SpotAt(int ring, float angle) => AngleHelper.GetPos(center, angle, ring * distanceStep);

    /// <summary>True for a spot on the floor that is neither in furniture nor between two pieces of it.</summary>
    private bool IsReachable(Vector2 spot) =>
        room.IsPointWithinRoom(spot) && !solid.Take(Physics.OverlapCircle(spot, Clearance, solid, furniture, triggers: false)).Any(IsInTheWay);

    /// <summary>The source's own picture would hide a thing there.</summary>
    private bool IsBehindSource(Vector2 spot) =>
        spot.Y > center.Y && solid.Take(Physics.OverlapCircle(spot, Clearance, solid, furniture, triggers: false)).Any(collider => !IsInTheWay(collider));

    private bool IsVacant(Vector2 spot, float distance) => taken.TrueForAll(other => Vector2.DistanceSquared(other, spot) >= distance * distance);

    /// <summary>A whole picture fits there, clear of walls, furniture, the hero's feet and other things.</summary>
    private bool IsSpare(Vector2 spot) =>
        IsVacant(spot, SpareSpacing) && !IsBehindSource(spot) && !IsBesideUsable(spot)
        && !solid.Take(Physics.OverlapCircle(spot, Elbowroom, solid, furnitureAndHero, triggers: false)).Any(IsInTheWay);

    /// <summary>Whoever stands on the spot could use something of the room.</summary>
    private bool IsBesideUsable(Vector2 spot) =>
        avoidsUsable && around.Take(Physics.OverlapCircle(spot, HeroTemplate.UseRadius, around, Everything)).Any(static collider =>
            collider.tag == Tags.RoomItem && collider.Object.Get<IInteractiveItem>() is { isActivate: false });

    private bool IsInTheWay(Collider collider) => source == null || !collider.Object.IsBelow(source);
}
