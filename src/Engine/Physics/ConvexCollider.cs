/*
 * Keeps one convex hull that serves both as the shape queries test and as the source of the
 * physics library's fixture shape. Trace has the subclass lay the hull at the current offset and
 * says whether it changed noticeably, and MakeShape builds from the hull that Trace last kept.
 * Before the first Trace the hull has no corners, and MakeShape would give a tiny circle at the
 * origin.
 */
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;

namespace Engine;

/// <summary>A circle, box or capsule.</summary>
public abstract class ConvexCollider : Collider
{
    private const float Smallest = .005f;                           // a shape that was scaled away still needs a size
    private Hull hull;

    internal sealed override int pieceCount => 1;
    internal sealed override Hull Piece(int index) => hull;
    internal sealed override Bounds box => hull.bounds;

    /// <summary>Returns the shape in world space, moved by an offset.</summary>
    private protected abstract Hull Lay(Vector2 by);

    private protected sealed override bool Trace(Vector2 from)
    {
        var laid = Lay(from + Object.TurnToWorld(offset));
        // The comparison is with the last hull that was kept, so a slow drift adds up until it
        // counts.
        if (laid.IsCloseTo(hull)) return false;
        hull = laid;
        return true;
    }

    private protected sealed override Shape MakeShape()
    {
        var size = hull.bounds.size;
        // One corner is a circle anyway. A shape too thin for a polygon becomes a circle at its
        // lowest corner, with a radius of at least .005.
        if (hull.count == 1 || MathF.Min(size.X, size.Y) < Smallest)
            return new CircleShape(MathF.Max(hull.radius, Smallest), 0) { Position = hull[0] };
        var corners = new Vertices();
        if (hull.count == 2) AddCapsule(corners, hull[0], hull[1], hull.radius);
        else for (int i = 0; i < hull.count; i++) corners.Add(hull[i]);
        return new PolygonShape(corners, 0);
    }

    /// <summary>Four corners for each round end.</summary>
    private static void AddCapsule(Vertices corners, Vector2 from, Vector2 to, float radius)
    {
        var along = Vector2.Normalize(to - from) * radius;
        Vector2 across = new(-along.Y, along.X);
        const float Sine = .5f, Cosine = .8660254f;                 // of 30 degrees
        // From (0, 0) to (2, 0) with radius 1 this gives (0, 1), (-.87, .5), (-.87, -.5), (0, -1),
        // then the other end, counter-clockwise. The sides cut slightly inside the round ends that
        // queries see.
        corners.AddRange([from + across, from - along * Cosine + across * Sine, from - along * Cosine - across * Sine, from - across]);
        corners.AddRange([to - across, to + along * Cosine - across * Sine, to + along * Cosine + across * Sine, to + across]);
    }
}
