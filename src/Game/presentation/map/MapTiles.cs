/// <summary>One piece of wall on the map.</summary>
/// <param name="template">The path of its <see cref="MapTiles"/>.</param>
/// <param name="place">Its middle, in units of the world.</param>
/// <param name="rotation">Degrees, counter-clockwise.</param>
/// <param name="length">Tiles to which it is stretched.</param>
/// <param name="isMirrored">For a corridor's side line: the other edge of its half tile is inked.</param>
public readonly record struct MapPiece(string template, Vector2 place, int rotation, float length = 1, bool isMirrored = false);

/// <summary>
/// All pieces of one kind in a room or corridor, drawn as one batch. The template holds the shape of a piece: a line or a dot that keeps
/// whole pixels at every zoom.
/// </summary>
public sealed class MapTiles : Patches
{
    public const string wallTemplate = "UI/MiniMapRoomBorder", wallTemplateRI = "UI/MiniMapRoomBorderRI", cornerTemplate = "UI/MiniMapRoomCorner";
    public const string corridorTemplate = "UI/MiniMapRoomCorridor", corridorTemplateRI = "UI/MiniMapRoomCorridorRI";
    public const string corridorCornerTemplate = "UI/MiniMapRoomCorridorCorner";

    // Unturned, a piece has the floor below it, and a corner has it at the lower right.
    private static readonly Patch LowerEdge = new(new(-.5f, -.5f), new(.5f, -.5f), new(0, 1));
    private static readonly Patch LowerRightCorner = new(new(.5f, -.5f), new(.5f, -.5f), new(-1, 1));
    private static readonly Patch HalfLowerEdge = new(new(-.25f, -.5f), new(.25f, -.5f), new(0, 1));

    // Unturned, a corridor's side has the floor above it, and its bend has it at the upper right.
    private static readonly Patch Side = LowerEdge with { outwards = new(0, -1) };
    private static readonly Patch[] Bend = [Side, new(Side.from, new(-.5f, .5f), new(-1, 0)), new(Side.from, Side.from, new(-1, -1))];

    /// <summary>In tiles from the piece's middle.</summary>
    private Patch[] shape = [];

    /// <param name="at">The piece's place in coordinates of the map.</param>
    public void Add(MapPiece piece, Vector2 at)
    {
        var size = new Vector2(piece.length, 1) * MiniMap.wallSize;
        foreach (var (from, to, outwards) in shape.Select(line => piece.isMirrored ? Mirrored(line) : line))
            all.Add(new(at + Turned(from * size, piece.rotation), at + Turned(to * size, piece.rotation),
                Turned(outwards.ToVector2(), piece.rotation).ToPoint()));
    }

    private static Patch Mirrored(Patch line)
    {
        var across = new Vector2(0, MapShapes.LineWidth);
        return new(line.from + across, line.to + across, new(line.outwards.X, -line.outwards.Y));
    }

    /// <summary>Pieces turn by quarters, so sine and cosine are whole numbers.</summary>
    private static Vector2 Turned(Vector2 way, int degrees)
    {
        var turn = Vector2.Round(Vector2.Rotate(Vector2.UnitX, float.DegreesToRadians(degrees)));
        return new(way.X * turn.X - way.Y * turn.Y, way.X * turn.Y + way.Y * turn.X);
    }

    [Template(wallTemplate)] private static SceneObject Border() => Build("Borders", LowerEdge);
    [Template(wallTemplateRI)] private static SceneObject Stub() => Build("SecretDoorStub", LowerEdge);
    [Template(cornerTemplate)] private static SceneObject Corner() => Build("Corners", LowerRightCorner);
    [Template(corridorTemplate)] private static SceneObject Corridor() => Build("Sides", Side);
    [Template(corridorTemplateRI)] private static SceneObject Filler() => Build("WallFillers", HalfLowerEdge);
    [Template(corridorCornerTemplate)] private static SceneObject CorridorCorner() => Build("Bend", Bend);

    private static SceneObject Build(string name, params Patch[] shape)
    {
        var made = new SceneObject(name);
        made.Add(new MapTiles { shape = shape });
        return made;
    }
}
