/// <summary>
/// The zone's stock of what comes and goes often. Each template has instances of its own; when all are busy, one more is made.
/// An instance counts as busy while its own object is switched on.
/// </summary>
public sealed partial class ObjectsPool
{
    private const int FirstInstances = 10;

    private readonly Dictionary<Template, List<SceneObject>> objectsPoolsContainer = [];
    private readonly HashSet<SceneObject> pooled = [];

    /// <summary>Ten of each; the first missing entry ends the list.</summary>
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
        if (objectsPoolsContainer.ContainsKey(template)) return;
        var instances = objectsPoolsContainer[template] = new(defaultNumber);
        for (int i = 0; i < defaultNumber; i++) Make(template, instances, isBusy: false);
    }

    /// <summary>A free instance, switched on where it last lay: the caller places it.</summary>
    public SceneObject GetObject(Template template)
    {
        InitializeNewPool(template, FirstInstances);
        var instances = objectsPoolsContainer[template];
        for (int i = 0; i < instances.Count; i++)
        {
            var instance = instances[i];
            if (!instance.Exists)
            {
                pooled.Remove(instance);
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
        if (instance is not { Exists: true }) return;
        if (!pooled.Contains(instance))
        {
            instance.Destroy();
            return;
        }
        instance.SetActive(false);
        instance.SetParent(null);
    }

    private SceneObject Make(Template template, List<SceneObject> instances, bool isBusy)
    {
        var made = template.Plan();
        made.SetActive(isBusy);
        World.Place(made, null);
        instances.Add(made);
        pooled.Add(made);
        return made;
    }
}
