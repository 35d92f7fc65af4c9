using ZoneGeneration;

/// <summary>
/// Corridors, placed in tiles of the zone. A side line takes up half a tile, but only its outer edge is inked.
/// The floor lies between the inked edges and is painted over the lines, which hides their overlap inside a bend.
/// </summary>
public static partial class MapShapes
{
    /// <summary>Tiles by which a corridor that runs up or down is narrower on each side than its door.</summary>
    public const float XVertCrdrTlShft = .25f;

    /// <summary>Tiles that a side line takes up, above or to the right of its coordinate.</summary>
    public const float LineWidth = .5f;

    private const int Upright = 270;                                // degrees

    /// <summary>A whole corridor, straight or bent.</summary>
    public static void DrawCorridor(CorridorDisposition corridor, List<Patch> floor, List<MapPiece> walls)
    {
        int[] elbows = corridor.IsBent ? [1, 2] : [0];
        foreach (int elbow in elbows) DrawCorridorElbow(corridor, floor, walls, elbow);
        if (!corridor.IsBent) return;
        var leg = corridor.rect1MinMaxCoord;
        walls.Add(DrawCorridorCorner(leg.cornerTileX, leg.cornerTileY, corridor.cornerRotation, CorridorCornerShift(corridor)));
    }

    /// <summary>A straight stretch that leaves a door.</summary>
    public static void DrawCorridor(DoorDisposition door, int length, List<Patch> floor, List<MapPiece> walls)
    {
        var side = door.orientation.Known();
        DrawStretch(side.Box(door.from, door.to, door.line, door.line + side.Sign() * length), (Orientation)side, floor, walls);
    }

    /// <param name="elbow">0 for a straight corridor; 1 and 2 for the legs of a bent one.</param>
    public static void DrawCorridorElbow(CorridorDisposition corridor, List<Patch> floor, List<MapPiece> walls, int elbow)
    {
        var first = corridor.orientation;
        switch (elbow)
        {
            case 0:
                DrawStretch(corridor.rect, first, floor, walls);
                break;
            case 1:
                DrawLeg(corridor.rect1MinMaxCoord, first, bendsAtMin: RunsBack(first), isMaxInner: corridor.bendDir == BendDir.Positive, floor, walls);
                break;
            case 2:
                var second = corridor.secondElbowOrientation;
                DrawLeg(corridor.rect2MinMaxCoord, second, bendsAtMin: !RunsBack(second), isMaxInner: RunsBack(first), floor, walls);
                break;
            default:
                throw new InvalidOperationException("Wrong elbow number");
        }
    }

    /// <summary>Tiles from the corner tile to the place where the corner piece joins both outer lines.</summary>
    public static Vector2 CorridorCornerShift(CorridorDisposition corridor) => (corridor.orientation, corridor.secondElbowOrientation) switch
    {
        (Orientation.Top, Orientation.Right) => new(XVertCrdrTlShft, LineWidth),
        (Orientation.Top, _) => new(-XVertCrdrTlShft, LineWidth),
        (Orientation.Left, Orientation.Top) => new(XVertCrdrTlShft, 0),
        (Orientation.Left, _) => new(XVertCrdrTlShft, LineWidth),
        (Orientation.Bottom, Orientation.Right) => new(XVertCrdrTlShft, 0),
        (Orientation.Bottom, _) => new(-XVertCrdrTlShft, 0),
        (_, Orientation.Top) => new(-XVertCrdrTlShft, 0),
        _ => new(-XVertCrdrTlShft, LineWidth),
    };

    /// <summary>The two bits of wall between the gap of an upper or lower door and its narrower corridor.</summary>
    public static MapPiece[] DrawWallFillerForCorridor(DoorDisposition door)
    {
        bool isTop = door.orientation == DoorOrientation.Top;
        return [Filler(door.from - XVertCrdrTlShft), Filler(door.to - 1 + XVertCrdrTlShft)];

        MapPiece Filler(float x) => new(MapTiles.corridorTemplateRI, new Vector2(x, isTop ? door.line : door.line - 1) + HalfTile, isTop ? 0 : 180);
    }

    /// <summary>Closes the upper edge of a level corridor, which reaches half a tile above its door. Null where the room goes on above the door.</summary>
    public static MapPiece? JambOf(DoorDisposition door, Room room)
    {
        var side = door.orientation;
        var above = new RoomCoord(side.Sign() > 0 ? door.line - 1 : door.line, door.to) - room.tilePosition;
        if (room.config.area.IsFloor(above.x, above.y)) return null;
        var place = At(side, door.to + LineWidth / 2, door.line - side.Sign() * .5f);
        return new(MapTiles.corridorTemplateRI, place, TileContent.SecretDoorStubRotation(side.Opposite()));
    }

    private static void DrawStretch(MinMaxCoord tiles, Orientation way, List<Patch> floor, List<MapPiece> walls)
    {
        var direction = DirectionOf(way);
        var (min, max) = StartsOf(tiles, direction);
        int length = direction == LineDir.Horizontal ? tiles.width : tiles.height;
        walls.Add(DrawCorridorPart(min, direction, length, isMax: false));
        walls.Add(DrawCorridorPart(max, direction, length, isMax: true));
        floor.Add(FloorBetween(min, max, direction, length));
    }

    /// <param name="bendsAtMin">The bend is at its left or lower end.</param>
    /// <param name="isMaxInner">Its upper or right line is on the inside of the bend, and so a tile shorter.</param>
    private static void DrawLeg(MinMaxCoord tiles, Orientation way, bool bendsAtMin, bool isMaxInner, List<Patch> floor, List<MapPiece> walls)
    {
        var direction = DirectionOf(way);
        bool isLevel = direction == LineDir.Horizontal;
        var (min, max) = StartsOf(tiles, direction);
        float length = isLevel ? tiles.width - XVertCrdrTlShft : tiles.height;
        var fromBend = bendsAtMin ? Along(direction) : Vector2.Zero;
        var start = isLevel ? fromBend * XVertCrdrTlShft : Vector2.Zero;
        walls.Add(Side(min, isMax: false));
        walls.Add(Side(max, isMax: true));

        // The floor of the bend belongs to the level leg.
        float bend = isLevel ? 0 : bendsAtMin ? 1 + LineWidth : 1;
        floor.Add(FloorBetween(min + start + fromBend * bend, max + start + fromBend * bend, direction, length - bend));

        MapPiece Side(Vector2 at, bool isMax) => isMax == isMaxInner
            ? DrawCorridorPart(at + start + fromBend, direction, length - 1, isMax)
            : DrawCorridorPart(at + start, direction, length, isMax);
    }

    /// <param name="isMax">The upper or right line of the two.</param>
    private static MapPiece DrawCorridorPart(Vector2 tile, LineDir direction, float length, bool isMax) =>
        new(MapTiles.corridorTemplate, tile + HalfTile + Along(direction) * (length - 1) / 2, direction == LineDir.Vertical ? Upright : 0, length, isMax);

    private static MapPiece DrawCorridorCorner(int x, int y, int rotation, Vector2 shift) =>
        new(MapTiles.corridorCornerTemplate, new Vector2(x, y) + shift + HalfTile, rotation);

    /// <summary>Where the lower and the upper line begin, or the left and the right one.</summary>
    private static (Vector2 Min, Vector2 Max) StartsOf(MinMaxCoord tiles, LineDir direction) => direction == LineDir.Horizontal
        ? (new(tiles.xMin, tiles.yMin), new(tiles.xMin, tiles.yMax))
        : (new(tiles.xMin + XVertCrdrTlShft, tiles.yMin), new(tiles.xMax - XVertCrdrTlShft - LineWidth, tiles.yMin));

    private static Patch FloorBetween(Vector2 min, Vector2 max, LineDir direction, float length) =>
        new(min, max + Along(direction) * length + (Vector2.One - Along(direction)) * LineWidth);

    private static Vector2 Along(LineDir direction) => direction == LineDir.Horizontal ? Vector2.UnitX : Vector2.UnitY;

    private static bool RunsBack(Orientation way) => way is Orientation.Left or Orientation.Bottom;

    private static LineDir DirectionOf(Orientation way) => way switch
    {
        Orientation.Left or Orientation.Right => LineDir.Horizontal,
        Orientation.Top or Orientation.Bottom => LineDir.Vertical,
        _ => throw new InvalidOperationException("Wrong orientation"),
    };
}
