/// <summary>
/// Where things may fall around a source: on rings of eight directions in a new order each time, and only where the hero can get at them.
/// </summary>
internal static class DropSpots
{
    public const float distanceStep = .25f;                         // units between rings
    public const int FirstRing = 2, maxDistanceSteps = 8;

    /// <summary>Up, in degrees: behind the source nothing can be seen.</summary>
    public const int Up = 90;

    private static readonly float[] angles = [.. AngleHelper.GetAngles8()];
    private static readonly Hit[] hits = new Hit[8];
    private static readonly Collider[] solid = new Collider[4];

    public static readonly LayerMask Everything = ~LayerMask.Of("NoRaycast"), ExceptEnemies = ~LayerMask.Of("NoRaycast", "Enemy");
    private static readonly LayerMask furniture = LayerMask.Of("Wall", "Border", "Item", "LowObject", "Chest");

    /// <summary>The directions of a new ring. All probes of the ring go the way of the first.</summary>
    public static float[] Shuffle()
    {
        angles.Shuffle();
        return angles;
    }

    public static Vector2 OnRing(Vector2 source, int ring, float angle) => AngleHelper.GetPos(source, angle, ring * distanceStep);

    /// <summary>Within the room, and with nothing solid beside it as far as one probe tells.</summary>
    /// <param name="ignored">The source itself is never in the way.</param>
    public static bool IsFree(Vector2 spot, SceneObject item, LayerMask mask, Room room, SceneObject? ignored)
    {
        float size = SizeOf(item);
        if (!room.GetBounds(size).IsWithinBounds(spot) || !IsReachable(spot, room, ignored)) return false;
        int count = Physics.Ray(spot, AngleHelper.DegreeToVector(angles[0]), size, hits, mask, triggers: false);
        for (int i = 0; i < count; i++) if (!IsPartOf(hits[i].collider, ignored)) return false;
        return true;
    }

    /// <summary>A little below the source; if nobody could take it there, the first good spot around, and at worst the source's own place.</summary>
    /// <param name="spread">Units to each side.</param>
    public static Vector2 Below(Vector2 source, float spread, Room room, SceneObject? ignored)
    {
        var spot = source + new Vector2(RandomHelper.Float(-spread, spread), -.5f);
        if (IsReachable(spot, room, ignored)) return spot;
        for (int ring = FirstRing; ring <= maxDistanceSteps; ring++)
            foreach (float angle in angles) if (IsReachable(spot = OnRing(source, ring, angle), room, ignored)) return spot;
        return source;
    }

    /// <summary>On the floor and in no piece of furniture.</summary>
    private static bool IsReachable(Vector2 spot, Room room, SceneObject? ignored)
    {
        if (!room.IsPointWithinRoom(spot)) return false;
        int count = Physics.OverlapPoint(spot, solid, furniture, triggers: false);
        for (int i = 0; i < count; i++) if (!IsPartOf(solid[i], ignored)) return false;
        return true;
    }

    private static bool IsPartOf(Collider collider, SceneObject? whole) => whole != null && collider.Object.IsBelow(whole);

    /// <summary>From the middle of its picture to a corner.</summary>
    private static float SizeOf(SceneObject item) => item.GetBelow<SpriteView>() is { } picture ? picture.bounds.size.Length() / 2 : 0;
}
