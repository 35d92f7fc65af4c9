/// <summary>Swings its object to the left and right, like a boat at its mooring.</summary>
public sealed class SimpleAnimation : Component
{
    /// <summary>Units to each side.</summary>
    public float width = 8;

    /// <summary>Radians a second.</summary>
    public float speed = 1;

    private Vector2 pos;

    protected override void Started() => pos = Object.position;

    protected override void Frame() => Object.position = pos + new Vector2(MathF.Sin(Clock.now * speed) * width, 0);
}
