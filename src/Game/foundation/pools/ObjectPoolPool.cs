/// <summary>Makes a new thing for a pool that has none left.</summary>
public delegate T ObjectPoolerInstantiator<out T>();

/// <summary>A stack of things of one kind that their owner uses over and over.</summary>
/// <typeparam name="T">A scene object, or a component that stands for its object.</typeparam>
public sealed class ObjectPoolPool<T> where T : class
{
    public const int defaultPoolSize = 100;

    /// <summary>What lies in the pool is switched off.</summary>
    public bool hideWhenInPool = true;

    /// <summary>A component that finds no place takes its whole object along.</summary>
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

    /// <summary>Makes some in advance.</summary>
    public void Prefetch(int count)
    {
        for (int i = 0; i < count; i++) Return(objectInstantiator());
    }

    public T Draw() => Draw(out _);

    /// <summary>The one returned last, or a new one.</summary>
    public T Draw(out bool isNew)
    {
        isNew = false;
        while (pool.TryPop(out var drawn))
        {
            if (drawn is Component { Exists: false } or SceneObject { Exists: false }) continue;
            if (hideWhenInPool) GetConnectedSceneObject(drawn).SetActive(true);
            return drawn;
        }
        isNew = true;
        return objectInstantiator();
    }

    /// <summary>Takes it back; what finds no place is destroyed.</summary>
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

    /// <summary>Destroys all; from now on nothing is kept.</summary>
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
