using System.Text.Json;
using System.Text.Json.Serialization;

namespace Localization;

/// <summary>
/// A text that stands in the file of the thing it belongs to, in all languages. In play it is a text id like any other; a file may also give the
/// id of a text that several things share.
/// </summary>
[JsonConverter(typeof(Reader))]
public readonly record struct LocalText(int id)
{
    public static implicit operator int(LocalText text) => text.id;

    private sealed class Reader : JsonConverter<LocalText>
    {
        public override LocalText Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            new(reader.TokenType == JsonTokenType.Number
                ? reader.GetInt32()
                : LocalTextTable.IdOf(StrictJson.ReadPart<Translations>(ref reader, options)!));

        public override void Write(Utf8JsonWriter writer, LocalText value, JsonSerializerOptions options) => writer.WriteNumberValue(value.id);
    }
}

/// <summary>One text in the five languages, as content files write it. What is not translated yet is shown in English.</summary>
public sealed record Translations(string en, string? ru = null, string? de = null, string? es = null, string? zh = null)
{
    public static readonly Translations Nothing = new("");

    public string In(GameLanguage language) => language switch
    {
        GameLanguage.Russian => ru,
        GameLanguage.German => de,
        GameLanguage.Spanish => es,
        GameLanguage.Chinese => zh,
        _ => en,
    } ?? en;
}
