namespace Sounds;

/// <summary>Marks a separate audio source that is silenced when an end screen stops all sound.</summary>
public sealed class StoppableSound : Component
{
    public void Stop() => Get<AudioSource>()?.Stop();
}
