namespace Forge;

/// <summary>Finds what the forge makes, so that no list has to name it.</summary>
internal static class Subclasses
{
    /// <summary>One instance of each concrete class derived from <typeparamref name="T"/>, in the order of their names.</summary>
    public static T[] Create<T>() =>
    [
        .. from type in typeof(T).Assembly.GetTypes().OrderBy(type => type.Name, StringComparer.Ordinal)
           where type.IsSubclassOf(typeof(T)) && !type.IsAbstract
           select (T)Activator.CreateInstance(type)!,
    ];
}
