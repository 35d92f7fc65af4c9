namespace Forge;

/// <summary>Finds the classes of a kind. Art that asks here is made again when one of them changes; any other search ties it to all code.</summary>
internal static class Subclasses
{
    /// <summary>One instance of each class that derives from <typeparamref name="T"/>, in the order of their names.</summary>
    public static T[] Create<T>() => [.. Of(typeof(T)).Select(type => (T)Activator.CreateInstance(type)!)];

    public static IEnumerable<Type> Of(Type kind) =>
        kind.Assembly.GetTypes().Where(type => type.IsSubclassOf(kind) && !type.IsAbstract).OrderBy(type => type.Name, StringComparer.Ordinal);
}
