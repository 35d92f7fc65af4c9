using System.Collections;

/// <summary>The tiles of a built room: its floor, the wall above, and a margin around both where the frame lies.</summary>
public sealed class RoomMap : IEnumerable<RoomTile>
{
    private static readonly (int X, int Y, RoomBorderOrientation Side)[] Beside =
        [(0, -1, RoomBorderOrientation.Lower), (0, 1, RoomBorderOrientation.Upper), (1, 0, RoomBorderOrientation.Right), (-1, 0, RoomBorderOrientation.Left)];
    private static readonly (int X, int Y, RoomCornerOrientation Side)[] Across =
        [(1, -1, RoomCornerOrientation.LowerRight), (-1, -1, RoomCornerOrientation.LowerLeft),
            (1, 1, RoomCornerOrientation.UpperRight), (-1, 1, RoomCornerOrientation.UpperLeft)];

    /// <summary>Tiles between the floors of two rooms, and around each.</summary>
    public readonly int roomGap;

    private readonly RoomTile[,] map;
    private readonly int fullWidth, fullHeight;

    public readonly int floorWidth, floorHeight, wallHeight;

    public RoomMap(LineHelper.Rect rect, int wallHeight, int roomGap = Config.defaultGapBetweenRooms)
    {
        this.roomGap = roomGap;
        floorWidth = (int)rect.width;
        floorHeight = (int)rect.height;
        this.wallHeight = wallHeight;
        (fullWidth, fullHeight) = (floorWidth + 2 * roomGap, floorHeight + 2 * roomGap + wallHeight);
        map = new RoomTile[fullWidth, fullHeight];
        for (int i = 0; i < fullWidth; i++)
            for (int j = 0; j < fullHeight; j++) map[i, j] = new(i - roomGap, j - roomGap);
    }

    [Established] public int xMin => 0;
    public int xMax => floorWidth;
    [Established] public int yMin => 0;
    public int yMax => floorHeight + wallHeight;

    /// <summary>Returns null beyond the margin.</summary>
    public RoomTile? GetTile(int x, int y) => IsOutside(x + roomGap, y + roomGap) ? null : map[x + roomGap, y + roomGap];

    public IEnumerator<RoomTile> GetEnumerator() => map.Cast<RoomTile>().GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    // ---- floor, walls, doors

    public void SetFloor(int x, int y)
    {
        if (GetTile(x, y) is { } tile) tile.content.Add(new(tile, TileContentType.Floor));
    }

    public void SetWall(int x, int y, bool isBase, bool isLower)
    {
        if (GetTile(x, y) is { } tile) tile.content.Add(new(tile, TileContentType.Wall) { isBase = isBase, isLower = isBase || isLower });
    }

    public void SetDoor(IEnumerable<RoomCoord> coords, SceneObject door, ContentPurpose purpose)
    {
        foreach (var tile in Tiles(coords)) tile.content.Add(new(tile, TileContentType.Door, purpose) { sceneObject = door });
    }

    /// <summary>Marks the tiles above the topmost floor of each column.</summary>
    public void MarkOverFloorTiles()
    {
        for (int i = roomGap; i < fullWidth - roomGap; i++)
            for (int j = fullHeight - 1; j >= 0 && !map[i, j].isFloor; j--) map[i, j].overFloor = true;
    }

    public RoomTile[] GetFloorTiles() => [.. this.Where(t => t.isFloor)];

    public RoomTile[] GetBaseWallTiles() => [.. this.Where(t => t.isBaseWall)];

    // ---- the frame

    /// <summary>Takes grid coordinates, not room coordinates. True when the tile is empty or holds only an ignored wall.</summary>
    public bool IsEmpty(int i, int j, bool ignoreWalls) => IsOutside(i, j) || !map[i, j].isFloor && (ignoreWalls || !map[i, j].isWall);

    /// <summary>Empty tiles get a border for each side on which the room lies. On the map walls don't count.</summary>
    public void FindBorders(ContentPurpose purpose)
    {
        foreach (var (i, j, empty) in EmptyTiles(purpose))
            foreach (var (x, y, side) in Beside)
                if (!empty(i + x, j + y)) map[i, j].content.Add(new(map[i, j], TileContentType.Border, purpose) { borderOrientation = side });
    }

    /// <summary>Convex where the room is touched across a corner only, concave where it wraps the tile.</summary>
    public void FindCorners(ContentPurpose purpose)
    {
        foreach (var (i, j, empty) in EmptyTiles(purpose))
            foreach (var type in new[] { RoomCornerType.Convex, RoomCornerType.Concave })
                foreach (var (x, y, side) in Across)
                {
                    bool isOpen = type == RoomCornerType.Convex;
                    if (!empty(i + x, j + y) && empty(i + x, j) == isOpen && empty(i, j + y) == isOpen)
                        map[i, j].content.Add(new(map[i, j], TileContentType.Corner, purpose) { cornerType = type, cornerOrientation = side });
                }
    }

    /// <summary>Joins borders of the map that go on from tile to tile, to the right or upwards.</summary>
    public void FindAdjacentMapBorders()
    {
        foreach (var tile in this)
        {
            if (tile.GetContentOfType(TileContentType.Border, ContentPurpose.MiniMap) is not { } border) continue;
            bool isLevel = border.borderOrientation <= RoomBorderOrientation.Upper;
            border.adjacentBorderTile = GetTile(tile.x + (isLevel ? 1 : 0), tile.y + (isLevel ? 0 : 1))?.GetMapBorder(border.borderOrientation);
            if (border.adjacentBorderTile is { } next) next.isReferenced = true;
        }
    }

    /// <summary>A door takes the place of the borders that run along its wall.</summary>
    public void DeleteBordersFromMiniMap(IEnumerable<RoomCoord> coords, DoorOrientation door)
    {
        bool IsReplaced(TileContent c) => c is { type: TileContentType.Border, purpose: ContentPurpose.MiniMap } && door <= DoorOrientation.Right &&
            c.borderOrientation <= RoomBorderOrientation.Upper == door.IsHorizontal();
        foreach (var tile in Tiles(coords)) tile.content.RemoveAll(IsReplaced);
    }

    /// <summary>Clears the room's own layers under a door; other doors stay.</summary>
    public void DeleteRoomContent(IEnumerable<RoomCoord> coords, string whoIsDeleting)
    {
        foreach (var tile in Tiles(coords))
        {
            if (tile.GetContentOfType(TileContentType.Door, ContentPurpose.Rooms) is { } door)
                Log.Warning("Object " + whoIsDeleting + " overlaps the door " + door.sceneObject?.name);
            tile.content.RemoveAll(c => c.purpose == ContentPurpose.Rooms && c.type != TileContentType.Door);
        }
    }

    private IEnumerable<RoomTile> Tiles(IEnumerable<RoomCoord> coords) => coords.Select(c => GetTile(c.x, c.y)).OfType<RoomTile>();

    private IEnumerable<(int I, int J, Func<int, int, bool> Empty)> EmptyTiles(ContentPurpose purpose)
    {
        bool Empty(int i, int j) => IsEmpty(i, j, ignoreWalls: purpose == ContentPurpose.MiniMap);
        for (int i = 0; i < fullWidth; i++)
            for (int j = 0; j < fullHeight; j++) if (Empty(i, j)) yield return (i, j, Empty);
    }

    private bool IsOutside(int i, int j) => i < 0 || j < 0 || i >= fullWidth || j >= fullHeight;
}
