/*
 * Answers casts and overlaps in two stages: FindNear collects the colliders whose boxes the
 * physics world finds in an area, then hull sums test each one exactly. The public methods
 * describe their shape as a hull around the origin and pass its position separately to Cast or
 * Overlap. The list of near colliders, the visit number and the filter are static and overwritten
 * by each query, so one query must finish before the next starts, and two threads must not ask at
 * once.
 */
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// Questions about what lies where. They see every move, switch and new object at once. The answers go into the caller's buffer:
/// hits from near to far, and when it is full the nearest stay. Angles are in degrees.
/// </summary>
public static partial class Physics
{
    private const float LongestWay = 1000;                          // units
    private const float Skin = .01f;                                // units that a moving shape may touch what it leaves or passes
    [SurvivesReset] private static readonly List<Collider> near = [];
    [SurvivesReset] private static int visits;

    public static int Ray(Vector2 from, Vector2 way, float length, Span<Hit> hits, LayerMask mask, bool triggers = true) =>
        Cast(Hull.Of(0, Vector2.Zero), from, way, length, hits, mask, triggers);

    /// <summary>Casts a ray and returns only the nearest hit.</summary>
    public static bool Ray(Vector2 from, Vector2 way, float length, out Hit hit, LayerMask mask, bool triggers = true)
    {
        hit = default;
        // With a buffer of one, Insert keeps just the nearest hit.
        return Ray(from, way, length, new Span<Hit>(ref hit), mask, triggers) > 0;
    }

    public static int CircleCast(Vector2 from, float radius, Vector2 way, float length, Span<Hit> hits, LayerMask mask, bool triggers = true) =>
        Cast(Hull.Of(radius, Vector2.Zero), from, way, length, hits, mask, triggers);

    [Established]
    public static int BoxCast(Vector2 from, Vector2 size, float angle, Vector2 way, float length, Span<Hit> hits, LayerMask mask, bool triggers = true) =>
        Cast(Shapes.Box(Vector2.Zero, size, angle), from, way, length, hits, mask, triggers);

    [Established]
    public static int CapsuleCast(Vector2 from, Vector2 size, float angle, Vector2 way, float length, Span<Hit> hits, LayerMask mask, bool triggers = true) =>
        Cast(Shapes.Capsule(Vector2.Zero, size, angle), from, way, length, hits, mask, triggers);

    public static int OverlapPoint(Vector2 point, Span<Collider> found, LayerMask mask, bool triggers = true) =>
        Overlap(Hull.Of(0, Vector2.Zero), point, found, mask, triggers);

    public static int OverlapCircle(Vector2 center, float radius, Span<Collider> found, LayerMask mask, bool triggers = true) =>
        Overlap(Hull.Of(radius, Vector2.Zero), center, found, mask, triggers);

    public static int OverlapBox(Vector2 center, Vector2 size, float angle, Span<Collider> found, LayerMask mask, bool triggers = true) =>
        Overlap(Shapes.Box(Vector2.Zero, size, angle), center, found, mask, triggers);

    public static int OverlapCapsule(Vector2 center, Vector2 size, float angle, Span<Collider> found, LayerMask mask, bool triggers = true) =>
        Overlap(Shapes.Capsule(Vector2.Zero, size, angle), center, found, mask, triggers);

    /// <summary>Distance to the nearest solid shape, less than 0 inside it, at most a limit.</summary>
    internal static float Clearance(Vector2 point, float limit, LayerMask mask)
    {
        FindNear(new Bounds(point - new Vector2(limit), point + new Vector2(limit)), mask, triggers: false);
        foreach (var collider in near)
        {
            // Pieces are relative to their collider's place, so the point is moved instead of the
            // hulls.
            var own = point - collider.place;
            for (int i = 0; i < collider.pieceCount; i++)
            {
                var piece = collider.Piece(i);
                var box = piece.bounds;
                // A piece whose box is beyond the current limit cannot lower it. Once the limit is
                // negative, 0 takes its place: a box around the point has distance 0, and
                // comparing that with -.2 would skip a piece in which the point lies deeper.
                bool isTooFar = Vector2.Distance(own, Vector2.Clamp(own, box.min, box.max)) > MathF.Max(limit, 0);
                if (!isTooFar) limit = MathF.Min(limit, piece.Distance(own, out _));
            }
        }
        return limit;
    }

    private static int Overlap(in Hull shape, Vector2 at, Span<Collider> found, LayerMask mask, bool triggers)
    {
        int count = 0;
        FindNear(shape.bounds.Moved(at), mask, triggers);
        var opposite = shape.Opposite();
        // Colliders come in the order the world reports them, not by distance, and testing stops
        // when the buffer is full. Mere touching counts, as the distance is then 0.
        for (int i = 0; i < near.Count && count < found.Length; i++)
            if (DistanceTo(near[i], opposite, at, out _) <= 0) found[count++] = near[i];
        return count;
    }

    private static int Cast(in Hull shape, Vector2 from, Vector2 way, float length, Span<Hit> hits, LayerMask mask, bool triggers)
    {
        // Without a direction the cast only asks what the shape overlaps where it stands.
        // Otherwise the way needs length 1, so that distances come out in units.
        if (way == Vector2.Zero) length = 0;
        else way.Normalize();
        // Also cuts an infinite length, which multiplied by a zero component of the way would
        // spoil the box with NaN.
        length = Math.Clamp(length, 0, LongestWay);
        var box = shape.bounds.Moved(from);
        // The area spans the start, the end and all between them.
        FindNear(box.With(box.Moved(way * length)), mask, triggers);
        var opposite = shape.Opposite();
        // Half the diagonal of the shape's box, a bound on how far it extends from the line its
        // centre follows.
        float reach = shape.bounds.size.Length() / 2;
        int count = 0;
        foreach (var collider in near)
            if (!IsAside(collider, from, way, reach) && Meets(collider, shape, opposite, from, way, length, out var hit)) Insert(hits, ref count, hit);
        return count;
    }

    /// <summary>Rejects colliders that lie in a diagonal cast's bounding box but far from its line.</summary>
    private static bool IsAside(Collider collider, Vector2 from, Vector2 way, float reach)
    {
        var box = collider.box;
        // As the way has length 1, the cross product is the distance of the box's centre from the
        // line. For a diagonal cast from the origin and a unit box at (10, 0) it is 7.07; with a
        // circle of radius .5 the limit is .71 + .71, so the box is rejected.
        float distance = MathF.Abs(Hull.Cross(way, collider.place + box.center - from));
        return way != Vector2.Zero && distance > reach + box.size.Length() / 2;
    }

    private static bool Meets(Collider collider, in Hull shape, in Hull opposite, Vector2 from, Vector2 way, float length, out Hit hit)
    {
        float start = DistanceTo(collider, opposite, from, out var outward), skin = shape.count == 1 && shape.radius == 0 ? 0 : Skin;
        // A ray that starts in or on a collider hits it at once. A wider shape does so when deeper
        // than the skin, or when it touches and moves inward: on a floor with normal (0, 1),
        // sliding along (1, 0) gives 0 and passes, while moving along (0, -1) gives -1 and hits.
        if (start <= -skin || start <= 0 && Vector2.Dot(way, outward) < -Skin)
        {
            hit = new(collider, from, -way, 0);
            return true;
        }
        hit = default;
        bool isMet = false;
        for (int i = 0; i < collider.pieceCount; i++)
        {
            var piece = collider.Piece(i);
            if (!Hull.Sum(piece, opposite).Meet(from - collider.place, way, length, out float distance, out var normal)) continue;
            isMet = true;
            // Later pieces must be met within this distance, so the last hit stored is the
            // nearest.
            length = distance;
            hit = new(collider, TouchPoint(piece, collider.place, shape, from + way * distance, normal), normal, distance);
        }
        return isMet;
    }

    /// <summary>Returns the contact point of two touching shapes: the middle of the narrower side.</summary>
    private static Vector2 TouchPoint(in Hull piece, Vector2 place, in Hull shape, Vector2 at, Vector2 normal)
    {
        // The shape's side that faces the collider is the one against the normal.
        var ours = shape.Furthest(-normal, out float ourWidth);
        var theirs = piece.Furthest(normal, out float theirWidth);
        // A ball on a wide floor touches at the ball's lowest point, and a wide box on a narrow
        // peg at the middle of the peg's top. Each point is brought into world space by its own
        // position.
        return ourWidth <= theirWidth ? at + ours : place + theirs;
    }

    private static float DistanceTo(Collider collider, in Hull opposite, Vector2 at, out Vector2 outward)
    {
        float nearest = float.MaxValue;
        outward = default;
        for (int i = 0; i < collider.pieceCount; i++)
        {
            // The position relative to the collider, measured against the sum, gives the gap
            // between both shapes, negative when they overlap. The nearest piece decides; without
            // pieces the result stays at the largest float.
            float distance = Hull.Sum(collider.Piece(i), opposite).Distance(at - collider.place, out var normal);
            if (distance < nearest)
            {
                nearest = distance;
                outward = normal;
            }
        }
        return nearest;
    }

    private static void Insert(Span<Hit> hits, ref int count, in Hit hit)
    {
        int at = count;
        while (at > 0 && hits[at - 1].distance > hit.distance) at--;
        // The new hit is farther than, or as far as, all in a full buffer, so it is dropped. An
        // empty buffer ends here too.
        if (at == hits.Length) return;
        if (count < hits.Length) count++;
        // Moves the farther hits up by one. In a full buffer of three with the new hit at 1, the
        // second moves to the last place and the old last is lost.
        hits[at..(count - 1)].CopyTo(hits[(at + 1)..]);
        hits[at] = hit;
    }

    private static void FindNear(Bounds box, LayerMask mask, bool triggers)
    {
        // Pending moves and switches must reach the world first, or the query would see old
        // places.
        TakePlaces();
        // A new number makes all earlier marks on colliders void without resetting them.
        visits++;
        near.Clear();
        wanted = mask;
        areTriggersWanted = triggers;
        var area = new AABB(box.min, box.max);
        world.QueryAABB(collect, ref area);
    }

    /// <summary>
    /// The filter lies in fields so that the callback captures nothing and one delegate serves all
    /// queries.
    /// </summary>
    [SurvivesReset] private static LayerMask wanted;
    [SurvivesReset] private static bool areTriggersWanted;

    private static readonly QueryReportFixtureDelegate collect = fixture =>
    {
        var collider = (Collider)fixture.Tag;
        // The world may report a collider more than once; the mark lets it into the list a single
        // time. Returning true continues the search.
        if (collider.visit == visits || !collider.exists || !wanted.Contains(collider.layer) || collider.isTrigger && !areTriggersWanted) return true;
        collider.visit = visits;
        near.Add(collider);
        return true;
    };
}
