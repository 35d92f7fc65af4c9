namespace Sounds;

/// <summary>Marks a sound source of its own that falls silent when an end screen stops everything.</summary>
public sealed class StoppableSound : Component
{
    public void Stop() => Get<AudioSource>()?.Stop();
}
