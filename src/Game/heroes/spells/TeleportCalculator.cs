/// <summary>What a roll or a teleport may cross: room furniture of any height, or low obstacles only.</summary>
public enum TeleportMode { Teleport = 0, Flip = 1 }

/// <summary>An obstacle on the way, by its object.</summary>
/// <param name="hitIn">The point where the feet first touch it.</param>
public sealed class RaycastedBounds(Hit hitIn)
{
    public readonly SceneObject sceneObject = hitIn.collider.Object;
    public readonly Hit hitIn = hitIn;

    /// <summary>The point where the feet leave it, found by a cast back from the target and measured from there.</summary>
    public Hit? hitOut;

    private readonly RoomItem? item = hitIn.collider.Object.Get<RoomItem>();

    public bool isItem => item != null;
    public bool isLower => item is { isLower: true };
}

/// <summary>
/// Finds the end of a roll or a teleport: the furthest place on the floor where the feet have room, one radius short of any obstacle.
/// </summary>
public sealed class TeleportCalculator(Room room, Vector2 originPoint, Vector2 vector,
    float maxDistance, float feetRadius, LayerMask obstaclesMask, TeleportMode mode)
{
    [SurvivesReset] private static readonly Hit[] hits = new Hit[64];
    [SurvivesReset] private static readonly Collider[] standing = new Collider[1];

    /// <summary>The radius of the casts. It is a pixel short, because a hero snapped to whole pixels may overlap a wall that much.</summary>
    private readonly float castRadius = feetRadius - PixelHelper.pixelSizeOfUnit;

    /// <summary>A gap as wide as the feet leaves the smaller cast circle two pixels of play, and is too narrow.</summary>
    private readonly float leastSlack = 2.5f * PixelHelper.pixelSizeOfUnit;
    private readonly RaycastedBoundsList obstacles = new();
    private float wayLength;

    /// <param name="distance">Units from the origin.</param>
    public Vector2 CalculateFinishPoint(out float distance)
    {
        DebugDrawHelper.Instance?.Clear();
        var target = PixelHelper.SnapToPixel(FindEnd(TargetOnFloor()));
        distance = Vector2.Distance(originPoint, target);
        return target;
    }

    /// <summary>Clamps the target to the floor. A hero who starts outside it, in a doorway, may only move inwards.</summary>
    private Vector2 TargetOnFloor()
    {
        Vector2 at = room.Object.position, from = originPoint - at, to = from + vector * maxDistance;
        if (LineHelper.PolyContainsPoint(room.floorVertices, from))
            return LineHelper.GetLineIntersectionWithPoly(room.floorVertices, from, to, out var border) ? border + at : to + at;
        return LineHelper.PolyContainsPoint(room.floorVertices, to) ? to + at : originPoint;
    }

    private Vector2 FindEnd(Vector2 target)
    {
        DebugDrawHelper.Instance?.AddPoint(target);
        FindObstacles(target);
        var list = obstacles.list;
        if (list.Count == 0) return target;
        int blocking = list.FindIndex(obstacle => !IsCrossed(obstacle));
        if (blocking >= 0) return SearchValidPosition(blocking);
        bool isFree = Physics.OverlapCircle(target, castRadius, standing, obstaclesMask, triggers: false) == 0;
        return isFree ? target : SearchValidPosition(list.Count - 1);
    }

    private bool IsCrossed(RaycastedBounds obstacle) => mode == TeleportMode.Teleport ? obstacle.isItem : obstacle.isLower;

    private void FindObstacles(Vector2 target)
    {
        wayLength = Vector2.Distance(originPoint, target);
        int count = Physics.CircleCast(originPoint, castRadius, vector, wayLength, hits, obstaclesMask, triggers: false);
        for (int i = 0; i < count; i++) obstacles.Add(hits[i]);
        count = Physics.CircleCast(target, castRadius, -vector, wayLength, hits, obstaclesMask, triggers: false);
        for (int i = 0; i < count; i++)
        {
            if (obstacles.Find(hits[i]) is { } known) known.hitOut ??= hits[i];
            else Log.Error($"Found the closest side of the collider for the Game Object '{hits[i].collider.Object.name}' but couldn't find the opposite side");
        }
    }

    /// <summary>Returns a place before this obstacle, or before an earlier one when there is no room between them.</summary>
    private Vector2 SearchValidPosition(int index)
    {
        var list = obstacles.list;
        for (; ; index--)
        {
            float free = 0, blocked = list[index].hitIn.distance;   // where the feet have cleared all earlier obstacles, and where they would touch this one
            for (int i = 0; i < index; i++) free = MathF.Max(free, wayLength - (list[i].hitOut?.distance ?? 0));
            DebugDrawHelper.Instance?.AddPoint(originPoint + vector * blocked, Color.Red);
            if (index == 0 || blocked - free > leastSlack) return originPoint + vector * MathF.Max(free, blocked - feetRadius);
        }
    }

    /// <summary>The obstacles on the way, from near to far, each once.</summary>
    private sealed class RaycastedBoundsList
    {
        public readonly List<RaycastedBounds> list = new(20);

        /// <summary>The first hit of an object is its near side.</summary>
        public void Add(Hit hit)
        {
            if (Find(hit) == null) list.Add(new(hit));
        }

        public RaycastedBounds? Find(Hit hit) => list.Find(known => known.sceneObject == hit.collider.Object);
    }
}
