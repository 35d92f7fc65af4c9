public enum TileContentType { Floor = 0, Wall = 1, Border = 2, Corner = 3, Door = 4 }

public enum ContentPurpose { Rooms = 0, MiniMap = 1 }

/// <summary>The side of an empty tile on which the room lies.</summary>
public enum RoomBorderOrientation { Lower = 0, Upper = 1, Left = 2, Right = 3 }

/// <summary>The diagonal of an empty tile on which the room lies.</summary>
public enum RoomCornerOrientation { LowerRight = 0, UpperRight = 1, UpperLeft = 2, LowerLeft = 3 }

/// <summary>One layer of a tile: for the room itself, or for its picture on the map.</summary>
public sealed class TileContent(RoomTile tile, TileContentType type, ContentPurpose purpose = ContentPurpose.Rooms)
{
    // Degrees by which the map turns a piece that was drawn for the first of each
    private static readonly int[] borderRotations = [0, 180, -90, 90], cornerRotations = [0, 90, 180, -90], secretDoorStubRotations = [0, 180, 90, -90];

    public readonly RoomTile tile = tile;
    public readonly TileContentType type = type;
    public readonly ContentPurpose purpose = purpose;

    /// <summary>The object that shows it; only doors have one.</summary>
    public SceneObject? sceneObject;
    public RoomCornerType cornerType;
    public RoomCornerOrientation cornerOrientation;
    public RoomBorderOrientation borderOrientation;

    /// <summary>The lowest tile of a wall, and the lower one of a piece of two.</summary>
    public bool isBase, isLower;

    /// <summary>The same border on the next tile of the edge; the map draws such a row as one.</summary>
    public TileContent? adjacentBorderTile;
    public bool isReferenced;

    public int borderRotation => borderRotations[(int)borderOrientation];
    public int cornerRotation => cornerRotations[(int)cornerOrientation];

    public static int SecretDoorStubRotation(DoorOrientation side) => secretDoorStubRotations[(int)side];

    [Established] public static int DoorOrientation2BorderRotation(DoorOrientation side) => borderRotations[(int)BorderThatCloses(side)];

    /// <summary>Returns the border that closes a side, which faces back into the room.</summary>
    public static RoomBorderOrientation BorderThatCloses(DoorOrientation side) => side.Known() switch
    {
        DoorOrientation.Top => RoomBorderOrientation.Lower,
        DoorOrientation.Bottom => RoomBorderOrientation.Upper,
        DoorOrientation.Left => RoomBorderOrientation.Right,
        _ => RoomBorderOrientation.Left,
    };
}
