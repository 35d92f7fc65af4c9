using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using System.Text.Unicode;

namespace Engine;

/// <summary>Marks a base class whose files say with "kind" which of its classes they describe.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class KindsAttribute : Attribute;

/// <summary>A content file that can't be used, with the place of the fault.</summary>
public sealed class ContentException(string file, string reason, Exception? inner = null) : Exception($"{file}: {reason}", inner);

/// <summary>JSON as designers write it: unknown and repeated fields are errors, enumerations stand by name, public fields by theirs.</summary>
public static class StrictJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        AllowDuplicateProperties = false,
        RespectNullableAnnotations = true,
        AllowOutOfOrderMetadataProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        WriteIndented = true,
        Encoder = JavaScriptEncoder.Create(UnicodeRanges.All),
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { AddKinds, AssetReferences.Add } },
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false), new VectorConverter(), new ColorConverter() },
    };

    public static object Read(Type type, string text, string file)
    {
        try
        {
            return JsonSerializer.Deserialize(text, BaseWithKinds(type), Options) ?? throw new ContentException(file, "is empty");
        }
        catch (JsonException fault)
        {
            long? line = fault.LineNumber + 1;
            string? way = fault.Path;
            while (fault is PartException { InnerException: JsonException inner })
            {
                fault = inner;
                line += fault.LineNumber;
                way += fault.Path?[1..];
            }
            throw new ContentException($"{file}({line})", $"{fault.Message.Split(" Path:")[0]} at {way}", fault);
        }
    }

    /// <summary>Reads a value for a converter, so that the line of a fault in it can be told.</summary>
    public static T? ReadPart<T>(ref Utf8JsonReader reader, JsonSerializerOptions options)
    {
        var start = reader;
        try { return JsonSerializer.Deserialize<T>(ref reader, options); }
        catch (JsonException fault)
        {
            reader = start;                                         // the outer fault tells where the value begins, the inner one counts from there
            if (start.TokenType == JsonTokenType.String) throw new JsonException($"There is no {typeof(T).Name} {start.GetString()}.");
            throw new PartException(fault);
        }
    }

    private sealed class PartException(JsonException fault) : JsonException(fault.Message, fault);

    public static T Read<T>(string text, string file) =>
        Read(typeof(T), text, file) is T read ? read : throw new ContentException(file, $"is no {typeof(T).Name}");

    private static Type BaseWithKinds(Type type)
    {
        for (var at = type; at != null; at = at.BaseType) if (at.IsDefined(typeof(KindsAttribute), false)) return at;
        return type;
    }

    private static void AddKinds(JsonTypeInfo info)
    {
        if (!info.Type.IsDefined(typeof(KindsAttribute), false)) return;
        info.PolymorphismOptions = new()
        {
            TypeDiscriminatorPropertyName = "kind",
            UnknownDerivedTypeHandling = JsonUnknownDerivedTypeHandling.FailSerialization,
        };
        foreach (var kind in Marked.types.Where(t => !t.IsAbstract && info.Type.IsAssignableFrom(t)))
            info.PolymorphismOptions.DerivedTypes.Add(new(kind, kind.Name));
    }

    private sealed class VectorConverter : JsonConverter<Vector2>
    {
        public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var numbers = ReadPart<float[]>(ref reader, options);
            return numbers is { Length: 2 } ? new(numbers[0], numbers[1]) : throw new JsonException("A place is written as [x, y].");
        }

        public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options)
        {
            writer.WriteStartArray();
            writer.WriteNumberValue(value.X);
            writer.WriteNumberValue(value.Y);
            writer.WriteEndArray();
        }
    }

    private sealed class ColorConverter : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Colors.TryParse(reader.GetString() ?? "", out var color) ? color : throw new JsonException("A colour is written as \"rrggbb\" or \"rrggbbaa\".");

        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => writer.WriteStringValue(Colors.Hex(value));
    }
}
