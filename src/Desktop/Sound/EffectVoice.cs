using Engine;

namespace Desktop;

/// <summary>Plays an effect. A long one begins some frames late when a scene first plays it: as soon as it is read.</summary>
internal sealed class EffectVoice(Waves waves, SoundClip clip, VoiceSettings settings, float from) : CardVoice(settings)
{
    private readonly int place = settings.loop ? Waves.PlaceAt(clip, from) : 0;

    /// <summary>What it plays, as <see cref="Waves"/> keeps it.</summary>
    public (SoundClip Clip, int Place) Wave => (clip, place);

    public override void Continue()
    {
        if (HasBegun || waves.Get(clip, place) is not { } wave) return;
        var output = wave.CreateInstance();
        output.IsLooped = Settings.loop;
        Begin(output);
    }
}
