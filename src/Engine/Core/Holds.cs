namespace Engine;

/// <summary>A state, such as input off or invulnerable, that lasts until every owner has released it.</summary>
public sealed class Holds
{
    private readonly List<object> owners = [];

    /// <summary>Raised when the first hold begins and when the last one ends.</summary>
    public event Action<bool> Changed = delegate { };

    public bool isHeld => owners.Count > 0;

    public bool IsHeldBy(object owner) => owners.Contains(owner);

    /// <summary>Begins a hold that ends with <see cref="Release"/> or when the result is disposed. An owner counts once.</summary>
    public Grip Hold(object owner)
    {
        if (!owners.Contains(owner))
        {
            owners.Add(owner);
            if (owners.Count == 1) Changed(true);
        }
        return new(this, owner);
    }

    public void Release(object owner)
    {
        if (owners.Remove(owner) && owners.Count == 0) Changed(false);
    }

    public readonly struct Grip(Holds holds, object owner) : IDisposable
    {
        public void Dispose() => holds?.Release(owner);
    }
}
