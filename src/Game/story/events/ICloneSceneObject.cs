namespace GamePlayEvents;

/// <summary>An object of which several copies stand in a zone and are switched together.</summary>
public interface ICloneSceneObject
{
    /// <summary>The key that all copies share.</summary>
    string getSourceKey { get; }

    void Activate();
    void Deactivate();
}
