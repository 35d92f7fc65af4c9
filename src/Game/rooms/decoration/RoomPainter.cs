/// <summary>
/// Paints a room: floor, walls, decoration, shade, frame and passages. It keeps the room's tiles from before doors were cut,
/// so that a secret door leaves no trace until it is found.
/// </summary>
internal sealed class RoomPainter
{
    private enum Cell { Empty, Floor, Wall, Background }

    private const int UsualBand = 3;                                // tiles
    private const int ScreenWidth = 28, ScreenHeight = 12;          // tiles that a small room may show around itself on a wide screen, and a little more
    private const int WallPiece = RoomConfig.WallPiece;

    /// <summary>Darker than loot, so that nobody bends down for it.</summary>
    private static readonly Color Litter = new(168, 164, 174);

    private readonly Room room;
    private readonly RoomConfig conf;
    private readonly RoomPicture picture;
    private readonly Cell[,] cells;
    private readonly TileContent[] frame;
    private readonly List<DoorArea> walledUp = [];
    private List<Decoration> decorations = [];

    public RoomPainter(Room room)
    {
        this.room = room;
        conf = room.config;
        picture = room.floorContainer.Add<RoomPicture>();
        var map = room.map;
        cells = new Cell[map.xMax + 2 * Margin, map.yMax + 2 * Margin];
        for (int x = -Margin; x < map.xMax + Margin; x++)
            for (int y = -Margin; y < map.yMax + Margin; y++)
                cells[x + Margin, y + Margin] = map.GetTile(x, y) switch
                {
                    { isFloor: true } => Cell.Floor,
                    { isWall: true } => Cell.Wall,
                    { overFloor: true } when conf.hasUpperBackground => Cell.Background,
                    _ => Cell.Empty,
                };
        frame = conf.buildFrame && !conf.invisibleFrame
            ? [.. map.SelectMany(t => t.content).Where(c => c.purpose == ContentPurpose.Rooms && c.type is TileContentType.Border or TileContentType.Corner)]
            : [];
    }

    private RoomCoord origin => room.tilePosition;

    /// <summary>The width in tiles of the band around the room.</summary>
    private int Margin => conf.surroundingTilesWidth > 0 ? conf.surroundingTilesWidth : UsualBand;

    /// <summary>For rooms that have no wall or frame of their own there.</summary>
    public void WallUp(DoorArea area) => walledUp.Add(area);

    public void Paint(List<Decoration> decorations)
    {
        this.decorations = decorations;
        Paint();
    }

    /// <summary>Paints the room; it is called again after a secret door was revealed.</summary>
    public void Paint()
    {
        picture.Clear();
        var (floor, wall) = (room.floorSpriteMaterial!, room.wallSpriteMaterial?.sprite ?? "");
        PaintSurroundings();
        if (conf.hasRockWalls) PaintRock(floor, wall);
        else PaintMasonry(floor, wall);
    }

    private void PaintFloor(FloorProperty floor)
    {
        foreach (var run in Runs(Cell.Floor)) picture.Fill(floor.sprite, run, mirror: floor.shininiss);
        foreach (var own in room.nonDefaultfloorSprites.tiles) picture.Fill(own.sprite, InWorld(own.x, own.y, 1, 1));
        Decorate(DecorationLayer.LargeOnFloor);
        foreach (var flat in room.Object.GetAllBelow<FloorPicture>(inactive: true))
            picture.Lay(flat.sprite, flat.Object.position, flipX: flat.Object.isMirrored, mirror: flat.mirror);
        Decorate(DecorationLayer.FloorStain);
        Decorate(DecorationLayer.SmallOnFloor);
    }

    private void PaintRock(FloorProperty floor, string rock)
    {
        RoomCoord[] tiles = [.. room.map.Select(t => t.at).Where(t => IsFloor(t.x, t.y))];
        var walls = new RockWalls(picture, origin, rock, tiles, [.. room.doors.Where(d => !d.IsSecret).Select(d => d.props)], conf.builtWallHeight);
        foreach (var (x, y) in walls.Ground.Except(tiles)) picture.Fill(floor.sprite, InWorld(x, y, 1, 1), mirror: floor.shininiss);
        PaintFloor(floor);
        foreach (var (x, y) in tiles.Where(t => IsBaseWall(t.x, t.y + 1))) picture.Fill(rock, InWorld(x, y + 2, 1, conf.builtWallHeight - 1));
        walls.Paint();
        Decorate(DecorationLayer.WallStain);
        Decorate(DecorationLayer.Wall);
    }

    private void PaintMasonry(FloorProperty floor, string wall)
    {
        PaintFloor(floor);
        foreach (var run in Runs(Cell.Empty))                       // over all that reaches beyond the floor
            if (conf.surroundWithFloor) picture.Fill(floor.sprite, run, mirror: floor.shininiss);
            else picture.Fill(conf.surroundings, run);
        var ways = room.doors.Where(d => !d.IsSecret && d.props.orientation != DoorOrientation.Top).SelectMany(d => d.GetPassageTiles()).ToHashSet();
        PaintWalls(wall);
        Decorate(DecorationLayer.WallStain);
        if (!conf.invisibleFrame) PaintShade(ways);
        Decorate(DecorationLayer.Wall);
        PaintFrame(ways);
        foreach (var area in walledUp) PaintWalledUp(area, wall);
        foreach (var door in room.doors) if (!door.IsSecret) PaintPassage(door.props, floor.sprite, wall);
    }

    /// <summary>Fills the screen around the room, but for the columns in which a background shows above the wall.</summary>
    private void PaintSurroundings()
    {
        var map = room.map;
        int across = Math.Max(Margin, (ScreenWidth - map.xMax) / 2), up = Math.Max(Margin, (ScreenHeight - map.yMax) / 2);
        if (!conf.hasUpperBackground)
        {
            picture.Fill(conf.surroundings, InWorld(-across, -up, map.xMax + 2 * across, map.yMax + 2 * up));
            return;
        }
        for (int x = -across; x < map.xMax + across; x++)
        {
            int top = -up;
            while (top < map.yMax + up && At(Math.Clamp(x, -Margin, map.xMax + Margin - 1), top) != Cell.Background) top++;
            picture.Fill(conf.surroundings, InWorld(x, -up, 1, top + up));
        }
    }

    private Cell At(int x, int y) =>
        x < -Margin || y < -Margin || x >= cells.GetLength(0) - Margin || y >= cells.GetLength(1) - Margin ? Cell.Empty : cells[x + Margin, y + Margin];

    private bool IsFloor(int x, int y) => At(x, y) == Cell.Floor;

    private Vector2 Place(int x, int y) => (origin + new RoomCoord(x, y)).ToVector2();

    private Rectangle InWorld(int x, int y, int width, int height) => new(origin.x + x, origin.y + y, width, height);

    /// <summary>Merges adjacent cells of one kind into runs.</summary>
    private IEnumerable<Rectangle> Runs(Cell kind)
    {
        int right = cells.GetLength(0) - Margin, top = cells.GetLength(1) - Margin;
        for (int y = -Margin; y < top; y++)
            for (int x = -Margin, from = x; x <= right; x++)
            {
                if (x < right && At(x, y) == kind) continue;
                if (x > from) yield return InWorld(from, y, x - from, 1);
                from = x + 1;
            }
    }

    private void Decorate(DecorationLayer layer)
    {
        foreach (var d in decorations.Where(d => d.Layer == layer))
            picture.Lay(d.Sprite, room.Object.position + d.At, d.Posture, d.Within is { } w ? InWorld(w.X, w.Y, w.Width, w.Height) : null, d.Mirror,
                layer == DecorationLayer.SmallOnFloor ? Litter : null);
    }

    private bool IsBaseWall(int x, int y) => At(x, y) == Cell.Wall && IsFloor(x, y - 1);

    private void PaintWalls(string wall)
    {
        RoomCoord[] feet = [.. room.map.Select(t => t.at).Where(t => IsBaseWall(t.x, t.y))];
        foreach (var (x, y) in feet) picture.Fill(wall, InWorld(x, y, 1, conf.builtWallHeight), fromTop: true);
        foreach (var own in room.nonDefaultWallSprites.tiles) picture.Fill(own.sprite, InWorld(own.x, own.y, 1, WallPiece), fromTop: true);
        foreach (var (x, y) in feet)
        {
            if (IsFloor(x - 1, y)) picture.Lay(wall + "EndLeft", Place(x, y));
            if (IsFloor(x + 1, y)) picture.Lay(wall + "EndRight", Place(x + 1, y));
        }
        foreach (var (x, y) in feet) picture.LayStrip(conf.wallFoot, Place(x, y));
    }

    /// <summary>Paints the shade along walls and edges, a quarter of a cell at a time.</summary>
    private void PaintShade(HashSet<RoomCoord> ways)
    {
        bool IsOpen(int x, int y) => IsFloor(x, y) || ways.Contains(new(x, y));
        foreach (var (x, y) in room.map.Select(t => t.at).Where(t => IsFloor(t.x, t.y)))
            foreach (var (upper, up) in new[] { ("Upper", 1), ("Lower", -1) })
                foreach (var (left, beside) in new[] { ("Left", -1), ("Right", 1) })
                {
                    bool front = !IsOpen(x, y + up), side = !IsOpen(x + beside, y);
                    var dark = front && side ? "Both" : front ? "Front" : side ? "Side" : !IsOpen(x + beside, y + up) ? "Tip" : null;
                    if (dark != null) picture.Lay($"Rooms/Shade/{upper}{left}{dark}", Place(x, y + 1));
                }
    }

    private void PaintFrame(HashSet<RoomCoord> ways)
    {
        foreach (var border in frame.Where(c => c.type == TileContentType.Border && IsShown(c.tile) && !ways.Contains(c.tile.at)))
        {
            var (side, (x, y)) = (border.borderOrientation, border.tile.at);
            PaintBorder(side, x, y);
            if (side == RoomBorderOrientation.Upper) picture.AddBorder(InWorld(x, y, 1, 1));
        }
        foreach (var corner in frame.Where(c => c.type == TileContentType.Corner && IsShown(c.tile)))
        {
            var (side, (x, y)) = (corner.cornerOrientation, corner.tile.at);
            bool isRight = side is RoomCornerOrientation.LowerRight or RoomCornerOrientation.UpperRight;
            bool isUpper = side is RoomCornerOrientation.UpperLeft or RoomCornerOrientation.UpperRight;
            picture.Lay(conf.GetCornerSprite(corner.cornerType) + side, Place(isRight ? x + 1 : x, isUpper ? y + 1 : y));
        }
    }

    /// <param name="side">The side of the tile on which the room lies.</param>
    private void PaintBorder(RoomBorderOrientation side, int x, int y) =>
        picture.LayStrip(conf.borderSprite + side, Place(side == RoomBorderOrientation.Right ? x + 1 : x, side == RoomBorderOrientation.Lower ? y : y + 1));

    private void PaintWalledUp(DoorArea area, string wall)
    {
        foreach (var (x, y) in area.GetWallTiles(conf.GetDoorMinGap(area.orientation)))
            if (area.orientation != DoorOrientation.Top) PaintBorder(TileContent.BorderThatCloses(area.orientation), x, y);
            else if (At(x, y) != Cell.Wall) picture.Fill(wall, InWorld(x, y, 1, conf.builtWallHeight), fromTop: true);
    }

    private bool IsShown(RoomTile tile) => !(conf.hasUpperBackground && tile.overFloor);

    /// <summary>A niche in the wall, one tile deep, that the door fills. The room's border runs round it.</summary>
    private void PaintPassage(DoorProps door, string floor, string wall)
    {
        var (x, y) = door.localPosition;
        switch (door.orientation)
        {
            case DoorOrientation.Bottom:
                picture.Fill(wall, InWorld(x, y - 1, door.width, 1), fromTop: true);
                if (!conf.surroundWithFloor) picture.Lay("Doors/Shade/Bottom", Place(x + 1, y));
                for (int i = x; i < x + door.width; i++) PaintBorder(RoomBorderOrientation.Upper, i, y - 2);
                PaintBorder(RoomBorderOrientation.Right, x - 1, y - 1);
                PaintBorder(RoomBorderOrientation.Left, x + door.width, y - 1);
                picture.Lay(conf.GetCornerSprite(RoomCornerType.Convex) + RoomCornerOrientation.UpperRight, Place(x, y - 1));
                picture.Lay(conf.GetCornerSprite(RoomCornerType.Convex) + RoomCornerOrientation.UpperLeft, Place(x + door.width, y - 1));
                break;
            case DoorOrientation.Left:
                PaintSideNiche(x - 1, y, floor, wall, isRight: false);
                for (int j = y; j <= y + WallPiece; j++) PaintBorder(RoomBorderOrientation.Right, x - 2, j);
                picture.Lay(conf.GetCornerSprite(RoomCornerType.Convex) + RoomCornerOrientation.UpperRight, Place(x - 1, y));
                picture.Lay(conf.GetCornerSprite(RoomCornerType.Convex) + RoomCornerOrientation.LowerRight, Place(x - 1, y + 1 + WallPiece));
                break;
            case DoorOrientation.Right:
                PaintSideNiche(x, y, floor, wall, isRight: true);
                for (int j = y; j <= y + WallPiece; j++) PaintBorder(RoomBorderOrientation.Left, x + 1, j);
                picture.Lay(conf.GetCornerSprite(RoomCornerType.Convex) + RoomCornerOrientation.UpperLeft, Place(x + 1, y));
                picture.Lay(conf.GetCornerSprite(RoomCornerType.Convex) + RoomCornerOrientation.LowerLeft, Place(x + 1, y + 1 + WallPiece));
                break;
        }
    }

    private void PaintSideNiche(int x, int y, string floor, string wall, bool isRight)
    {
        picture.Fill(floor, InWorld(x, y, 1, 1));
        picture.Fill(wall, InWorld(x, y + 1, 1, WallPiece), fromTop: true);
        if (!conf.surroundWithFloor) picture.Lay("Doors/Shade/Side", Place(isRight ? x : x + 1, y), flipX: isRight);
        PaintBorder(RoomBorderOrientation.Lower, x, y + 1 + WallPiece);
        PaintBorder(RoomBorderOrientation.Upper, x, y - 1);
    }
}
