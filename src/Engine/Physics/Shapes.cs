/*
 * Builds hulls for boxes and capsules from a full size and an angle, and measures points against
 * outlines and sides. It keeps no state, and angles are turned into vectors by Turned alone.
 */
using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Plain geometry that colliders, queries and maps share.</summary>
internal static class Shapes
{
    /// <param name="angle">Degrees, counter-clockwise.</param>
    public static Hull Box(Vector2 center, Vector2 size, float angle)
    {
        // Half the width and half the height as turned vectors; the corners are the centre plus or
        // minus both.
        Vector2 right = Turned(size.X / 2, angle), up = Turned(size.Y / 2, angle + 90);
        return Hull.Of(0, center - right - up, center + right - up, center + right + up, center - right + up);
    }

    /// <summary>Returns a capsule whose round ends lie on the longer axis of the size.</summary>
    public static Hull Capsule(Vector2 center, Vector2 size, float angle)
    {
        // A size of 2 by 6 gives radius 1 and end centres 2 above and below the middle. Equal
        // sides leave no straight part, so the result is a circle.
        float radius = MathF.Min(size.X, size.Y) / 2, straight = MathF.Max(size.X, size.Y) / 2 - radius;
        if (straight <= 0) return Hull.Of(radius, center);
        var along = Turned(straight, size.X > size.Y ? angle : angle + 90);
        return Hull.Of(radius, center - along, center + along);
    }

    public static bool IsInside(ReadOnlySpan<Vector2> outline, Vector2 point)
    {
        bool isInside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            Vector2 a = outline[i], b = outline[j];
            // Counts the sides crossed to the right of the point; an odd number means inside, for
            // concave outlines and either winding too. Level sides fail the first test, so the
            // division is never by zero, and a corner at the point's height is not counted twice.
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X) isInside = !isInside;
        }
        return isInside;
    }

    public static float DistanceToSide(Vector2 point, Vector2 a, Vector2 b)
    {
        var side = b - a;
        float length = side.LengthSquared();
        // A side without length is measured as a single point.
        float share = length == 0 ? 0 : Math.Clamp(Vector2.Dot(point - a, side) / length, 0, 1);
        return Vector2.Distance(point, a + side * share);
    }

    private static Vector2 Turned(float length, float degrees)
    {
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(degrees));
        return new(cos * length, sin * length);
    }
}
