/// <summary>One tile of a room's map, with what lies on it.</summary>
public sealed class RoomTile(int x, int y)
{
    /// <summary>Counted from the room's origin.</summary>
    public readonly int x = x, y = y;

    /// <summary>
    /// Layers for the room and for the map lie here together, in the order in which they were
    /// added. The lookups below return the first that fits, so that order decides between two of a
    /// kind.
    /// </summary>
    public readonly List<TileContent> content = [];

    /// <summary>Above the topmost floor of its column.</summary>
    public bool overFloor;

    public RoomCoord at => new(x, y);
    public Vector2 pos => new(x, y);

    public bool isFloor => GetContentOfType(TileContentType.Floor) != null;
    public bool isWall => GetContentOfType(TileContentType.Wall) != null;
    public bool isBaseWall => content.Exists(static c => c is { type: TileContentType.Wall, isBase: true });
    [Established] public bool isDoor => GetContentOfType(TileContentType.Door) != null;
    [Established] public bool isEmpty => content.Count == 0;

    public bool IsBorder(ContentPurpose purpose) => GetContentOfType(TileContentType.Border, purpose) != null;
    [Established] public bool IsBorderOrCorner(ContentPurpose purpose) => IsBorder(purpose) || GetContentOfType(TileContentType.Corner, purpose) != null;

    /// <summary>
    /// Takes a layer of either purpose; use the overload where a border or corner of the room must
    /// not be mistaken for one of the map. Null when there is none.
    /// </summary>
    public TileContent? GetContentOfType(TileContentType type) => content.Find(c => c.type == type);
    public TileContent? GetContentOfType(TileContentType type, ContentPurpose purpose) => content.Find(c => c.type == type && c.purpose == purpose);

    /// <summary>
    /// A tile can have a border for each of several sides, so the side has to match as well as the
    /// type.
    /// </summary>
    public TileContent? GetMapBorder(RoomBorderOrientation side) =>
        content.Find(c => c is { type: TileContentType.Border, purpose: ContentPurpose.MiniMap } && c.borderOrientation == side);
}
