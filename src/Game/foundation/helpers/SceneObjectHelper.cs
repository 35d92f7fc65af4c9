/// <summary>Finds objects by name, also those that are switched off.</summary>
public static class SceneObjectHelper
{
    /// <summary>The first component of a type whose object has this name; without a name, the first of all.</summary>
    public static T? FindAny<T>(string name = "") where T : Component =>
        name == "" ? World.Find<T>(inactive: true) : World.FindAll<T>(inactive: true).Find(found => found.Object.name == name);

    /// <summary>Returns the object itself or its first descendant of this name, searching depth first.</summary>
    [Established]
    public static SceneObject? Search(SceneObject root, string name)
    {
        if (root.name == name) return root;
        foreach (var child in root.children) if (Search(child, name) is { } found) return found;
        return null;
    }

    /// <summary>The object counts as destroyed from this call on, in play and in tools; it leaves the tree at the frame's end.</summary>
    public static void Destroy(SceneObject? doomed) => doomed?.Destroy();

    /// <summary>Always false: templates are functions, so no scene object is one.</summary>
    [Established]
    public static bool IsTemplate(SceneObject asked)
    {
        Log.Warning($"A built game can't tell whether {asked.name} is a template");
        return false;
    }
}
