/// <summary>Marks a thing on the floor that sounds different underfoot: a rug, a puddle, a metal plate.</summary>
public sealed class FloorObjectSoundHelper : Component
{
    public FloorType floorType;
}

/// <summary>Tells what the hero steps on. Its area lies at his feet; of things upon each other the upper one counts.</summary>
public sealed class FloorSurfaceDetector : Component
{
    private static readonly Layer SurfaceLayer = Layers.SoundSurface;

    private FloorType lastFloorType;
    private SortingLayer lastSortLayer;

    /// <summary>None when he is back on the room's own floor.</summary>
    public event Action<FloorType> onSurfaceChange = delegate { };

    protected override void TriggerStay(Collider other)
    {
        if (other.layer != SurfaceLayer || other.Object.Get<SpriteView>() is not { } view || view.sortingLayer.CompareTo(lastSortLayer) < 0) return;
        if (other.Object.Get<FloorObjectSoundHelper>() is { } surface && surface.floorType != lastFloorType) Change(surface.floorType, view.sortingLayer);
    }

    protected override void TriggerExit(Collider other)
    {
        if (other.layer == SurfaceLayer && other.Object.Get<FloorObjectSoundHelper>() is { } left && left.floorType == lastFloorType)
            Change(FloorType.None, default);
    }

    private void Change(FloorType type, SortingLayer layer)
    {
        lastFloorType = type;
        lastSortLayer = layer;
        onSurfaceChange(type);
    }
}
