namespace Sounds;

/// <summary>A handle with which a sound can be stopped early. It has no effect once its source has been reused.</summary>
public readonly record struct PlayedSound
{
    private readonly AudioSourceObject? source;
    private readonly int use;

    public PlayedSound(AudioSourceObject source)
    {
        this.source = source;
        use = source.use;
    }

    public bool isPlaying => Own is { AudioSource.isPlaying: true };

    public void Stop() => Own?.Stop();

    /// <summary>Leaves the sound at its current position.</summary>
    public void StopFollowing() => Own?.StopTrackSceneObject();

    public void Mute(bool mute)
    {
        if (Own is { } own) own.AudioSource.mute = mute;
    }

    private AudioSourceObject? Own => source is { exists: true } && source.use == use ? source : null;
}
