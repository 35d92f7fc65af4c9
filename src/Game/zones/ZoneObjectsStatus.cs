using GamePlayEvents;

/// <summary>One switch for all copies of a thing that stands in several rooms. Copies that come later take its state over.</summary>
public sealed class ZoneObjectsStatus
{
    private readonly Dictionary<string, bool> objestsStatus = new(StringComparer.Ordinal);
    private readonly Dictionary<string, List<ICloneSceneObject>> cloneObjects = new(StringComparer.Ordinal);

    /// <summary>Registers a copy and returns the shared state.</summary>
    public bool GetStatus(ICloneSceneObject clone, bool isActive)
    {
        CheckSourceObject(clone, isActive);
        return objestsStatus[clone.getSourceKey];
    }

    /// <summary>The first registered copy sets the initial state.</summary>
    private void CheckSourceObject(ICloneSceneObject clone, bool isActive)
    {
        objestsStatus.TryAdd(clone.getSourceKey, isActive);
        var copies = CopiesOf(clone.getSourceKey);
        if (!copies.Contains(clone)) copies.Add(clone);
    }

    public void SetStatus(string source, bool isActive)
    {
        objestsStatus[source] = isActive;
        foreach (var copy in CopiesOf(source).ToArray())            // switching may add or remove copies
            if (isActive) copy.Activate();
            else copy.Deactivate();
    }

    public void RemoveCloneObject(ICloneSceneObject clone) => CopiesOf(clone.getSourceKey).Remove(clone);

    private List<ICloneSceneObject> CopiesOf(string source)
    {
        if (!cloneObjects.TryGetValue(source, out var copies)) cloneObjects[source] = copies = [];
        return copies;
    }
}
