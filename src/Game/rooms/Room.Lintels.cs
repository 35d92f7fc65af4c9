/// <summary>A high wall goes on above a top door, and must hide whoever walks into the doorway.</summary>
public partial class Room
{
    private const string Lintels = "Lintels";
    private const int DoorHeight = 2, LintelHeight = 2;             // tiles

    /// <summary>Lays each piece of wall above a top door once more, as a sprite that is sorted among the units by the door's threshold.</summary>
    public void AdjustWallSortingLayerAboveDoors()
    {
        if (config.wallHeight <= DoorHeight || Sprites.Find(wallSpriteMaterial?.sprite ?? "") is not { } pattern) return;
        wallsContainer.Find(Lintels)?.Destroy();
        var lintels = SceneObject.Make(Lintels, wallsContainer);
        foreach (var door in doors.Select(door => door.props).Where(door => door.orientation == DoorOrientation.Top))
            for (int x = door.localPosition.x; x < door.localPosition.x + door.width; x++)
                for (int up = DoorHeight; WallAt(x, door.localPosition.y + up) is { } wall; up++)
                    if (wall.isLower) AddLintel(lintels, pattern, new(x, door.localPosition.y), up);
    }

    private TileContent? WallAt(int x, int y) => map.GetTile(x, y)?.content.Find(content => content.type == TileContentType.Wall);

    /// <summary>The sprite is the wall's whole pattern, shifted and masked so that it shows the pixels that the room's picture has there.</summary>
    /// <param name="up">Tiles from the threshold to the piece's lower edge.</param>
    private void AddLintel(SceneObject lintels, SpriteData pattern, RoomCoord threshold, int up)
    {
        const int Tile = PixelGrid.PixelsPerUnit;

        // in the pattern: it runs on from room to room, and down from the wall's upper edge
        int left = (tilePosition.x + threshold.x) * Tile % pattern.width, top = (config.builtWallHeight - up - LintelHeight) * Tile % pattern.height;
        if (left < 0) left += pattern.width;
        var piece = new Rectangle(left - pattern.pivotX, top - pattern.pivotY, Tile, LintelHeight * Tile);

        // in the room: the pivot lies as far from the piece's corner as in the pattern
        var corner = threshold.ToVector2() + new Vector2(0, up + LintelHeight);
        var pivot = corner - new Vector2(piece.X, -piece.Y) / Tile;
        SceneObject.Make("Lintel", lintels, pivot)
            .Add(new SpriteView(wallSpriteMaterial!.sprite, "Player") { mask = piece, darkest = 0, nearer = pivot.Y - threshold.y });
    }
}
