/// <summary>A map and its pins, as a designer has placed them.</summary>
public sealed class MapConfig
{
    public const string Folder = "MapConfig";

    [SpriteName] public required string map;
    public List<PinProperty> pins = [];

    public static List<MapConfig> getAllMapConfigs => Resources.LoadAll<MapConfig>(Folder);
}
