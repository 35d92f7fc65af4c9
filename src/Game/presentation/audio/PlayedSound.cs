namespace Sounds;

/// <summary>A sound that somebody may want to end early. Once its source serves another, nothing here reaches it any more.</summary>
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

    /// <summary>It stays where it is now.</summary>
    public void StopFollowing() => Own?.StopTrackSceneObject();

    public void Mute(bool mute)
    {
        if (Own is { } own) own.AudioSource.mute = mute;
    }

    private AudioSourceObject? Own => source is { Exists: true } && source.use == use ? source : null;
}
