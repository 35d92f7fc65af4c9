using Engine;
using Microsoft.Xna.Framework.Audio;

namespace Desktop;

/// <summary>One voice of the sound card. It may be changed, paused and stopped before it has begun.</summary>
internal abstract class CardVoice(VoiceSettings settings) : IVoice
{
    private const float BothInOneEar = 1.24f;                       // how much louder the near ear gets when both sides are turned towards it
    private SoundEffectInstance? output;
    private bool isPaused;

    public bool IsEnded { get; private set; }

    public virtual bool IsOver => output?.State == SoundState.Stopped;

    protected VoiceSettings Settings { get; private set; } = settings;
    protected bool HasBegun => output != null;

    /// <summary>Does what the voice needs once a frame, the first time as it starts.</summary>
    public abstract void Continue();

    /// <summary>Releases the sound card's voice.</summary>
    public virtual void End()
    {
        IsEnded = true;
        output?.Dispose();
    }

    void IVoice.Change(VoiceSettings settings) => Guard(() => Apply(settings));

    void IVoice.Pause()
    {
        isPaused = true;
        Guard(() => output?.Pause());
    }

    void IVoice.Resume()
    {
        isPaused = false;
        Guard(() => output?.Resume());
    }

    void IVoice.Stop() => Guard(End);

    protected void Begin(SoundEffectInstance made)
    {
        output = made;
        Apply(Settings);
        output.Play();
        if (isPaused) output.Pause();
    }

    private void Apply(VoiceSettings settings)
    {
        Settings = settings;
        if (output == null) return;
        output.Volume = settings.gain / (1 + BothInOneEar * MathF.Abs(settings.pan));
        output.Pan = settings.pan;
        output.Pitch = MathF.Log2(settings.pitch);                  // octaves
    }

    private void Guard(Action call)
    {
        if (!IsEnded) SoundCard.Guard(call);
    }
}
