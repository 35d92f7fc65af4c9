// For tools of designers; nothing here uses them.

/// <summary>Marks the kind of floor that an object shows.</summary>
[Established]
public sealed class FloorTileTypeHelper : Component
{
    public FloorType floorType;
}

/// <summary>Marks what only looks like the border of a room.</summary>
[Established]
public sealed class FakeBorderHelper : Component;

/// <summary>Marks what stands in for a missing door.</summary>
[Established]
public sealed class EmptyDoorsHelper : Component;

/// <summary>Marks a room that is to get another name.</summary>
[Established]
public sealed class RoomRenamer : Component;
