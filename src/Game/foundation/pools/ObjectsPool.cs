/// <summary>
/// The zone's stock of what comes and goes often. Each template has instances of its own; when all are busy, one more is made, as active as its template.
/// An instance counts as busy while its own object is switched on.
/// </summary>
public sealed class ObjectsPool
{
    private const int FirstInstances = 10;

    private readonly Dictionary<Template, List<SceneObject>> objectPoolsContainer = [];
    private readonly Dictionary<SceneObject, Template> instanceToTemplateMap = [];

    /// <summary>Creates a pool of ten for each template; the first null entry ends the list.</summary>
    public void AddNewPools(IEnumerable<Template?>? templates)
    {
        foreach (var template in templates ?? [])
        {
            if (template == null) return;
            InitializeNewPool(template, FirstInstances);
        }
    }

    /// <summary>Makes instances that wait switched off. A template that has its pool already keeps it.</summary>
    public void InitializeNewPool(Template template, int defaultNumber)
    {
        if (objectPoolsContainer.ContainsKey(template)) return;
        var instances = objectPoolsContainer[template] = new(defaultNumber);
        for (int i = 0; i < defaultNumber; i++) Make(template, instances, isBusy: false);
    }

    /// <summary>Returns a free instance, activated at its last position; the caller places it.</summary>
    public SceneObject GetObject(Template template)
    {
        InitializeNewPool(template, FirstInstances);
        var instances = objectPoolsContainer[template];
        for (int i = 0; i < instances.Count; i++)
        {
            var instance = instances[i];
            if (!instance.exists)
            {
                instanceToTemplateMap.Remove(instance);
                instances.RemoveAt(i--);
            }
            else if (!instance.isActive)
            {
                instance.SetActive(true);
                return instance;
            }
        }
        return Make(template, instances, isBusy: true);
    }

    public T GetObject<T>(Template template) where T : class =>
        GetObject(template).Get<T>() ?? throw new InvalidOperationException($"{template} has no {typeof(T).Name}");

    /// <summary>Switches an instance off until it is needed again; what was never pooled is destroyed.</summary>
    public void ReturnObject(SceneObject? instance)
    {
        if (instance is not { exists: true }) return;
        if (!instanceToTemplateMap.ContainsKey(instance))
        {
            instance.Destroy();
            return;
        }
        instance.SetActive(false);
        instance.SetParent(null);
    }

    /// <summary>From now on the object is switched off when it comes back, not destroyed.</summary>
    public void MapInstanceToTemplate(SceneObject instance, Template template) => instanceToTemplateMap[instance] = template;

    /// <summary>For tools: gathers the instances of a template below one object, where they are.</summary>
    [Established]
    public static void AddEditorParent(Template template, SceneObject instance)
    {
        var name = template.name + " Pool";
        instance.SetParent(World.FindObject(name) ?? SceneObject.Make(name));
    }

    private SceneObject Make(Template template, List<SceneObject> instances, bool isBusy)
    {
        var made = template.Plan();
        if (!isBusy) made.SetActive(false);
        World.Place(made, null);
        instances.Add(made);
        MapInstanceToTemplate(made, template);
        return made;
    }
}
