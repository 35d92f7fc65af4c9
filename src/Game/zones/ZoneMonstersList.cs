/// <summary>Enemies that the spawn points of a zone may draw, by the names of their templates.</summary>
[FoundBelow("Monsters")]
public sealed class ZoneMonstersList : INamedAsset
{
    private const string Folder = "Enemies/";
    private Template[]? found;

    public string name { get; set; } = "";

    /// <summary>The template names; one that is listed twice is drawn twice as often.</summary>
    public required string[] monsters;

    public Template[] zonePossibleMonsters => found ??= [.. monsters.Where(IsFilled).Select(Enemy)];

    private Template Enemy(string kind) => Template.Find(Folder + kind) ?? throw new ContentException($"Monsters/{name}.json", $"there is no enemy {kind}");

    private static bool IsFilled(string? slot)
    {
        if (!string.IsNullOrEmpty(slot)) return true;
        Log.Error("One of the zone possible mosnters slots is empty");
        return false;
    }
}
