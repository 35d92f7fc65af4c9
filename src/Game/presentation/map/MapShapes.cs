using ZoneGeneration;

/// <summary>The floors of rooms and corridors as patches and their walls as pieces, in units of the world. Walls stand on the floor's edge.</summary>
public static class MapShapes
{
    /// <summary>Tiles by which a corridor that runs up or down is narrower on each side than its door.</summary>
    public const float XVertCrdrTlShft = .25f;

    private static readonly Vector2 HalfTile = new(.5f);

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

    /// <summary>One piece for each run of borders, each single border and each corner of the room's tile map. Doors leave gaps.</summary>
    public static IEnumerable<MapPiece> WallsOf(Room room)
    {
        foreach (var content in room.map.SelectMany(tile => tile.content).Where(content => content.purpose == ContentPurpose.MiniMap))
        {
            if (content is not ({ type: TileContentType.Border, isReferenced: false } or { type: TileContentType.Corner })) continue;
            var tile = room.Object.position + content.tile.pos;
            yield return content.adjacentBorderTile != null ? DrawBorderChain(tile, content) : DrawWallTile(tile, content);
        }
    }

    public static MapPiece DrawWallTile(Vector2 tile, TileContent content) => content.type switch
    {
        TileContentType.Corner => new(MapTiles.cornerTemplate, tile + HalfTile, content.cornerRotation),
        TileContentType.Border => new(MapTiles.wallTemplate, tile + HalfTile, content.borderRotation),
        _ => throw WrongType(content),
    };

    /// <summary>A whole run of borders is one stretched piece.</summary>
    public static MapPiece DrawBorderChain(Vector2 tile, TileContent first)
    {
        if (first.type != TileContentType.Border) throw WrongType(first);
        int length = CountBorderChainTiles(first);
        var along = first.borderOrientation is RoomBorderOrientation.Lower or RoomBorderOrientation.Upper ? Vector2.UnitX : Vector2.UnitY;
        return new(MapTiles.wallTemplate, tile + HalfTile + along * (length - 1) / 2, first.borderRotation, length);
    }

    public static int CountBorderChainTiles(TileContent first) => first.adjacentBorderTile is { } next ? 1 + CountBorderChainTiles(next) : 1;

    /// <summary>A whole corridor, straight or bent.</summary>
    public static void DrawCorridor(CorridorDisposition corridor, List<Patch> floor, List<MapPiece> walls)
    {
        int[] elbows = corridor.IsBent ? [1, 2] : [0];
        foreach (int elbow in elbows) DrawCorridorElbow(corridor, floor, walls, elbow);
        if (corridor.IsBent) walls.Add(DrawCorridorCorner(corridor));
    }

    /// <summary>A straight stretch that leaves a door.</summary>
    public static void DrawCorridor(DoorDisposition door, int length, List<Patch> floor, List<MapPiece> walls)
    {
        float end = door.line + door.orientation.Sign() * length;
        DrawStretch(door, 1, end, end, end, floor, walls);
    }

    /// <param name="elbow">0 for a straight corridor; 1 and 2 for the legs of a bent one.</param>
    public static void DrawCorridorElbow(CorridorDisposition corridor, List<Patch> floor, List<MapPiece> walls, int elbow)
    {
        if (elbow is < 0 or > 2) throw new InvalidOperationException("Wrong elbow number");
        var door = corridor.doors[elbow == 2 ? 1 : 0];
        var other = corridor.doors[elbow == 2 ? 0 : 1];
        if ((door.lineDir == other.lineDir) != (elbow == 0)) throw new InvalidOperationException("Wrong orientation");
        if (elbow == 0)
        {
            DrawCorridor(door, Math.Abs(other.line - door.line), floor, walls);
            return;
        }
        var (near, far) = EdgesOf(other, door.orientation.Sign());
        DrawStretch(door, -other.orientation.Sign(), far, near, floorEnd: elbow == 1 ? far : near, floor, walls);
    }

    /// <summary>The two bits of wall between a door's gap and its narrower corridor.</summary>
    public static MapPiece[] DrawWallFillerForCorridor(DoorDisposition door)
    {
        var side = door.orientation;
        var (low, high) = EdgesOf(door);
        return [Filler(door.from, low), Filler(high, door.to)];

        MapPiece Filler(float from, float to) =>
            DrawCorridorPart(At(side, from, door.line), At(side, to, door.line), At(side, 0, side.Sign())) with { template = MapTiles.corridorTemplateRI };
    }

    /// <summary>The wall that closes the gap of a secret door, a piece for each of its tiles.</summary>
    public static IEnumerable<MapPiece> StubOf(DoorDisposition door)
    {
        var side = door.orientation;
        for (int tile = door.from; tile < door.to; tile++)
            yield return new(MapTiles.wallTemplateRI, At(side, tile + .5f, door.line + side.Sign() * .5f), TileContent.SecretDoorStubRotation(side));
    }

    /// <summary>The floor and both sides from a door outwards. The sides end apart where the corridor bends.</summary>
    /// <param name="way">The way along the door's wall in which the first side is met first.</param>
    private static void DrawStretch(DoorDisposition door, int way, float firstEnd, float lastEnd, float floorEnd, List<Patch> floor, List<MapPiece> walls)
    {
        var side = door.orientation;
        var (first, last) = EdgesOf(door, way);
        floor.Add(new(At(side, first, door.line), At(side, last, floorEnd)));
        walls.Add(DrawCorridorPart(At(side, first, door.line), At(side, first, firstEnd), At(side, -way, 0)));
        walls.Add(DrawCorridorPart(At(side, last, door.line), At(side, last, lastEnd), At(side, way, 0)));
    }

    /// <param name="outwards">Away from the floor.</param>
    private static MapPiece DrawCorridorPart(Vector2 from, Vector2 to, Vector2 outwards) =>
        new(MapTiles.corridorTemplate, (from + to) / 2, Rotation(Vector2.UnitY, outwards), Vector2.Distance(from, to));

    /// <summary>The dot at which the outer sides of both legs meet.</summary>
    private static MapPiece DrawCorridorCorner(CorridorDisposition corridor)
    {
        var side = corridor.doors[0].orientation;
        int turn = corridor.doors[1].orientation.Sign();
        var place = At(side, EdgesOf(corridor.doors[0], turn).Last, EdgesOf(corridor.doors[1], side.Sign()).Last);
        return new(MapTiles.corridorCornerTemplate, place, Rotation(new(-1, 1), At(side, turn, side.Sign())));
    }

    /// <summary>The sides of the corridor at a door, in the order in which they are met when going this way along the wall.</summary>
    private static (float First, float Last) EdgesOf(DoorDisposition door, int way = 1)
    {
        float inset = door.lineDir == LineDir.Horizontal ? XVertCrdrTlShft : 0;
        return way > 0 ? (door.from + inset, door.to - inset) : (door.to - inset, door.from + inset);
    }

    private static int Rotation(Vector2 from, Vector2 to) => (int)MathF.Round(AngleHelper.Vector2Angle(to) - AngleHelper.Vector2Angle(from));

    private static InvalidOperationException WrongType(TileContent content) => new("Wrong tile type: " + content.type);

    private static Vector2 At(DoorOrientation side, float along, float outwards) => side.IsHorizontal() ? new(along, outwards) : new(outwards, along);
}
