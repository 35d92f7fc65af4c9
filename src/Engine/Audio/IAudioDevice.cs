namespace Engine;

/// <summary>How a voice sounds at the moment. Gain is 0 to 1, pan -1 to 1, pitch a factor.</summary>
public readonly record struct VoiceSettings(float gain, float pan, float pitch, bool loop);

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
    private readonly Queue<Voice> startedVoices = new();

    /// <summary>The latest voices, oldest first.</summary>
    public IReadOnlyCollection<Voice> started => startedVoices;

    public IVoice Start(SoundClip clip, VoiceSettings settings, float from)
    {
        if (startedVoices.Count == MostNoted) startedVoices.Dequeue();
        var voice = new Voice(clip, from) { settings = settings };
        startedVoices.Enqueue(voice);
        return voice;
    }

    public void Forget() => startedVoices.Clear();

    public sealed class Voice(SoundClip clip, float from) : IVoice
    {
        public readonly SoundClip clip = clip;
        public readonly float from = from;
        public VoiceSettings settings { get; internal set; }
        public bool isPaused { get; private set; }
        public bool isStopped { get; private set; }

        void IVoice.Change(VoiceSettings settings) => this.settings = settings;
        void IVoice.Pause() => isPaused = true;
        void IVoice.Resume() => isPaused = false;
        void IVoice.Stop() => isStopped = true;
        public override string ToString() => this.clip.path;
    }
}
