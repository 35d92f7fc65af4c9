using ZoneGeneration;

/// <summary>The floors of rooms and corridors as patches and their walls as pieces, in units of the world. Walls stand on the floor's edge.</summary>
public static partial class MapShapes
{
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
                int below = patches.FindIndex(patch => patch.from.X == from.X && patch.to == to - Vector2.UnitY);
                if (below < 0) patches.Add(new(from, to));
                else patches[below] = patches[below] with { to = to };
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

    /// <summary>The wall that closes the gap of a secret door, a piece for each of its tiles.</summary>
    public static IEnumerable<MapPiece> StubOf(DoorDisposition door)
    {
        var side = door.orientation;
        for (int tile = door.from; tile < door.to; tile++)
            yield return new(MapTiles.wallTemplateRI, At(side, tile + .5f, door.line + side.Sign() * .5f), TileContent.SecretDoorStubRotation(side));
    }

    private static InvalidOperationException WrongType(TileContent content) => new("Wrong tile type: " + content.type);

    private static Vector2 At(DoorOrientation side, float along, float outwards) => side.IsHorizontal() ? new(along, outwards) : new(outwards, along);
}
