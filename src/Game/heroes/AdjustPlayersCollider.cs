/// <summary>Fits the round collider of its object to whole pixels.</summary>
public sealed class AdjustPlayersCollider : Component
{
    protected override void Started()
    {
        if (Get<CircleCollider>() is not { } circle) return;
        circle.offset = PixelHelper.SnapToPixel(circle.offset);
        circle.radius = PixelHelper.Snap(circle.radius);
    }
}
