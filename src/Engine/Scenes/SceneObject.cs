namespace Engine;

/// <summary>
/// A thing with a place, children and components. One made with <c>new</c> is a plan: no hook runs until it is put into the scene,
/// by its template or by <see cref="Make(string, SceneObject?, Vector2)"/>. From then on it lives.
/// </summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> childList = [];
    private readonly List<Component> componentList = [];
    private bool active = true;
    private SceneObject? above;
    private Layer ownLayer;
    internal bool isInWorld;

    /// <summary>The object's interface rectangle, or null. It is told of every change in the surrounding tree.</summary>
    internal UiRect? rect;

    public SceneObject(string name) => this.name = name;

    public string name;
    public Tag? tag;

    public Layer layer
    {
        get => ownLayer;
        set
        {
            if (ownLayer == value) return;
            ownLayer = value;
            Moved?.Invoke();
        }
    }

    /// <summary>What the object was made from; the key of pools.</summary>
    public Template? template { get; internal set; }

    /// <summary>False from the call that destroys the object, also through kept references.</summary>
    public bool exists { get; private set; } = true;

    public SceneObject? parent => above is { isRoot: true } ? null : above;
    internal bool isRoot;

    public IReadOnlyList<SceneObject> children => childList;
    public IReadOnlyList<Component> components => componentList;

    /// <summary>The object's own switch.</summary>
    public bool isActive => active;

    /// <summary>In the scene, with this object and all above it switched on.</summary>
    public bool isActiveInScene { get; private set; }

    /// <summary>Creates an object that is in the scene at once.</summary>
    /// <param name="at">From its parent; a template is placed in the world instead.</param>
    public static SceneObject Make(string name, SceneObject? parent = null, Vector2 at = default)
    {
        var made = new SceneObject(name) { localPosition = at };
        World.Place(made, parent);
        return made;
    }

    public override string ToString() => parent is { } p ? $"{p}/{name}" : name;

    public T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        componentList.Add(component);
        if (isInWorld) World.Enter(component);
        if (isActiveInScene)
        {
            component.Create();
            if (component.enabled && isActiveInScene && component.exists) component.SetRunning(true);
            Physics.NoteListener(component);
        }
        return component;
    }

    /// <summary>Adds a component whose fields are set before its first hook.</summary>
    public T Add<T>(Action<T>? set = null) where T : Component, new()
    {
        var component = new T();
        set?.Invoke(component);
        return Add(component);
    }

    /// <summary>The first component of a type, or of an interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in componentList) if (component is T { } wanted && !component.isRemoved) return wanted;
        return null;
    }

    public IEnumerable<T> GetAll<T>() where T : class => componentList.Where(c => !c.isRemoved).OfType<T>();

    /// <summary>Finds a component on this object or its nearest ancestor.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? parent?.GetAbove<T>();

    /// <summary>Finds a component on this object or its descendants, in child order.</summary>
    public T? GetBelow<T>(bool inactive = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in childList)
            if (child.exists && (inactive || child.active) && child.GetBelow<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>Finds all such components on this object and its descendants, in child order.</summary>
    public List<T> GetAllBelow<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        GetAllBelow(found, inactive);
        return found;
    }

    public void GetAllBelow<T>(List<T> found, bool inactive = false) where T : class
    {
        foreach (var component in componentList) if (component is T { } wanted && !component.isRemoved) found.Add(wanted);
        foreach (var child in childList) if (child.exists && (inactive || child.active)) child.GetAllBelow(found, inactive);
    }

    /// <summary>Adds a child and lets a template's builder fill it.</summary>
    public SceneObject Child(string name, Action<SceneObject>? build = null)
    {
        var child = new SceneObject(name) { layer = layer };
        build?.Invoke(child);
        child.SetParent(this, keepPlace: false);
        return child;
    }

    /// <summary>The child of a name or of a path like "Doors/Open"; inactive ones count.</summary>
    public SceneObject? Find(string path)
    {
        int slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var child in childList)
            if (child.exists && child.name == first) return slash < 0 ? child : child.Find(path[(slash + 1)..]);
        return null;
    }

    public bool IsBelow(SceneObject other)
    {
        for (var at = this; at != null; at = at.above) if (at == other) return true;
        return false;
    }

    /// <summary>Reparents the object (null is the scene's root), keeping either its world position or its local position.</summary>
    public void SetParent(SceneObject? to, bool keepPlace = true)
    {
        var target = to ?? (isInWorld ? World.sceneRoot : null);
        if (target == above) return;
        if (target != null && target.IsBelow(this)) throw new ArgumentException($"{name} can't hang below itself");
        if (keepPlace) rect?.Settle();
        var (place, turn, size) = keepPlace ? (position, rotation, scale) : default;
        above?.childList.Remove(this);
        above?.rect?.ChildrenChanged();
        above = target;
        target?.childList.Add(this);
        target?.rect?.ChildrenChanged();
        if (keepPlace) SetPlace(place, turn, size); else MarkMoved();
        rect?.ParentChanged(keepPlace);
        if (target is { isInWorld: true } && !isInWorld) EnterWorld();
        RefreshActivity();
    }

    public int siblingIndex
    {
        get => above?.childList.IndexOf(this) ?? 0;
        set
        {
            if (above == null) return;
            above.childList.Remove(this);
            above.childList.Insert(Math.Clamp(value, 0, above.childList.Count), this);
            above.rect?.ChildrenChanged();
        }
    }
}
