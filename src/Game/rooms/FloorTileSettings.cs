/// <summary>How floors sound under feet.</summary>
public sealed class FloorTileSettings
{
    private const string Path = "Audio/FloorTileSettings";

    public required FloorTileMap[] floorTileTypeList;

    public sealed record FloorTileMap(string sprite, FloorType type);

    /// <summary>Returns the floor's sound type; the default is stone.</summary>
    public static FloorType TypeOf(string sprite) =>
        Resources.Load<FloorTileSettings>(Path)?.floorTileTypeList.FirstOrDefault(t => t.sprite == sprite) is { type: not FloorType.None } found
            ? found.type
            : FloorType.Stone;
}
