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
        int column = ((tilePosition.x + threshold.x) * Tile % pattern.width + pattern.width) % pattern.width;
        int row = (config.builtWallHeight - up - LintelHeight) * Tile % pattern.height;
        var mask = new Rectangle(column - pattern.pivotX, row - pattern.pivotY, Tile, LintelHeight * Tile);
        var upperLeft = threshold.ToVector2() + new Vector2(0, up + LintelHeight);
        var at = upperLeft + new Vector2(-mask.X, mask.Y) / Tile;
        SceneObject.Make("Lintel", lintels, at)
            .Add(new SpriteView(wallSpriteMaterial!.sprite, "Player") { mask = mask, darkest = 0, nearer = at.Y - threshold.y });
    }
}
