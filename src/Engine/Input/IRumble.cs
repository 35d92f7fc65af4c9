namespace Engine;

/// <summary>The motors of the controllers.</summary>
public interface IRumble
{
    /// <param name="strength">0 to 1; it lasts until the next call.</param>
    void Set(int controller, float strength);
}
