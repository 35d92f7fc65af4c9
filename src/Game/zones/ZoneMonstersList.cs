/// <summary>Enemies that the spawn points of a zone may draw, by the names of their templates.</summary>
public sealed class ZoneMonstersList
{
    private const string Folder = "Enemies/";
    private Template[]? found;

    public required string[] monsters;

    /// <summary>Those that exist by now.</summary>
    public Template[] zonePossibleMonsters => found ??= [.. monsters.Select(name => Template.Find(Folder + name)).OfType<Template>()];
}
