namespace Engine;

/// <summary>How a voice sounds at the moment. Gain is 0 to 1, pan -1 to 1, pitch a factor.</summary>
public readonly record struct VoiceSettings(float Gain, float Pan, float Pitch, bool Loop);

/// <summary>Makes sounds audible. It keeps no time for the game: a source knows by itself how long it plays.</summary>
public interface IAudioDevice
{
    /// <summary>Starts a clip at an offset in seconds. Returns null when the device refuses; the sound is then silent.</summary>
    IVoice? Start(SoundClip clip, VoiceSettings settings, float from);
}

/// <summary>A playing clip. After it has ended, all calls do nothing.</summary>
public interface IVoice
{
    void Change(VoiceSettings settings);
    void Pause();
    void Resume();
    void Stop();
}

/// <summary>An audio device that makes no sound and records what was started.</summary>
public sealed class SilentDevice : IAudioDevice
{
    private const int MostNoted = 1000;
    private readonly Queue<Voice> started = new();

    /// <summary>The latest voices, oldest first.</summary>
    public IReadOnlyCollection<Voice> Started => started;

    public IVoice Start(SoundClip clip, VoiceSettings settings, float from)
    {
        if (started.Count == MostNoted) started.Dequeue();
        var voice = new Voice(clip, from) { Settings = settings };
        started.Enqueue(voice);
        return voice;
    }

    public void Forget() => started.Clear();

    public sealed class Voice(SoundClip clip, float from) : IVoice
    {
        public readonly SoundClip Clip = clip;
        public readonly float From = from;
        public VoiceSettings Settings { get; internal set; }
        public bool IsPaused { get; private set; }
        public bool IsStopped { get; private set; }

        void IVoice.Change(VoiceSettings settings) => Settings = settings;
        void IVoice.Pause() => IsPaused = true;
        void IVoice.Resume() => IsPaused = false;
        void IVoice.Stop() => IsStopped = true;
        public override string ToString() => Clip.path;
    }
}
