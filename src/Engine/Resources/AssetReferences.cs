/*
 * Lets asset fields in JSON hold a name or the asset itself. Add attaches the factory to the
 * matching properties of a type; for each, the factory builds a converter for a single asset, an
 * array or a list. All of them read an element through the shared Read, which looks strings up in
 * Resources and has StrictJson read anything else in place. Writing puts down names alone.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>Other files name assets of this class by their name alone, wherever below the folder they lie.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FoundBelowAttribute(string folder) : Attribute
{
    public readonly string folder = folder;
}

/// <summary>Converts asset fields in JSON: each is written as a path or inline. Fields that name the same path share one asset.</summary>
internal sealed class AssetReferences : JsonConverterFactory
{
    private static readonly AssetReferences instance = new();

    /// <summary>Sets the converter on fields only, so that an asset's own file is read normally.</summary>
    public static void Add(JsonTypeInfo info)
    {
        foreach (var property in info.Properties)
            if (instance.CanConvert(property.PropertyType)) property.CustomConverter = instance;
    }

    /// <summary>
    /// A collection is judged by its element, anything else by itself.
    /// </summary>
    public override bool CanConvert(Type type) => typeof(INamedAsset).IsAssignableFrom(ElementOf(type) ?? type);

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options)
    {
        // A converter is bound to one exact type, so an asset class T gets One<T>, T[] gets
        // Several<T> and List<T> gets Many<T>. Reflection is needed because T is known only at run
        // time.
        var converter = ElementOf(type) is not { } element ? typeof(One<>).MakeGenericType(type)
            : (type.IsArray ? typeof(Several<>) : typeof(Many<>)).MakeGenericType(element);
        return (JsonConverter)Activator.CreateInstance(converter)!;
    }

    /// <summary>
    /// Null means not a collection handled here. Only arrays and List itself count, so a field
    /// declared as an interface such as IList is left to the serializer.
    /// </summary>
    private static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    private static T Read<T>(ref Utf8JsonReader reader, JsonSerializerOptions options) where T : class, INamedAsset
    {
        // A field that is null as a whole does not come here, since the serializer sets it without
        // asking the converter. A null within a collection does, and goes on to ReadPart.
        if (reader.TokenType != JsonTokenType.String) return StrictJson.ReadPart<T>(ref reader, options)!;
        var name = reader.GetString()!;
        if (Resources.Named<T>(name) is { } asset) return asset;
        // The folder only makes the message clearer; the lookup above has already failed.
        string place = typeof(T).GetCustomAttribute<FoundBelowAttribute>(inherit: true) is { folder: var folder } ? $" in {folder}" : "";
        throw new JsonException($"There is no {typeof(T).Name} {name}{place}.");
    }

    private static List<T> ReadAll<T>(ref Utf8JsonReader reader, JsonSerializerOptions options) where T : class, INamedAsset
    {
        // A single name without brackets is refused, not taken as a list of one.
        if (reader.TokenType != JsonTokenType.StartArray) throw new JsonException("Several are written in brackets.");
        var found = new List<T>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) found.Add(Read<T>(ref reader, options));
        return found;
    }

    private static void Write<T>(Utf8JsonWriter writer, IEnumerable<T> assets) where T : INamedAsset
    {
        writer.WriteStartArray();
        foreach (var asset in assets) writer.WriteStringValue(asset.name);
        writer.WriteEndArray();
    }

    private sealed class One<T> : JsonConverter<T> where T : class, INamedAsset
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Read<T>(ref reader, options);
        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue(value.name);
    }

    private sealed class Several<T> : JsonConverter<T[]> where T : class, INamedAsset
    {
        /// <summary>
        /// Reads into a list first, as the number of elements is unknown until the closing bracket,
        /// then copies it to an array.
        /// </summary>
        public override T[] Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => [.. ReadAll<T>(ref reader, options)];
        public override void Write(Utf8JsonWriter writer, T[] value, JsonSerializerOptions options) => AssetReferences.Write(writer, value);
    }

    private sealed class Many<T> : JsonConverter<List<T>> where T : class, INamedAsset
    {
        public override List<T> Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => ReadAll<T>(ref reader, options);
        /// <summary>
        /// The class name is needed here, because the converter's own Write would hide the shared
        /// one.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, List<T> value, JsonSerializerOptions options) => AssetReferences.Write(writer, value);
    }
}
