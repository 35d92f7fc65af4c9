using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Marks a static function that builds an object, numbers included; the path is how it is found.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public readonly string path = path;
}

/// <summary>
/// What copies are made from. Files name it by its path. The builder runs once for each copy, so its records are new each time and shared assets stay shared.
/// </summary>
[JsonConverter(typeof(Converter))]
public sealed class Template(string path, Func<SceneObject> build)
{
    private static Dictionary<string, Template>? scanned;
    private SceneObject? sample;

    public readonly string path = path;

    private static Dictionary<string, Template> all => scanned ??= Scan();

    /// <summary>Finds a template by path; null when there is none.</summary>
    public static Template? Find(string path) => all.GetValueOrDefault(path);

    public static Template Get(string path) => Find(path) ?? throw new ArgumentException($"There is no template {path}");

    public static IEnumerable<Template> every => all.Values.OrderBy(t => t.path, StringComparer.Ordinal);

    public static IEnumerable<Template> Below(string folder) =>
        all.Values.Where(t => t.path.StartsWith(folder.TrimEnd('/') + "/", StringComparison.Ordinal)).OrderBy(t => t.path, StringComparer.Ordinal);

    /// <summary>Registers a template that is derived from data, such as one for each item, room or look.</summary>
    public static Template Add(string path, Func<SceneObject> build) => all[path] = new(path, build);

    public string name => this.path[(this.path.LastIndexOf('/') + 1)..];

    /// <summary>Builds an instance, positions it, and adds it to the scene.</summary>
    public SceneObject Make(SceneObject? parent = null, Vector2 at = default)
    {
        var made = Plan();
        if (parent == null) made.localPosition = at;
        else made.localPosition = parent.ToLocal(at);
        World.Place(made, parent);
        return made;
    }

    public T Make<T>(SceneObject? parent = null, Vector2 at = default) where T : class =>
        Make(parent, at).Get<T>() ?? throw new InvalidOperationException($"{this.path} has no {typeof(T).Name}");

    /// <summary>Builds an instance that is not in the scene yet, for builders that nest it in another object.</summary>
    public SceneObject Plan()
    {
        using var unseeded = GameRandom.Scope(GameRandom.common);   // a changed template must not change what a seed builds
        var made = build();
        made.template = this;
        return made;
    }

    /// <summary>Returns a component of a sample instance, which is never part of a scene.</summary>
    public T? Get<T>() where T : class => (sample ??= Plan()).GetBelow<T>(inactive: true);

    public override string ToString() => this.path;

    private static Dictionary<string, Template> Scan()
    {
        var found = new Dictionary<string, Template>(StringComparer.Ordinal);
        foreach (var (method, mark) in Marked.Methods<TemplateAttribute>())
            if (!found.TryAdd(mark.path, new(mark.path, method.CreateDelegate<Func<SceneObject>>())))
                throw new InvalidOperationException($"Two templates are called {mark.path}");
        foreach (var (method, _) in Marked.Methods<TemplatesAttribute>())
            foreach (var template in method.CreateDelegate<Func<IEnumerable<Template>>>()()) found.Add(template.path, template);
        return found;
    }

    [Reset]
    private static void Reset() => scanned = null;

    private sealed class Converter : JsonConverter<Template>
    {
        public override Template Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.GetString() is { } path && Find(path) is { } found ? found : throw new JsonException("There is no such template.");

        public override void Write(Utf8JsonWriter writer, Template value, JsonSerializerOptions options) => writer.WriteStringValue(value.path);
    }
}
