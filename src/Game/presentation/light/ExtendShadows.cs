/// <summary>Lets things cast shadows from further below the picture than above it.</summary>
public sealed class ExtendShadows : Component
{
    private static readonly Bounds Extents = new(new(-1, -1.5f), new(1, 1));

    protected override void Started() => Get<CameraView>()!.shadowExtents = Extents;
}
