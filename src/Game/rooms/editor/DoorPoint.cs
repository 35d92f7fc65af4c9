/// <summary>A place on an outline where a designer may add a door area.</summary>
/// <param name="gap">Tiles that stay free towards other areas of the same edge.</param>
public readonly struct DoorPoint(Vector2 position, DoorOrientation orientation, int lineSegmentIdx,
    LineDir lineDirection, Vector2 segmentA, Vector2 segmentB, int passageSize, int gap)
{
    /// <summary>The middle of the area, and the lower end of its edge.</summary>
    public readonly Vector2 pos = position, segPoint = LineHelper.GetLowestCoordPoint(lineDirection, segmentA, segmentB);
    public readonly int segIdx = lineSegmentIdx, passageSize = passageSize, gap = gap;
    public readonly LineDir dir = lineDirection;
    public readonly DoorOrientation orientation = orientation;

    /// <summary>How far along its edge it lies.</summary>
    public float scalarCoord => Vector2.Dot(pos - segPoint, Along);
    public Vector2 newDoorCoord1 => pos - Along * passageSize / 2;
    public Vector2 newDoorCoord2 => pos + Along * passageSize / 2;

    private Vector2 Along => dir == LineDir.Horizontal ? Vector2.UnitX : Vector2.UnitY;
}

/// <summary>The door areas of the room that is being edited.</summary>
public sealed class DoorList
{
    public static readonly DoorList Instance = new();

    public List<DoorArea> doors = [];

    public void Clear() => doors = [];

    /// <summary>Called before each change. It records nothing: <see cref="RoomDraft"/> undoes by the room's text.</summary>
    public void SaveForUndo() { }
}
