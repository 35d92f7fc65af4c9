/// <summary>Outlines are written as "x y, x y, …".</summary>
public sealed class OutlineEditorTests
{
    private const string Box = "0 0, 8 0, 8 4, 0 4", Hook = "0 0, 8 0, 8 6, 6 6, 6 2, 0 2";

    [TestCase(Box, 2, "10 5", "0 0, 10 0, 10 5, 0 5", 2, TestName = "a corner drags both its edges")]
    [TestCase("0 0, 3 0, 8 0, 8 4, 0 4", -5, "-1 -1", "-1 -1, 3 -1, 8 -1, 8 4, -1 4", -5, TestName = "and the points on them")]
    [TestCase(Box, 2, "0 4", Box, 2, TestName = "no point moves onto another")]
    [TestCase(Hook, 4, "6 -1", Hook, 4, TestName = "edges never cross")]
    [TestCase("0 0, 3 0, 8 0, 8 4, 0 4", 1, "3 -2", "0 0, 3 0, 3 -2, 4 -2, 4 0, 8 0, 8 4, 0 4", 2, TestName = "a long edge gets a notch towards its far end")]
    [TestCase("0 0, 8 0, 8 4, 0 4, 0 1", 4, "-2 1", "0 1, 0 0, 8 0, 8 4, 0 4, 0 2, -2 2, -2 1", 7, TestName = "also when that end lies behind")]
    [TestCase("0 0, 1 0, 3 0, 3 4, 0 4", 1, "1 -2", "0 0, 1 0, 1 -2, 3 -2, 3 4, 0 4", 2, TestName = "a short edge takes its far end along")]
    [TestCase("0 0, 3 0, 8 0, 8 4, 0 4", 1, "5 0", "0 0, 3 0, 8 0, 8 4, 0 4", 1, TestName = "no point slides along its edge")]
    public void A_point_is_moved(string before, int index, string to, string after, int indexAfter)
    {
        var outline = Outline(before);
        Assert.That(outline.MovePointWithUndo(index, Points(to)[0]), Is.EqualTo(indexAfter));
        Assert.That(outline.ToArray(), Is.EqualTo(Points(after)));
    }

    [TestCase(Box, 1, Box)]
    [TestCase("0 0, 3 0, 8 0, 8 4, 0 4", 1, Box)]
    [TestCase("0 0, 8 0, 8 2, 4 2, 4 4, 0 4", 2, "0 0, 4 0, 4 2, 4 4, 0 4")]
    public void A_removal_leaves_a_floor_without_slants(string before, int index, string after)
    {
        var outline = Outline(before);
        outline.RemoveAtWithUndo(index);
        Assert.That((outline.ToArray(), outline.Check()), Is.EqualTo((Points(after), (string?)null)));
    }

    [Test]
    public void A_finished_outline_has_corners_only_and_begins_at_the_origin()
    {
        var outline = Outline("-2 1, 3 1, 6 1, 6 5, -2 5");
        outline.RemoveNoneCornerPoints();
        outline.NormalizeCoords();
        Assert.That(outline.ToArray(), Is.EqualTo(Points(Box)));
    }

    [Test]
    public void A_new_door_is_measured_from_the_lower_end_of_its_edge()
    {
        var door = new DoorPoint(new(6, 0), DoorOrientation.Bottom, 0, LineDir.Horizontal, new(10, 0), new(2, 0), passageSize: 2, gap: 0);
        Assert.That((door.scalarCoord, door.newDoorCoord1, door.newDoorCoord2), Is.EqualTo((4f, new Vector2(5, 0), new Vector2(7, 0))));
    }

    private static FloorVertices Outline(string points)
    {
        var outline = new FloorVertices(Points(points));
        outline.UpdateCornerMarks();
        return outline;
    }

    private static Vector2[] Points(string text) =>
        [.. text.Split(", ").Select(point => point.Split(' ').Select(int.Parse).ToArray()).Select(xy => new Vector2(xy[0], xy[1]))];
}
