/// <summary>A unit's voice.</summary>
public sealed class UnitSFX : Component
{
    /// <summary>A sound that a frame of a clip names.</summary>
    public void PlayNamed(string name) { }
}
