namespace GamePlayEvents;

/// <summary>Switches all objects of the zone that share a source key.</summary>
public sealed class SeterStatusCloneObjectEvent : GamePlayEvent
{
    public StatusIdObject[] outRefSources = [];
    public bool isActivate;

    public override void Run(object? sender)
    {
        foreach (var source in outRefSources) if (source.id != "") ZoneManager.Instance?.objectsStatus.SetStatus(source.id, isActivate);
    }
}

/// <summary>A source key.</summary>
public sealed class StatusIdObject
{
    public string id = "";
}
