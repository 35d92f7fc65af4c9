/// <summary>Tells the map that its paper is being dragged.</summary>
public sealed class MiniMapDrag : Component, IDragNotice
{
    public event Action? onDrag, onDragEnd;

    /// <summary>Raised with the pointer's way, in units.</summary>
    public event Action<Vector2>? onMove;

    public void OnDragBegin(PointerEvent pointer) => onDrag?.Invoke();

    public void OnDrag(PointerEvent pointer) => onMove?.Invoke(pointer.move);

    public void OnDragEnd(PointerEvent pointer) => onDragEnd?.Invoke();
}
