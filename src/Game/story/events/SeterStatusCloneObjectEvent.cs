using System.Text.Json.Serialization;

namespace GamePlayEvents;

/// <summary>Switches all objects of the zone that share a source key.</summary>
public sealed class SeterStatusCloneObjectEvent : GamePlayEvent
{
    /// <summary>Objects whose keys are meant. Only code can name them; a file names the keys.</summary>
    [JsonIgnore] public SceneObject?[] sourceObjects = [];
    public StatusIdObject[] outRefSources = [];
    public bool isActivate;

    public override void Run(object? sender)
    {
        foreach (var source in sourceObjects) if (source?.Get<ICloneSceneObject>() is { } clone) Switch(clone.getSourceKey);
        foreach (var source in outRefSources) if (source.id != "") Switch(source.id);
    }

    private void Switch(string key) => ZoneManager.Instance?.objectsStatus.SetStatus(key, isActivate);
}

/// <summary>A source key.</summary>
public sealed class StatusIdObject
{
    public string id = "";
}
