namespace GamePlayEvents;

/// <summary>A thing of which several copies stand in a zone and are switched together.</summary>
public interface ICloneSceneObject
{
    /// <summary>The same for all copies.</summary>
    string getSourceKey { get; }

    void Activate();
    void Deactivate();
}
