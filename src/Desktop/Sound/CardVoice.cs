using Engine;
using Microsoft.Xna.Framework.Audio;

namespace Desktop;

/// <summary>One voice of the sound card.</summary>
internal class CardVoice : IVoice
{
    private const float BothInOneEar = 1.24f;                       // how much louder the near ear gets when both sides are turned towards it
    private SoundEffectInstance output = null!;
    public bool IsEnded { get; private set; }

    protected CardVoice() { }

    public CardVoice(SoundEffect effect, VoiceSettings settings)
    {
        output = effect.CreateInstance();
        output.IsLooped = settings.loop;
        Begin(output, settings);
    }

    protected VoiceSettings Settings { get; private set; }

    public virtual bool IsOver => output.State == SoundState.Stopped;

    /// <summary>Does what the voice needs once a frame.</summary>
    public virtual void Continue() { }

    /// <summary>Releases the sound card's voice.</summary>
    public virtual void End()
    {
        IsEnded = true;
        output.Dispose();
    }

    void IVoice.Change(VoiceSettings settings) => Guard(() => Apply(settings));
    void IVoice.Pause() => Guard(output.Pause);
    void IVoice.Resume() => Guard(output.Resume);
    void IVoice.Stop() => Guard(End);

    protected void Begin(SoundEffectInstance made, VoiceSettings settings)
    {
        output = made;
        Apply(settings);
        Continue();
        output.Play();
    }

    private void Apply(VoiceSettings settings)
    {
        Settings = settings;
        output.Volume = settings.gain / (1 + BothInOneEar * MathF.Abs(settings.pan));
        output.Pan = settings.pan;
        output.Pitch = MathF.Log2(settings.pitch);                  // octaves
    }

    private void Guard(Action call)
    {
        if (!IsEnded) SoundCard.Guard(call);
    }
}
