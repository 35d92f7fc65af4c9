/// <summary>A stack of things of one kind that their owner uses over and over. What lies in it is switched off.</summary>
/// <typeparam name="T">A component; its whole object is pooled.</typeparam>
public sealed class ObjectPoolPool<T>(Func<T> objectInstantiator, int poolSize = ObjectPoolPool.defaultPoolSize) where T : Component
{
    private readonly Stack<T> pool = new();
    private bool clearing;

    /// <summary>Makes some in advance.</summary>
    public void Prefetch(int count)
    {
        for (int i = 0; i < count; i++) Return(objectInstantiator());
    }

    /// <summary>The one returned last, or a new one.</summary>
    public T Draw()
    {
        while (pool.TryPop(out var drawn))
        {
            if (!drawn.Exists) continue;
            drawn.Object.SetActive(true);
            return drawn;
        }
        return objectInstantiator();
    }

    /// <summary>Takes it back; what finds no place is destroyed.</summary>
    public void Return(T returned)
    {
        if (!clearing && pool.Count < poolSize)
        {
            returned.Object.SetActive(false);
            pool.Push(returned);
            return;
        }
        if (!clearing) Log.Warning("Pool for " + returned.Object.name + " is too small");
        returned.Object.Destroy();
    }

    /// <summary>Destroys all; from now on nothing is kept.</summary>
    public void Clear()
    {
        clearing = true;
        while (pool.TryPop(out var pooled)) pooled.Object.Destroy();
    }
}

public static class ObjectPoolPool
{
    public const int defaultPoolSize = 100;
}
