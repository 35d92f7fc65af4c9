namespace Engine;

/// <summary>
/// Plays one clip after another. It keeps its own time on the frame clock, so that it plays equally long with a sound card, without one,
/// and when its voice was refused. Sounds go on in pause.
/// </summary>
public sealed class AudioSource : Component
{
    private enum State { Stopped, Playing, Paused }

    private State state;
    private SoundClip? sound;
    private IVoice? voice;
    private VoiceSettings heard;
    private float playedBefore, since, speed = 1;

    public float volume = 1;

    /// <summary>When voices run out, the lower number is heard: 0 first, 255 last.</summary>
    public int priority = 128;

    /// <summary>-1 left to 1 right; a source with a place in the scene takes it from there.</summary>
    public float pan;
    public bool loop, mute;
    public AudioGroup group;

    /// <summary>Whether distance and direction affect the sound; applies to the scene's groups only.</summary>
    public bool isPlaced;

    /// <summary>The clip to play. Setting another one stops playback.</summary>
    public SoundClip? clip
    {
        get => sound;
        set
        {
            if (sound == value) return;
            Stop();
            sound = value;
            playedBefore = value?.start ?? 0;
        }
    }

    /// <summary>Playback speed and pitch; 1 is as recorded.</summary>
    public float pitch
    {
        get => speed;
        set
        {
            Settle();
            speed = MathF.Max(value, .01f);
        }
    }

    /// <summary>Seconds into the clip. Set it before playing to begin elsewhere.</summary>
    public float time
    {
        get => sound == null || played == 0 ? 0 : loop ? played % sound.length : MathF.Min(played, sound.length);
        set
        {
            playedBefore = MathF.Max(value, 0);
            since = Clock.frameNow;
            if (state == State.Stopped) return;
            bool wasPlaying = isPlaying;
            EndVoice();
            state = State.Stopped;
            if (wasPlaying) Play();
        }
    }

    /// <summary>True at once after playing, false in pause and after the end.</summary>
    public bool isPlaying => state == State.Playing && (loop || played < sound!.length);

    private bool isInChorus => loop && sound!.isSteady;

    private float played => state == State.Playing ? playedBefore + (Clock.frameNow - since) * speed : playedBefore;

    /// <summary>Starts the clip, from the beginning if it is playing already; a paused one resumes.</summary>
    public void Play()
    {
        if (sound == null || !exists || !enabled || !Object.isActiveInScene) return;
        if (state == State.Playing) Stop();
        since = Clock.frameNow;
        if (state == State.Paused)
        {
            state = State.Playing;
            voice?.Resume();
            return;
        }
        state = State.Playing;
        if (isInChorus)
        {
            float place = Chorus.Join(this, sound);
            if (playedBefore == 0) playedBefore = place;
        }
        heard = Settings();
        bool isAdmitted = loop || sound.song != null || Crowd.Admits(this, sound);
        if (isAdmitted && VoiceLimit.Admits(this)) voice = AudioMixer.device.Start(sound, heard, playedBefore);
    }

    public void Pause()
    {
        if (!isPlaying) return;
        Settle();
        state = State.Paused;
        voice?.Pause();
    }

    public void Stop()
    {
        if (state != State.Stopped) sound!.StoppedAt(played);
        state = State.Stopped;
        playedBefore = sound?.start ?? 0;
        EndVoice();
    }

    protected override void LateFrame()
    {
        if (state != State.Playing) return;
        if (!isPlaying) Stop();
        else if (Settings() is var now && now != heard) voice?.Change(heard = now);
    }

    protected override void Disabled() => Stop();

    internal bool hasVoice => voice != null;

    internal bool IsHeard(SoundClip asked) => voice != null && isPlaying && sound!.name == asked.name;

    /// <summary>Releases the voice: the source keeps its time but is inaudible.</summary>
    internal void Silence() => EndVoice();

    private void EndVoice()
    {
        if (sound != null) Chorus.Leave(this, sound);
        voice?.Stop();
        voice = null;
    }

    private void Settle()
    {
        playedBefore = played;
        since = Clock.frameNow;
    }

    private VoiceSettings Settings()
    {
        bool isInScene = isPlaced && group is AudioGroup.SFX or AudioGroup.Environment;
        var (nearness, side) = isInScene ? AudioMixer.Hear(Object.position) : (1, Math.Clamp(pan, -1, 1));
        float share = isInChorus ? Chorus.ShareOf(sound!) : 1;
        return new(mute ? 0 : AudioMixer.GainOf(group) * Math.Clamp(volume, 0, 1) * nearness * share, side, speed, loop);
    }
}
