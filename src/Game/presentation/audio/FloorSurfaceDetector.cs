/// <summary>Detects the surface under the hero's feet; of overlapping surfaces the upper one counts.</summary>
public sealed class FloorSurfaceDetector : Component
{
    private static readonly Layer SurfaceLayer = Layers.SoundSurface;

    private FloorType lastFloorType;
    private SortingLayer lastSortLayerID;

    /// <summary>Raised with the new surface, or None when he is back on the room's own floor.</summary>
    public event Action<FloorType> onSurfaceChange = delegate { };

    protected override void TriggerStay(Collider other)
    {
        if (other.layer != SurfaceLayer || other.Object.Get<SpriteView>() is not { } view || view.sortingLayer.CompareTo(lastSortLayerID) < 0) return;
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
        lastSortLayerID = layer;
        onSurfaceChange(type);
    }
}
