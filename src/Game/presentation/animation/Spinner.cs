/// <summary>Turns its object a quarter of a circle each second.</summary>
public sealed class Spinner : Component
{
    private const float DegreesPerSecond = 90;

    protected override void Frame() => Object.rotation = Clock.now * DegreesPerSecond;
}
