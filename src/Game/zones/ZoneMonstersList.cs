/// <summary>Enemies that the spawn points of a zone may draw, by the names of their templates.</summary>
[FoundBelow("Monsters")]
public sealed class ZoneMonstersList : INamedAsset
{
    private const string Folder = "Enemies/";
    private Template[]? found;

    public string name { get; set; } = "";

    /// <summary>The template names; one that is listed twice is drawn twice as often.</summary>
    public required string[] monsters;

    public Template[] zonePossibleMonsters => found ??= Array.ConvertAll(monsters, kind => Template.Get(Folder + kind));
}
