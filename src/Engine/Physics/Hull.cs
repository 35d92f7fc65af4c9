/*
 * Describes convex outlines in a fixed inline buffer, so a hull is a plain value without heap
 * memory. Of brings corners into one agreed order, on which Sum relies to merge edges by direction
 * and IsCloseTo to compare corner by corner. A query sums a collider's piece with the Opposite of
 * its own shape, then asks Distance about a point or Meet about a ray. The radius stays apart from
 * the corners: radii add up in a sum, and distances are measured to the bare outline and then
 * shortened by the radius.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A convex shape of up to eight corners, counter-clockwise from the lowest one, rounded by a radius: one corner is a circle, two are a capsule.
/// Whether one shape meets another is asked as whether a point meets the sum of the two.
/// </summary>
internal struct Hull
{
    private const int MostCorners = 8;
    private const float Tiny = 1e-5f;

    [InlineArray(MostCorners)]
    private struct CornerArray { private Vector2 first; }

    private CornerArray corners;

    public int count { get; private set; }
    public float radius { get; private set; }

    /// <summary>
    /// The index is checked against the eight places, not against count; a place past the last
    /// corner reads as a zero vector.
    /// </summary>
    public readonly Vector2 this[int index] => corners[index];

    public static Hull Of(float radius, params ReadOnlySpan<Vector2> corners)
    {
        int count = corners.Length, lowest = 0;
        for (int i = 1; i < count; i++) if (IsLower(corners[i], corners[lowest])) lowest = i;
        // The first bend tells the winding, so the first three corners must not lie on one line.
        // Clockwise input is walked backwards by adding count - 1 each time: with four corners and
        // the lowest at 2, the order is 2, 1, 0, 3.
        int turn = count > 2 && Cross(corners[1] - corners[0], corners[2] - corners[1]) < 0 ? count - 1 : 1;
        var hull = new Hull { count = count, radius = radius };
        for (int i = 0; i < count; i++) hull.corners[i] = corners[(lowest + i * turn) % count];
        return hull;
    }

    public readonly Bounds bounds
    {
        get
        {
            Vector2 min = corners[0], max = min, rim = new(radius);
            for (int i = 1; i < count; i++)
            {
                min = Vector2.Min(min, corners[i]);
                max = Vector2.Max(max, corners[i]);
            }
            return new(min - rim, max + rim);
        }
    }

    /// <summary>Returns the shape rotated by 180 degrees, as a sweep's Minkowski sum needs it.</summary>
    public readonly Hull Opposite()
    {
        Span<Vector2> turned = stackalloc Vector2[count];
        // Negating keeps the winding but makes the highest corner the lowest, so Of has to look
        // for the start again.
        for (int i = 0; i < count; i++) turned[i] = -corners[i];
        return Of(radius, turned);
    }

    /// <summary>Returns the Minkowski sum of two hulls, which together may have at most eight corners.</summary>
    public static Hull Sum(in Hull a, in Hull b)
    {
        var sum = new Hull { radius = a.radius + b.radius };
        int i = 0, j = 0;
        // Walks both outlines at once and takes whichever edge comes first counter-clockwise. This
        // works because both start at their lowest corner, whose sum is the lowest corner of the
        // result.
        while (i < a.count || j < b.count)
        {
            sum.corners[sum.count++] = a.corners[i % a.count] + b.corners[j % b.count];
            // When one hull is used up, only the other goes on. Parallel edges give 0 and advance
            // both, so two level boxes sum to four corners, not eight. A circle's zero edge also
            // gives 0 and adds no corner.
            float turn = i == a.count ? -1 : j == b.count ? 1 : Cross(a.Edge(i), b.Edge(j));
            if (turn >= 0) i++;
            if (turn <= 0) j++;
        }
        return sum;
    }

    /// <summary>Returns a point's distance from the border, negative inside, and the outward normal.</summary>
    public readonly float Distance(Vector2 point, out Vector2 normal)
    {
        normal = Vector2.UnitY;
        // Circles and capsules have no inside apart from their rounding, so they start at 1 to get
        // past the early return below.
        float furthest = count > 2 ? float.MinValue : 1;
        for (int i = 0; i < count && count > 2; i++)
        {
            var outward = Outward(Edge(i));
            float distance = Vector2.Dot(point - corners[i], outward);
            if (distance > furthest)
            {
                furthest = distance;
                normal = outward;
            }
        }
        // Inside all sides, the nearest side is the one with the largest negative distance. In a
        // box from -1 to 1, the point (.5, 0) gets -.5 and the normal to the right.
        if (furthest <= 0) return furthest - radius;

        float nearest = float.MaxValue;
        for (int i = 0; i < count; i++)
        {
            var edge = Edge(i);
            // Clamping keeps the nearest point on the side. The tiny lower bound avoids dividing
            // by zero when two corners coincide.
            float share = count == 1 ? 0 : Math.Clamp(Vector2.Dot(point - corners[i], edge) / Math.Max(edge.LengthSquared(), Tiny * Tiny), 0, 1);
            var away = point - corners[i] - edge * share;
            float distance = away.Length();
            if (distance >= nearest) continue;
            nearest = distance;
            // A point on the outline itself gives no direction, so the side's normal is used; a
            // circle's centre keeps the upward default.
            if (distance > Tiny) normal = away / distance;
            else if (count > 1) normal = Outward(edge);
        }
        return nearest - radius;
    }

    /// <summary>Finds where a ray from outside first hits the border.</summary>
    public readonly bool Meet(Vector2 from, Vector2 way, float length, out float distance, out Vector2 normal)
    {
        // The distance found so far is also the limit for what follows, so only a hit at least as
        // near replaces it. The way must have length 1, or be zero, which meets nothing from
        // outside.
        distance = length;
        normal = default;
        bool isMet = false;
        for (int i = 0; i < count; i++)
        {
            var away = from - corners[i];
            var edge = Edge(i);
            float side = edge.Length();
            var outward = Outward(edge);
            float closing = -Vector2.Dot(way, outward);
            // Only sides that face the ray can be entered; the others are left through.
            if (side > Tiny && closing > Tiny)
            {
                // The side is pushed outward by the radius. From (-3, 0) to the right, the left
                // side of a box from -1 to 1 is met at 2, or at 1.5 with radius .5.
                float at = (Vector2.Dot(away, outward) - radius) / closing;
                float along = Vector2.Dot(away + way * at, edge) / side;
                // The small margin at both ends keeps a ray aimed exactly at a corner from
                // slipping between two sides.
                if (at >= 0 && at <= distance && along >= -Tiny && along <= side + Tiny)
                {
                    distance = at;
                    normal = outward;
                    isMet = true;
                }
            }
            if (radius > 0)
            {
                // Solves for the first crossing of the circle around this corner; a negative root
                // means a miss. Whole circles can be tested because they lie within the hull, so
                // none is met before the true border.
                float half = Vector2.Dot(away, way), root = half * half - away.LengthSquared() + radius * radius;
                float at = root < 0 ? -1 : -half - MathF.Sqrt(root);
                if (at >= 0 && at <= distance)
                {
                    distance = at;
                    normal = (away + way * at) / radius;
                    isMet = true;
                }
            }
        }
        return isMet;
    }

    /// <summary>Returns the border point furthest in a direction; for a whole side, its middle and its width.</summary>
    public readonly Vector2 Furthest(Vector2 way, out float width)
    {
        const float SameDepth = 1e-3f;
        float best = float.MinValue;
        Vector2 first = default, last = default;
        for (int i = 0; i < count; i++)
        {
            float reach = Vector2.Dot(corners[i], way);
            // Corners within the tolerance count as one side. Looking down, a box from -1 to 1
            // gives the middle (0, -1) and width 2; a single corner gives width 0.
            if (reach > best + SameDepth)
            {
                best = reach;
                first = corners[i];
                last = corners[i];
            }
            else if (reach > best - SameDepth) last = corners[i];
        }
        width = Vector2.Distance(first, last);
        return (first + last) / 2 + way * radius;
    }

    public readonly bool IsCloseTo(in Hull other)
    {
        const float Close = 1e-4f;
        if (count != other.count || MathF.Abs(radius - other.radius) > Close) return false;
        // Comparing by index needs the common start that Of gives; hulls that start at different
        // corners count as changed.
        for (int i = 0; i < count; i++) if (Vector2.DistanceSquared(corners[i], other.corners[i]) > Close * Close) return false;
        return true;
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>
    /// Wraps round at the end, so a capsule has two opposite edges and a circle one of zero length.
    /// </summary>
    private readonly Vector2 Edge(int index) => corners[(index + 1) % count] - corners[index % count];

    private static Vector2 Outward(Vector2 edge)
    {
        float length = edge.Length();
        // Turning an edge clockwise by 90 degrees points outward only because corners run
        // counter-clockwise. An edge too short for a direction gives zero.
        return length < Tiny ? default : new(edge.Y / length, -edge.X / length);
    }

    /// <summary>
    /// Taking the left one of two equally low corners makes the first edge point right or upward,
    /// never level to the left, which the merge in Sum needs.
    /// </summary>
    private static bool IsLower(Vector2 a, Vector2 b) => a.Y < b.Y || a.Y == b.Y && a.X < b.X;
}
