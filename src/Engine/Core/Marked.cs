using System.Reflection;

namespace Engine;

/// <summary>Finds marked methods in all assemblies that belong to the game. Each kind of mark is searched once.</summary>
public static class Marked
{
    private const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [SurvivesReset] private static readonly List<Assembly> assemblies = [typeof(Marked).Assembly];
    [SurvivesReset] private static readonly Dictionary<Type, object> methodsByMark = [];
    [SurvivesReset] private static (MethodInfo Method, object Mark)[]? marks;

    /// <summary>Adds the assembly of the game, whose templates and resets count from now on.</summary>
    public static void Include(Assembly assembly)
    {
        if (assemblies.Contains(assembly)) return;
        assemblies.Add(assembly);
        methodsByMark.Clear();
        marks = null;
    }

    public static IEnumerable<Type> types => assemblies.SelectMany(a => a.GetTypes());

    public static IEnumerable<(MethodInfo Method, T Mark)> Methods<T>() where T : Attribute
    {
        if (!methodsByMark.TryGetValue(typeof(T), out var found)) methodsByMark[typeof(T)] = found = Search<T>().ToArray();
        return ((MethodInfo, T)[])found;
    }

    internal static void ResetAll()
    {
        foreach (var (method, _) in Methods<ResetAttribute>()) method.Invoke(null, null);
    }

    private static IEnumerable<(MethodInfo, T)> Search<T>() where T : Attribute =>
        from marked in marks ??= [.. types.Where(type => !type.Name.StartsWith('<')).SelectMany(MarksIn)]
        where marked.Mark is T
        select (marked.Method, (T)marked.Mark);

    /// <summary>Leaves out the compiler's own attributes: whoever keeps a method keeps all that is known about its type in memory.</summary>
    private static IEnumerable<(MethodInfo, object)> MarksIn(Type type) =>
        from method in type.GetMethods(Statics)
        from mark in method.GetCustomAttributes(inherit: false)
        where assemblies.Contains(mark.GetType().Assembly)
        select (method, mark);
}
