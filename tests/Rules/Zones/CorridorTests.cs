using ZoneGeneration;

/// <summary>Corridors are the same in all directions.</summary>
public sealed class CorridorTests
{
    private const DoorOrientation Top = DoorOrientation.Top, Bottom = DoorOrientation.Bottom, Left = DoorOrientation.Left, Right = DoorOrientation.Right;

    // A quarter turn to the left, and what it does to the sides
    private static RoomCoord Turned(RoomCoord corner) => new(-corner.y, corner.x);
    private static DoorOrientation Turned(DoorOrientation side) => side switch { Top => Left, Left => Bottom, Bottom => Right, _ => Top };
    private static MinMaxCoord Turned(MinMaxCoord tiles) =>
        MinMaxCoord.Between(Turned(new RoomCoord(tiles.xMin, tiles.yMin)), Turned(new RoomCoord(tiles.xMax, tiles.yMax)));

    private readonly record struct Wall(DoorOrientation Side, RoomCoord From, RoomCoord To)
    {
        public Wall Turn() => new(Turned(Side), Turned(From), Turned(To));

        public DoorDisposition Door()
        {
            var tiles = MinMaxCoord.Between(From, To);
            return new(new DoorArea { orientation = Side, points = [new(tiles.xMin, tiles.yMin), new(tiles.xMax, tiles.yMax)] }, default);
        }
    }

    [Test]
    public void A_turned_plan_has_turned_corridors()
    {
        foreach (var (start, end, kind) in new[]
        {
            (new Wall(Top, new(5, 10), new(7, 10)), new Wall(Bottom, new(5, 14), new(7, 14)), CorridorAssignment.Straight),
            (new Wall(Top, new(0, 5), new(2, 5)), new Wall(Left, new(6, 9), new(6, 11)), CorridorAssignment.Bent),
            (new Wall(Top, new(0, 5), new(2, 5)), new Wall(Right, new(-6, 9), new(-6, 11)), CorridorAssignment.Bent),
        })
        {
            var (a, b) = (start, end);
            var first = new CorridorDisposition(a.Door(), b.Door(), kind);
            var (whole, leg1, leg2) = (first.rect, first.rect1, first.rect2);
            for (int turn = 0; turn < 4; turn++)
            {
                a = a.Turn();
                b = b.Turn();
                whole = Turned(whole);
                leg1 = Turned(leg1);
                leg2 = Turned(leg2);
                var turned = new CorridorDisposition(a.Door(), b.Door(), kind);
                Assert.That((turned.rect, turned.rect1, turned.rect2), Is.EqualTo((whole, leg1, leg2)));
                if (kind == CorridorAssignment.Straight) Assert.That(new CorridorDisposition(b.Door(), a.Door(), kind).rect, Is.EqualTo(whole));
            }
        }
    }

    [Test]
    public void A_bend_to_the_right_in_numbers()
    {
        var bend = new CorridorDisposition(new Wall(Top, new(0, 5), new(2, 5)).Door(), new Wall(Left, new(6, 9), new(6, 11)).Door(), CorridorAssignment.Bent);
        Assert.That((bend.rect1, bend.rect2), Is.EqualTo((new MinMaxCoord(0, 2, 5, 11), new MinMaxCoord(0, 6, 9, 11))));
        Assert.That((bend.bendDir, bend.secondElbowOrientation, bend.secondElbowWidth, bend.cornerCoord),
            Is.EqualTo((BendDir.Positive, Orientation.Right, 2, new RoomCoord(0, 11))));
        Assert.That((bend.firstElbowLength, bend.secondElbowLength), Is.EqualTo((6, 6)));
    }

    /// <summary>Which tile of each leg the map draws as the corner, and how it turns the picture.</summary>
    [TestCase(Top, Right, 270, 0, 10, 0, 9)]
    [TestCase(Top, Left, 180, 1, 10, 1, 10)]
    [TestCase(Bottom, Right, 0, 0, -1, 0, 0)]
    [TestCase(Bottom, Left, 90, 1, -1, 1, -1)]
    public void Corners_of_bends(DoorOrientation side, DoorOrientation turn, int rotation, int x1, int y1, int x2, int y2)
    {
        int far = side == Top ? 9 : -1, near = turn == Right ? 6 : -4;
        var bend = new CorridorDisposition(new Wall(side, new(0, 5), new(2, 5)).Door(),
            new Wall(turn.Opposite(), new(near, far), new(near, far + 2)).Door(), CorridorAssignment.Bent);
        Assert.That(bend.cornerRotation, Is.EqualTo(rotation));
        Assert.That((bend.rect1MinMaxCoord.cornerTileX, bend.rect1MinMaxCoord.cornerTileY), Is.EqualTo((x1, y1)));
        Assert.That((bend.rect2MinMaxCoord.cornerTileX, bend.rect2MinMaxCoord.cornerTileY), Is.EqualTo((x2, y2)));
    }
}
