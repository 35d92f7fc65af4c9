using GamePlayEvents;

/// <summary>Hears a key of the zone being switched, also while its own room is hidden.</summary>
public sealed class QuestStatusObjectHelper : Component, ICloneSceneObject
{
    public string sourceKey = "";

    /// <summary>The key's state, if this is its first listener. No hook runs for it.</summary>
    public bool isBaseStatus;

    public event Action OnActivate = delegate { }, OnDeactivate = delegate { };

    public string getSourceKey => sourceKey;

    public void Activate() => OnActivate();

    public void Deactivate() => OnDeactivate();

    protected override void Created() => ZoneManager.Instance?.objectsStatus.GetStatus(this, isBaseStatus);

    protected override void Destroyed() => ZoneManager.Instance?.objectsStatus.RemoveCloneObject(this);
}
