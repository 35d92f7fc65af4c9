using Sounds;

/// <summary>A unit's voice.</summary>
public sealed class UnitSFX : Component
{
    /// <summary>A sound that a frame of a clip names.</summary>
    public void PlayNamed(string name) { }
    public void PlayOnce(string? clip) { }
    public object? PlaySound(SoundClipType kind) => null;
    public void StopLoopingSound(object? source) { }
}
