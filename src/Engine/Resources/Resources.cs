using System.Reflection;

namespace Engine;

/// <summary>Marks a static function that makes an asset in code; the path is how it is found.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class AssetAttribute(string path) : Attribute
{
    public readonly string path = path;
}

/// <summary>An asset that is known by the name of its file.</summary>
public interface INamedAsset
{
    string name { get; set; }
}

/// <summary>An asynchronous asset load, polled once a frame.</summary>
public sealed class ResourceLoad<T>(string path) where T : class
{
    private T? loaded;
    private readonly int since = Clock.frameCount;

    public bool isDone => Clock.frameCount > since;

    /// <summary>The asset; null when it doesn't exist or can't be read.</summary>
    public T? asset => isDone ? loaded ??= Resources.Load<T>(path) : null;
}

/// <summary>
/// Assets by path below the content folder: a template, a function that makes the asset, or a file. Each is read once and shared until it is released.
/// </summary>
public static class Resources
{
    private static readonly Dictionary<string, object> loaded = new(StringComparer.Ordinal);
    private static readonly Dictionary<string, Dictionary<string, string>> pathsByName = new(StringComparer.Ordinal);
    private static Dictionary<string, Func<object>>? scanned;

    /// <summary>The folder that designers edit.</summary>
    public static string contentFolder { get; set; } = Locate("content");

    /// <summary>The folder of pictures, fonts and sounds that the forge makes.</summary>
    public static string madeFolder { get; set; } = Locate("made", "artifacts/made");

    /// <summary>Loads an asset by path; null when there is none of this type. A fault in a file is logged with its position.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (typeof(T) == typeof(Template)) return Template.Find(path) as T;
        if (loaded.TryGetValue(path, out var known)) return known as T;
        try
        {
            if (Read(typeof(T), path) is not { } asset) return null;
            if (asset is INamedAsset named) named.name = NameOf(path);
            loaded[path] = asset;
            return asset as T;
        }
        catch (ContentException fault)
        {
            Log.Error(fault.Message);
            return null;
        }
    }

    /// <summary>An asset as another file names it: by its path, or by its name alone when its class is known by that.</summary>
    public static T? Named<T>(string name) where T : class
    {
        if (typeof(T).GetCustomAttribute<FoundBelowAttribute>(inherit: true) is not { folder: var folder }) return Load<T>(name);
        if (!pathsByName.TryGetValue(folder, out var paths))
        {
            paths = new(StringComparer.Ordinal);
            foreach (var path in Files(folder)) paths.TryAdd(NameOf(path), path);
            pathsByName[folder] = paths;
        }
        return paths.TryGetValue(name, out var found) ? Load<T>(found) : null;
    }

    public static ResourceLoad<T> LoadAsync<T>(string path) where T : class => new(path);

    /// <summary>All assets of a type below a folder, in the order of their paths; others found there are passed over.</summary>
    public static List<T> LoadAll<T>(string folder) where T : class
    {
        if (typeof(T) == typeof(Template)) return [.. Template.Below(folder).Cast<T>()];
        var paths = Files(folder).Concat(made.Keys.Where(p => p.StartsWith(folder + "/", StringComparison.Ordinal))).Distinct().Order(StringComparer.Ordinal);
        return [.. paths.Select(Load<T>).OfType<T>()];
    }

    /// <summary>Paths of all files below a folder, without extensions. A <see cref="StrayFile"/> is passed over.</summary>
    public static IEnumerable<string> Files(string folder)
    {
        var root = Path.Combine(contentFolder, folder);
        if (!Directory.Exists(root)) return [];
        return Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(contentFolder, file).Replace('\\', '/')).Where(path => !StrayFile.Is(path))
            .Select(path => Path.ChangeExtension(path, null)).Order(StringComparer.Ordinal);
    }

    public static string? Text(string pathWithEnding)
    {
        var file = Path.Combine(contentFolder, pathWithEnding);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>Removes an asset from the cache; existing references stay valid.</summary>
    public static void Release(string path) => loaded.Remove(path);

    private static Dictionary<string, Func<object>> made =>
        scanned ??= Marked.Methods<AssetAttribute>().ToDictionary(m => m.Mark.path, m => m.Method.CreateDelegate<Func<object>>(), StringComparer.Ordinal);

    private static object? Read(Type type, string path)
    {
        if (made.TryGetValue(path, out var make)) return make();
        return Text(path + ".json") is { } json ? StrictJson.Read(type, json, path + ".json") : null;
    }

    /// <summary>Finds a folder beside the program, or in the project's folder above it.</summary>
    private static string Locate(params string[] names)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            foreach (var name in names)
                if (Directory.Exists(Path.Combine(folder.FullName, name))) return Path.Combine(folder.FullName, name);
        return Path.Combine(AppContext.BaseDirectory, names[0]);
    }

    [Reset]
    private static void Reset()
    {
        loaded.Clear();
        pathsByName.Clear();
        scanned = null;
    }
}
