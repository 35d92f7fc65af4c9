using System.Reflection;

/// <summary>Finds and builds the parts that have announced themselves for a scene.</summary>
public static class SceneParts
{
    public static IEnumerable<(MethodInfo Method, T Mark)> Of<T>(string scene) where T : ScenePartAttribute =>
        Announced<T>.All.Where(part => part.Mark.Scene == scene);

    public static IEnumerable<(MethodInfo Method, T Mark)> OfAllScenes<T>() where T : ScenePartAttribute => Announced<T>.All;

    /// <summary>Calls every method with this kind of mark.</summary>
    public static void Build<T>(string scene, params object[] arguments) where T : ScenePartAttribute
    {
        foreach (var (method, _) in Of<T>(scene)) Call(method, arguments);
    }

    /// <summary>Builds the scene's screens and overlays, and returns the screens as the elements of its switcher.</summary>
    public static List<UIElement> BuildInterface(string scene, SceneObject root)
    {
        var screens = new List<(string Name, Canvas Canvas)>();
        foreach (var (method, mark) in Of<InterfacePartAttribute>(scene))
        {
            var made = Call(method, root);
            if (mark is not ScreenAttribute screen) continue;
            var canvas = (Canvas)made!;
            canvas.enabled = false;
            screens.Add((screen.Name, canvas));
        }
        return [.. screens.GroupBy(screen => screen.Name, screen => screen.Canvas).Select(group => new UIElement(group.Key, [.. group]))];
    }

    internal static object? Call(MethodInfo method, params object[] arguments) => method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);

    /// <summary>The game's code is scanned once for each kind of mark.</summary>
    private static class Announced<T> where T : ScenePartAttribute
    {
        public static readonly (MethodInfo Method, T Mark)[] All =
        [
            .. Marked.Methods<T>()
                .OrderBy(part => part.Mark.Order)
                .ThenBy(part => $"{part.Method.DeclaringType}.{part.Method.Name}", StringComparer.Ordinal),
        ];
    }
}
