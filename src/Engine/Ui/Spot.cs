namespace Engine;

/// <summary>Points of a rectangle as shares of its size, for anchors, pivots and alignment.</summary>
public static class Spot
{
    public static readonly Vector2
        UpperLeft = new(0, 1), Upper = new(.5f, 1), UpperRight = new(1, 1),
        Left = new(0, .5f), Middle = new(.5f, .5f), Right = new(1, .5f),
        LowerLeft = new(0, 0), Lower = new(.5f, 0), LowerRight = new(1, 0);
}
