/// <summary>A tile that shows another pattern than the rest of its room.</summary>
public sealed record SpritedTile(int x, int y, string sprite);

/// <summary>The tiles of a room's floor, or of its wall, that have a pattern of their own.</summary>
public sealed class RoomSpriteMap(TileContentType type)
{
    private List<SpritedTile> _tiles = [];

    public SpritedTile[] tiles
    {
        get => [.. _tiles];
        set => _tiles = [.. value];
    }

    public SpritedTile? GetTile(int x, int y) => _tiles.Find(tile => tile.x == x && tile.y == y);

    /// <summary>Drops those that lie on no such tile. A piece of wall goes by the lower of its two.</summary>
    public void Update(RoomMap map) =>
        _tiles.RemoveAll(tile => map.GetTile(tile.x, tile.y)?.GetContentOfType(type) is not { } layer || type == TileContentType.Wall && !layer.isLower);

    /// <param name="sprite">Null restores the room's own pattern.</param>
    public void SetSpritesFromEditor(IEnumerable<RoomCoord> listTilesToSet, string? sprite)
    {
        foreach (var (x, y) in listTilesToSet)
        {
            _tiles.RemoveAll(tile => tile.x == x && tile.y == y);
            if (sprite != null) _tiles.Add(new(x, y, sprite));
        }
    }
}
