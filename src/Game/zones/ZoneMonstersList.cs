/// <summary>Enemies that the spawn points of a zone may draw, by the names of their templates.</summary>
public sealed class ZoneMonstersList
{
    private const string Folder = "Enemies/";
    private Template[]? found;

    /// <summary>Who is named twice comes twice as often.</summary>
    public required string[] monsters;

    public Template[] zonePossibleMonsters => found ??= Array.ConvertAll(monsters, name => Template.Get(Folder + name));
}
