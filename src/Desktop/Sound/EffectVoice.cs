using Engine;

namespace Desktop;

/// <summary>Plays an effect, the first time it is heard as soon as it is read: some frames late.</summary>
internal sealed class EffectVoice(Waves waves, SoundClip clip, VoiceSettings settings, float from) : CardVoice(settings)
{
    private readonly int place = settings.loop ? Waves.PlaceAt(clip, from) : 0;

    public override void Continue()
    {
        if (HasBegun || waves.Get(clip, place) is not { } wave) return;
        var output = wave.CreateInstance();
        output.IsLooped = Settings.loop;
        Begin(output);
    }
}
