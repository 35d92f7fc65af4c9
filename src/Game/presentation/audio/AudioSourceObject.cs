namespace Sounds;

/// <summary>
/// One of the scene's reusable sound sources. Take it from <see cref="SoundManager.GetAudioSource"/>, set it up and play it in one go:
/// until it plays it counts as free.
/// </summary>
public sealed partial class AudioSourceObject : Component
{
    private SceneObject? trackedObject;
    private Routine? fadeOutRoutine;

    public AudioSource AudioSource { get; private set; } = null!;

    /// <summary>Changes whenever the source is handed out.</summary>
    internal int use { get; private set; }

    protected override void Created() => AudioSource = Get<AudioSource>()!;

    public AudioSourceObject SetClip(SoundClip? clip)
    {
        AudioSource.clip = clip;
        return this;
    }

    /// <summary>Chooses one of the clips at random; an empty list changes nothing.</summary>
    public AudioSourceObject SetClip(IReadOnlyList<SoundClip>? clips) => clips is { Count: > 0 } ? SetClip(clips[GameRandom.common.Int(0, clips.Count)]) : this;

    public AudioSourceObject SetType(AudioType type)
    {
        AudioSource.group = TypeMixerContainer.GetMixerGroupByType(type);
        return this;
    }

    public AudioSourceObject SetVolume(float volume)
    {
        AudioSource.volume = volume;
        return this;
    }

    public AudioSourceObject SetPitch(float pitch)
    {
        AudioSource.pitch = pitch;
        return this;
    }

    public AudioSourceObject SetLoop(bool loop)
    {
        AudioSource.loop = loop;
        return this;
    }

    public AudioSourceObject SetPosition(Vector2 position)
    {
        Object.position = position;
        return this;
    }

    /// <summary>The sound goes where the object goes, while it plays.</summary>
    public AudioSourceObject TrackSceneObject(SceneObject tracked)
    {
        trackedObject = tracked;
        return SetPosition(tracked.position);
    }

    public void StopTrackSceneObject() => trackedObject = null;

    public AudioSourceObject Play()
    {
        if (AudioSource.clip is not { } clip) return this;
        TakeSlot(AudioSource.loop ? float.PositiveInfinity : clip.length);
        AudioSource.Play();
        return this;
    }

    public AudioSourceObject Stop()
    {
        AudioSource.Stop();
        ReleaseSlot();
        return this;
    }

    public void FadeOutAndStop(float fadeOutTime)
    {
        fadeOutRoutine?.Stop();
        float loud = AudioSource.volume;
        fadeOutRoutine = Tween.Run(this, fadeOutTime, r => AudioSource.volume = loud * (1 - r), ClockKind.Frame, () => Stop().SetClip((SoundClip?)null));
    }

    /// <summary>Restores the defaults of a fresh source.</summary>
    public void ResetSettings()
    {
        use++;
        fadeOutRoutine?.Stop();
        StopTrackSceneObject();
        AudioSource.mute = false;
        SetLoop(false).SetVolume(1).SetPitch(1).SetClip((SoundClip?)null).SetType(AudioType.SFX).SetPosition(Vector2.Zero);
    }

    protected override void Frame()
    {
        RunPriorityTimer();
        if (trackedObject == null) return;
        if (trackedObject.exists && AudioSource.isPlaying) SetPosition(trackedObject.position); else StopTrackSceneObject();
    }

    protected override void Disabled() => ReleaseSlot();

    [Template("Audio/AudioObject")]
    private static SceneObject Build()
    {
        var made = new SceneObject("Sound");
        made.Add<AudioSource>(a =>
        {
            a.isPlaced = true;
            a.group = AudioGroup.SFX;
        });
        made.Add<AudioSourceObject>();
        return made;
    }
}
