using ZoneGeneration;

/// <summary>Floors and walls of rooms and corridors as patches, in units of the world. Walls are lines on the floor's edge that grow away from it.</summary>
public static class MapShapes
{
    /// <summary>Tiles by which a corridor that runs up or down is narrower on each side than its door.</summary>
    public const float XVertCrdrTlShft = .25f;

    /// <summary>Rows of floor; equal rows above each other are one patch.</summary>
    public static List<Patch> FloorOf(Room room)
    {
        var area = room.config.area;
        var patches = new List<Patch>();
        for (int y = 0; y < area.height; y++)
            for (int x = 0; x < area.width; x++)
            {
                if (!area.IsFloor(x, y)) continue;
                var from = room.Object.position + new Vector2(x, y);
                while (area.IsFloor(x + 1, y)) x++;
                var to = room.Object.position + new Vector2(x + 1, y + 1);
                int below = patches.FindIndex(patch => patch.From.X == from.X && patch.To == to - Vector2.UnitY);
                if (below < 0) patches.Add(new(from, to));
                else patches[below] = patches[below] with { To = to };
            }
        return patches;
    }

    /// <summary>One patch for each run of borders and for each outer corner. Doors leave gaps.</summary>
    public static IEnumerable<Patch> WallsOf(Room room)
    {
        foreach (var content in room.map.SelectMany(tile => tile.content).Where(content => content.purpose == ContentPurpose.MiniMap))
        {
            var tile = room.Object.position + content.tile.pos;
            if (content is { type: TileContentType.Border, isReferenced: false }) yield return DrawBorderChain(tile, content);
            else if (content is { type: TileContentType.Corner, cornerType: RoomCornerType.Convex }) yield return DrawCorner(tile, content);
        }
    }

    public static int CountBorderChainTiles(TileContent first) => first.adjacentBorderTile is { } next ? 1 + CountBorderChainTiles(next) : 1;

    /// <summary>A whole corridor, straight or bent.</summary>
    public static void DrawCorridor(CorridorDisposition corridor, List<Patch> floor, List<Patch> walls)
    {
        if (corridor.IsBent) DrawCorridorElbow(corridor.doors[0], corridor.doors[1], floor, walls);
        else DrawCorridor(corridor.doors[0], Math.Abs(corridor.doors[1].line - corridor.doors[0].line), floor, walls);
    }

    /// <summary>A straight stretch that leaves a door.</summary>
    public static void DrawCorridor(DoorDisposition door, int length, List<Patch> floor, List<Patch> walls)
    {
        var side = door.orientation;
        var (low, high) = EdgesOf(door);
        float end = door.line + side.Sign() * length;
        floor.Add(new(At(side, low, door.line), At(side, high, end)));
        walls.Add(new(At(side, low, door.line), At(side, low, end), Way(side, -1, 0)));
        walls.Add(new(At(side, high, door.line), At(side, high, end), Way(side, 1, 0)));
    }

    /// <summary>The two bits of wall between a door's gap and its narrower corridor.</summary>
    public static Patch[] DrawWallFillerForCorridor(DoorDisposition door)
    {
        var (low, high) = EdgesOf(door);
        return [WallPiece(door, door.from, low), WallPiece(door, high, door.to)];
    }

    /// <summary>The wall that closes the gap of a secret door.</summary>
    public static Patch StubOf(DoorDisposition door) => WallPiece(door, door.from, door.to);

    private static Patch DrawBorderChain(Vector2 tile, TileContent first)
    {
        int length = CountBorderChainTiles(first);
        return first.borderOrientation switch
        {
            RoomBorderOrientation.Lower => new(tile, tile + new Vector2(length, 0), new(0, 1)),
            RoomBorderOrientation.Upper => new(tile + Vector2.UnitY, tile + new Vector2(length, 1), new(0, -1)),
            RoomBorderOrientation.Left => new(tile, tile + new Vector2(0, length), new(1, 0)),
            RoomBorderOrientation.Right => new(tile + Vector2.UnitX, tile + new Vector2(1, length), new(-1, 0)),
        };
    }

    private static Patch DrawCorner(Vector2 tile, TileContent corner)
    {
        bool isRoomRight = corner.cornerOrientation is RoomCornerOrientation.LowerRight or RoomCornerOrientation.UpperRight;
        bool isRoomAbove = corner.cornerOrientation is RoomCornerOrientation.UpperLeft or RoomCornerOrientation.UpperRight;
        var point = tile + new Vector2(isRoomRight ? 1 : 0, isRoomAbove ? 1 : 0);
        return new(point, point, new(isRoomRight ? -1 : 1, isRoomAbove ? -1 : 1));
    }

    /// <summary>Everything is counted along the first door's wall and out of it.</summary>
    private static void DrawCorridorElbow(DoorDisposition first, DoorDisposition second, List<Patch> floor, List<Patch> walls)
    {
        var side = first.orientation;
        int ahead = side.Sign();
        int turn = -second.orientation.Sign();
        var (outer, inner) = EdgesOf(first, turn);
        var (near, far) = EdgesOf(second, ahead);
        var outerCorner = At(side, outer, far);
        var innerCorner = At(side, inner, near);
        floor.Add(new(At(side, inner, first.line), outerCorner));
        floor.Add(new(innerCorner, At(side, second.line, far)));
        walls.Add(new(At(side, outer, first.line), outerCorner, Way(side, -turn, 0)));
        walls.Add(new(At(side, inner, first.line), innerCorner, Way(side, turn, 0)));
        walls.Add(new(outerCorner, At(side, second.line, far), Way(side, 0, ahead)));
        walls.Add(new(innerCorner, At(side, second.line, near), Way(side, 0, -ahead)));
        walls.Add(new(outerCorner, outerCorner, Way(side, -turn, ahead)));
    }

    /// <summary>The sides of the corridor at a door, in the order in which they are met when going this way along the wall.</summary>
    private static (float First, float Last) EdgesOf(DoorDisposition door, int way = 1)
    {
        float inset = door.lineDir == LineDir.Horizontal ? XVertCrdrTlShft : 0;
        return way > 0 ? (door.from + inset, door.to - inset) : (door.to - inset, door.from + inset);
    }

    private static Patch WallPiece(DoorDisposition door, float from, float to) =>
        new(At(door.orientation, from, door.line), At(door.orientation, to, door.line), Way(door.orientation, 0, door.orientation.Sign()));

    private static Vector2 At(DoorOrientation side, float along, float outwards) => side.IsHorizontal() ? new(along, outwards) : new(outwards, along);

    private static Point Way(DoorOrientation side, int along, int outwards) => At(side, along, outwards).ToPoint();
}
