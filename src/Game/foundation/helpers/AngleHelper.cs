/// <summary>
/// Angles in degrees, counter-clockwise from +x. Up and down own wider sectors than left and right, because the picture is wider than high.
/// </summary>
public static class AngleHelper
{
    private const float ToDegrees = 180 / MathF.PI, ToRadians = MathF.PI / 180;
    private static readonly float[] angles8 = Circle(8);
    private static readonly float[] angles16 = Circle(16);
    private static readonly Dictionary<Direction4, float[]> angles32Sector = new()
    {
        [Direction4.Up] = Sector(45, 135),
        [Direction4.Left] = Sector(135, 225),
        [Direction4.Down] = Sector(225, 315),
        [Direction4.Right] = [.. Sector(0, 45), .. Sector(315, 359)],
    };

    public static float Axes2Angle(float x, float y)
    {
        float angle = MathF.Atan2(y, x) * ToDegrees;
        return angle < 0 ? angle + 360 : angle;
    }

    public static float Vector2Angle(Vector2 v) => Axes2Angle(v.X, v.Y);

    /// <summary>-180 to 180.</summary>
    public static float Vector2EulerZ(Vector2 v) => MathF.Atan2(v.Y, v.X) * ToDegrees;

    public static Direction4 Angle2Direction(float angle) => angle switch
    {
        > 30 and <= 147 => Direction4.Up,
        > 147 and <= 205 => Direction4.Left,
        > 205 and <= 320 => Direction4.Down,
        _ => Direction4.Right,
    };

    public static Direction4 Axes2Direction(float x, float y) => x == 0 && y == 0 ? Direction4.None : Angle2Direction(Axes2Angle(x, y));

    /// <summary>The zero vector gives Right.</summary>
    public static Direction4 Vector2Direction4(Vector2 v) => Angle2Direction(Vector2Angle(v));

    public static Direction2 Angle2Direction2(float angle) => angle is >= 90 and < 270 ? Direction2.Left : Direction2.Right;

    public static Direction2 Vector2Direction2(Vector2 v) => Angle2Direction2(Vector2Angle(v));

    [Established]
    public static Direction4 Direction2ToDirection4(Direction2 d) => d switch
    {
        Direction2.Left => Direction4.Left,
        Direction2.Right => Direction4.Right,
        Direction2.None => Direction4.None,
    };

    public static Vector2 Direction2Vector(Direction4 d) => d switch
    {
        Direction4.Up => new(0, 1),
        Direction4.Left => new(-1, 0),
        Direction4.Right => new(1, 0),
        Direction4.Down or Direction4.None => new(0, -1),
    };

    public static int Direction2EulerZ(Direction4 d) => d switch
    {
        Direction4.Right => 0,
        Direction4.Up => 90,
        Direction4.Left => 180,
        Direction4.Down or Direction4.None => 270,
    };

    [Established] public static int Direction2EulerZ(Direction2 d) => d == Direction2.Right ? 0 : 180;

    /// <summary>Returns a shared array; copy it before changing it.</summary>
    public static float[] GetAngles8() => angles8;

    /// <summary>Returns a shared array; copy it before changing it.</summary>
    [Established] public static float[] GetAngles16() => angles16;

    /// <summary>Returns the nine angles of a quarter, both ends included. The array is shared; copy it before changing it.</summary>
    [Established] public static float[] GetAngles32Sector(Direction4 d) => angles32Sector[d];

    public static int GetAngle16Sector(float angle)
    {
        for (int i = 0; i < 16; i++) if (angle < 22.5f * (i + 1)) return i;
        return 0;
    }

    [Established] public static int GetAngle16Sector(Vector2 vec) => GetAngle16Sector(Vector2Angle(vec));

    public static Vector2 GetPos(Vector2 center, float angle, float radius) => GetPos(center, angle, radius, radius);

    public static Vector2 GetPos(Vector2 center, float angle, float rx, float ry) => center + DegreeToVector(angle) * new Vector2(rx, ry);

    public static Vector2 DegreeToVector(float degree) => RadianToVector(degree * ToRadians);

    public static Vector2 RadianToVector(float radian) => new(MathF.Cos(radian), MathF.Sin(radian));

    /// <summary>Returns the opposite angle; 180 gives 360.</summary>
    [Established] public static float ReverseAngle(float degree) => degree + 180 > 360 ? degree - 180 : degree + 180;

    /// <summary>Brings an angle into range by adding or subtracting at most one full turn.</summary>
    public static float FixAngle(float a) => a < 0 ? a + 360 : a > 360 ? a - 360 : a;

    public static Vector2 Rotate2DPoint(Vector2 point, float deg)
    {
        var (sin, cos) = MathF.SinCos(deg * ToRadians);
        return new(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }

    private static float[] Sector(float from, float to) => Array.FindAll(Circle(32), a => a >= from && a <= to);

    private static float[] Circle(int parts)
    {
        var angles = new float[parts];
        for (int i = 0; i < parts; i++) angles[i] = 360f / parts * i;
        return angles;
    }
}
