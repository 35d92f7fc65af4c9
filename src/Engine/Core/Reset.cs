using System.Reflection;

namespace Engine;

/// <summary>Marks a static method without parameters that puts static state back to what it was before start-up.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ResetAttribute : Attribute;

/// <summary>Finds marked methods once for all assemblies that belong to the game.</summary>
public static class Marked
{
    private static readonly List<Assembly> assemblies = [typeof(Marked).Assembly];

    /// <summary>Adds the assembly of the game, whose templates and resets count from now on.</summary>
    public static void Include(Assembly assembly)
    {
        if (!assemblies.Contains(assembly)) assemblies.Add(assembly);
    }

    public static IEnumerable<Type> Types => assemblies.SelectMany(a => a.GetTypes());

    public static IEnumerable<(MethodInfo Method, T Mark)> Methods<T>() where T : Attribute =>
        from type in Types
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        from mark in method.GetCustomAttributes<T>()
        select (method, mark);

    internal static void ResetAll()
    {
        foreach (var (method, _) in Methods<ResetAttribute>()) method.Invoke(null, null);
    }
}
