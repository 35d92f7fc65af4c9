namespace Engine;

/// <summary>Marks a static method that fills an empty scene; the name is how the scene is loaded.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public readonly string name = name;
}

/// <summary>A pending scene load; it completes at the end of the frame in which <see cref="allowed"/> is set.</summary>
public sealed class SceneLoad(string name)
{
    public readonly string name = name;
    public bool allowed = true;
}

/// <summary>Scenes by name, one at a time. The old one is gone whole before the new one starts.</summary>
public static class Scenes
{
    private static Dictionary<string, Action>? scanned;
    private static SceneLoad? next;

    public static string Current { get; private set; } = "";

    /// <summary>Changes with every scene, also when the same one is loaded again.</summary>
    public static SceneLoad? lastLoad { get; private set; }

    public static IEnumerable<string> names => builders.Keys;

    private static Dictionary<string, Action> builders =>
        scanned ??= Marked.Methods<SceneAttribute>().ToDictionary(m => m.Mark.name, m => m.Method.CreateDelegate<Action>());

    /// <summary>Asks for a scene; it replaces the current one at the end of a frame. A later call takes the place of an earlier one.</summary>
    public static SceneLoad Load(string name)
    {
        if (!builders.ContainsKey(name)) throw new ArgumentException($"There is no scene {name}");
        return next = new(name);
    }

    internal static void SwitchIfAsked()
    {
        if (next is not { allowed: true } load) return;
        next = null;
        World.ClearScene();
        Clock.ReleaseSceneHolds();
        Current = load.name;
        lastLoad = load;
        try { builders[load.name](); }
        catch (Exception fault) { Log.Exception(fault); }
    }

    [Reset]
    private static void Reset()
    {
        next = null;
        Current = "";
        lastLoad = null;
        scanned = null;
    }
}
