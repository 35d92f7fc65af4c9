/// <summary>The frame around a room, tried on random outlines against its plain definition.</summary>
public sealed class RoomMapTests
{
    [Test]
    public void Borders_and_corners_lie_exactly_where_the_room_is_touched([Values] ContentPurpose purpose)
    {
        var random = new RandomStream(3);
        for (int trial = 0; trial < 100; trial++)
        {
            const int width = 7, height = 6, wall = 2;
            var map = new RoomMap(new(0, 0, width, height), wall);
            for (int x = 0; x < width; x++)
                for (int y = 0; y < height; y++)
                    if (random.Int(0, 3) > 0) map.SetFloor(x, y);
                    else if (random.Int(0, 2) > 0) map.SetWall(x, y, isBase: true, isLower: true);
            map.FindCorners(purpose);
            map.FindBorders(purpose);

            bool Full(int x, int y) => map.GetTile(x, y) is { } t && (t.isFloor || purpose == ContentPurpose.Rooms && t.isWall);
            foreach (var tile in map)
            {
                var (x, y) = tile.at;
                var expected = new List<string>();
                if (!Full(x, y))
                {
                    foreach (var (i, j, side) in new[] { (0, -1, "Lower"), (0, 1, "Upper"), (-1, 0, "Left"), (1, 0, "Right") })
                        if (Full(x + i, y + j)) expected.Add(side);
                    foreach (var (i, j, side) in new[] { (1, -1, "LowerRight"), (1, 1, "UpperRight"), (-1, 1, "UpperLeft"), (-1, -1, "LowerLeft") })
                        if (Full(x + i, y + j) && Full(x + i, y) == Full(x, y + j)) expected.Add((Full(x, y + j) ? "Concave" : "Convex") + side);
                }
                var found = tile.content.Where(c => c.purpose == purpose && c.type is TileContentType.Border or TileContentType.Corner)
                    .Select(c => c.type == TileContentType.Border ? c.borderOrientation.ToString() : $"{c.cornerType}{c.cornerOrientation}");
                Assert.That(found, Is.EquivalentTo(expected), $"{tile.at}");
            }
        }
    }

    [Test]
    public void The_map_reaches_a_gap_beyond_floor_and_wall()
    {
        var map = new RoomMap(new(0, 0, 10, 6), 4);
        Assert.That((map.Count(), map.GetTile(-3, -3)?.at, map.GetTile(12, 12)?.at, map.GetTile(13, 0)),
            Is.EqualTo((256, new RoomCoord(-3, -3), new RoomCoord(12, 12), (RoomTile?)null)));
    }

    [TestCase(DoorOrientation.Top, 4, 10, 8, 10, 1, 4, 10, 8, 10)]
    [TestCase(DoorOrientation.Bottom, 4, 10, 8, 10, 1, 4, 9, 8, 9)]
    [TestCase(DoorOrientation.Left, 3, 2, 3, 5, 0, 2, 2, 2, 4)]
    [TestCase(DoorOrientation.Right, 3, 2, 3, 5, 2, 3, 2, 3, 6)]
    public void An_area_is_closed_by_the_tiles_behind_it(DoorOrientation side, int x1, int y1, int x2, int y2, int gap, int fromX, int fromY, int toX, int toY)
    {
        var tiles = new DoorArea { orientation = side, points = [new(x1, y1), new(x2, y2)] }.GetWallTiles(gap);
        Assert.That((tiles[0], tiles[^1], tiles.Count), Is.EqualTo((new RoomCoord(fromX, fromY), new RoomCoord(toX, toY), toX - fromX + toY - fromY + 1)));
    }

    [Test]
    public void Tiles_near_the_floor_are_those_in_a_square_around_it()
    {
        var area = new RoomArea([new(0, 0), new(4, 0), new(4, 1), new(1, 1), new(1, 3), new(0, 3)], "L");
        for (int gap = 0; gap < 4; gap++)
            for (int x = -5; x < 10; x++)
                for (int y = -5; y < 9; y++)
                {
                    bool near = false;
                    for (int i = -gap; i <= gap; i++) for (int j = -gap; j <= gap; j++) near |= area.IsFloor(x + i, y + j);
                    Assert.That(area.IsTileOccupied(x, y, gap), Is.EqualTo(near), $"{x}, {y} within {gap}");
                }
    }
}
