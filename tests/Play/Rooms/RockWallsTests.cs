using ZoneGeneration;

/// <summary>The rock that is drawn around a cave agrees with the floor that can be walked on.</summary>
public sealed class RockWallsTests
{
    private const float Overhang = .4f;                             // units by which rock may stand inside a corner of the floor

    [TestCase("Maw"), TestCase("Snail"), TestCase("Drowned")]
    public void Crags_stand_along_every_upper_edge_and_no_rock_lies_on_open_floor(string name)
    {
        using var game = TestGame.InRoom();
        var room = ZoneGenerator.BuildTestRoom(RoomNames.Get("Cave/" + name));
        var picture = room.floorContainer.Get<RoomPicture>()!;
        var (crags, stones) = (FeetOf("Crag"), FeetOf("Stone"));
        bool IsFloor(Vector2 at) => room.config.area.IsFloor((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        Vector2[] around = [new(Overhang, Overhang), new(Overhang, -Overhang), new(-Overhang, Overhang), new(-Overhang, -Overhang)];
        var edges = room.map.GetBaseWallTiles().Select(tile => tile.pos + Vector2.UnitX / 2);

        Assert.That(edges.Where(edge => !crags.Any(foot => Vector2.Distance(foot, edge) < .7f)), Is.Empty);
        Assert.That(crags.Concat(stones).Where(foot => around.All(step => IsFloor(foot + step))), Is.Empty);

        room.Repaint();
        Assert.That(FeetOf("Crag"), Is.EqualTo(crags), "a door that comes to light must not move the walls");

        Vector2[] FeetOf(string kind)
        {
            var shapes = PropPicture.Frames($"{room.wallSpriteMaterial!.sprite}/{kind}", 8).Select(Sprites.Get).ToHashSet();
            return [.. picture.pieces.Where(piece => shapes.Contains(piece.sprite)).Select(piece =>
                new Vector2(piece.origin.X + piece.sprite.pivotX, -piece.origin.Y - piece.sprite.pivotY) / PixelGrid.PixelsPerUnit - room.Object.position)];
        }
    }

    [Test]
    public void A_borrowed_cave_leaves_its_own_rock_behind()
    {
        using var game = TestGame.InRoom();
        Assert.That(RoomNames.Get("Cave/Hive").randomWallSprite!.sprite, Is.EqualTo("Rooms/Cave/Sandstone"));
        Assert.That(RoomNames.Get("Cave/Hive as Crypt").randomWallSprite!.sprite, Does.StartWith("Rooms/Crypt/"));
    }
}
