/// <summary>Creates a new instance for an empty pool.</summary>
public delegate T ObjectPoolerInstantiator<out T>();

/// <summary>A stack of reusable instances of one kind.</summary>
/// <typeparam name="T">A scene object, or a component that stands for its object.</typeparam>
public sealed class ObjectPoolPool<T> where T : class
{
    public const int defaultPoolSize = 100;

    /// <summary>When set, instances are deactivated while they are in the pool.</summary>
    public bool hideWhenInPool = true;

    /// <summary>When set, a component that doesn't fit into the pool is destroyed with its whole object.</summary>
    public bool destroyWithSceneObject = true;

    private readonly ObjectPoolerInstantiator<T> objectInstantiator;
    private readonly int poolSize;
    private readonly Stack<T> pool = new();
    private bool clearing;

    public ObjectPoolPool(ObjectPoolerInstantiator<T> objectInstantiator, int poolSize = defaultPoolSize)
    {
        if (objectInstantiator == null) Log.Error("Need object instatiator");
        this.objectInstantiator = objectInstantiator!;
        this.poolSize = poolSize;
    }

    public static SceneObject GetConnectedSceneObject(T pooled) => pooled as SceneObject ?? ((Component)(object)pooled).Object;

    /// <summary>Creates instances in advance.</summary>
    [Established]
    public void Prefetch(int count)
    {
        for (int i = 0; i < count; i++) Return(objectInstantiator());
    }

    public T Draw() => Draw(out _);

    /// <summary>Returns the instance that was returned last, or a new one.</summary>
    public T Draw(out bool isNew)
    {
        isNew = false;
        while (pool.TryPop(out var drawn))
        {
            if (drawn is Component { exists: false } or SceneObject { exists: false }) continue;
            if (hideWhenInPool) GetConnectedSceneObject(drawn).SetActive(true);
            return drawn;
        }
        isNew = true;
        return objectInstantiator();
    }

    /// <summary>Takes an instance back, or destroys it when the pool is full.</summary>
    public void Return(T returned)
    {
        if (!clearing && pool.Count < poolSize)
        {
            if (hideWhenInPool) GetConnectedSceneObject(returned).SetActive(false);
            pool.Push(returned);
            return;
        }
        if (!clearing) Log.Warning("Pool for " + GetConnectedSceneObject(returned).name + " is too small");
        Destroy(returned);
    }

    /// <summary>Destroys all instances; later ones are not kept either.</summary>
    [Established]
    public void Clear()
    {
        clearing = true;
        while (pool.TryPop(out var pooled)) Destroy(pooled);
    }

    private void Destroy(T pooled)
    {
        if (pooled is Component part && !destroyWithSceneObject) part.Remove();
        else SceneObjectHelper.Destroy(GetConnectedSceneObject(pooled));
    }
}
