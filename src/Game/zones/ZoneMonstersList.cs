using System.Text.Json;
using System.Text.Json.Serialization;

/// <summary>Enemies that the spawn points of a zone may draw, by the names of their templates.</summary>
[FoundBelow("Monsters")]
public sealed class ZoneMonstersList : INamedAsset
{
    private const string Folder = "Enemies/";
    private Template[]? found;

    public string name { get; set; } = "";

    /// <summary>The template names; one that is listed twice is drawn twice as often.</summary>
    [JsonConverter(typeof(KnownKinds))]
    public required string[] monsters;

    public Template[] zonePossibleMonsters => found ??= [.. monsters.Where(IsFilled).Select(kind => Template.Get(Folder + kind))];

    /// <summary>The things without which what these enemies do can't be healed.</summary>
    public IEnumerable<ItemData> remedies =>
        zonePossibleMonsters.Select(kind => kind.Get<ICausesIllness>()?.remedy).OfType<string>().Distinct().Select(key => DataBaseManager.GetItem(key)!);

    private static bool IsFilled(string? slot)
    {
        if (!string.IsNullOrEmpty(slot)) return true;
        Log.Error("One of the zone possible mosnters slots is empty");
        return false;
    }

    /// <summary>Refuses a misspelt enemy where it stands.</summary>
    private sealed class KnownKinds : JsonConverter<string[]>
    {
        public override string[] Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var kinds = new List<string>();
            while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            {
                string kind = reader.GetString() ?? "";
                if (kind != "" && Template.Find(Folder + kind) == null) throw new JsonException($"There is no enemy {kind}.");
                kinds.Add(kind);
            }
            return [.. kinds];
        }

        public override void Write(Utf8JsonWriter writer, string[] value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
