/// <summary>Moves its object at an even pace to the place of a sibling, and leaves it there.</summary>
public sealed class MoveToPoint : Component
{
    public required SceneObject endPosition;

    /// <summary>Seconds for the whole way.</summary>
    public float time;

    private Vector2 startPosition;
    private float startTime;

    private float Share => time > 0 ? Math.Clamp((Clock.now - startTime) / time, 0, 1) : 1;

    protected override void Started()
    {
        startPosition = Object.localPosition;
        startTime = Clock.now;
    }

    protected override void Frame() => Object.localPosition = Vector2.Lerp(startPosition, endPosition.localPosition, Share);
}
