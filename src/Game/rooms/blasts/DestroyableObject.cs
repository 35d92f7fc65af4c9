/// <summary>Destroys its object after a delay. Blasts look for it on the objects they leave behind.</summary>
public interface ISceneObjectDestroy
{
    /// <param name="time">Seconds of game time.</param>
    void Destroy(float time);
}

public sealed class DestroyableObject : Component, ISceneObjectDestroy
{
    public void Destroy(float time) => Object.Destroy(time);
}
