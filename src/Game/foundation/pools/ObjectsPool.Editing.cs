/// <summary>For tools that put objects into the pool by hand.</summary>
public sealed partial class ObjectsPool
{
    /// <summary>From now on the object is switched off when it comes back, not destroyed.</summary>
    public void MapInstanceToTemplate(SceneObject instance, Template template)
    {
        pooled.Add(instance);
        if (!objectsPoolsContainer.TryGetValue(template, out var instances)) instances = objectsPoolsContainer[template] = [];
        if (!instances.Contains(instance)) instances.Add(instance);
    }

    /// <summary>Gathers the instances of a template below one object, where they are.</summary>
    public static void AddEditorParent(Template template, SceneObject instance)
    {
        var name = template.name + " Pool";
        instance.SetParent(World.FindObject(name) ?? SceneObject.Make(name));
    }
}
