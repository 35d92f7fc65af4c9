using Options;

namespace Sounds;

/// <summary>Turns the player's settings into levels of the mixer, and fades all sound in with its scene and out before the next.</summary>
public sealed class TypeMixerContainer : Component
{
    private const float Silence = .001f;                            // of a setting
    private const float MasterBoost = 15;                           // decibels

    private static TypeMixerContainer? instance;

    /// <summary>Seconds.</summary>
    public float startFadeInTime = 10;

    private float share;                                            // the share of each setting that the fade lets through
    private Routine? fade;
    private ZoneManager? zone;

    /// <summary>Null in a scene without sound.</summary>
    public static TypeMixerContainer? Instance => instance is { exists: true } ? instance : instance = World.Find<TypeMixerContainer>();

    public static AudioGroup GetMixerGroupByType(AudioType type) => (AudioGroup)type;

    /// <summary>Decibels of a group. The logarithm is the natural one: half the slider is a fifth of the sound.</summary>
    public static float LeniarToDb(float soundLevel) => 20 * MathF.Log(Math.Clamp(soundLevel, Silence, 1));

    /// <summary>Decibels of the master.</summary>
    public static float LeniarDb(float soundLevel) => LeniarToDb(soundLevel) + MasterBoost;

    /// <summary>Applies the settings, scaled by the fade's progress. The interface has no level of its own.</summary>
    public void SetMixerSettings(SoundSettingData? data)
    {
        if (data == null) return;
        AudioMixer.SetParameter("MasterVolume", LeniarDb(data.volume * share));
        AudioMixer.SetParameter("MusicVolume", LeniarToDb(data.music * share));
        AudioMixer.SetParameter("SFXVolume", LeniarToDb(data.sfx * share));
        AudioMixer.SetParameter("EnvVolume", LeniarToDb(data.environment * share));
    }

    public void FadeInVolume()
    {
        if (SoundSettingController.currentSetting == null) Log.Info("Sound settings data is null");
        else FadeTo(1, startFadeInTime);
    }

    public void FadeOutVolume(float time) => FadeTo(0, time);

    /// <summary>A zone is silent while it is being built.</summary>
    protected override void Started()
    {
        SoundSettingController.OnChangesoundSetting += SetMixerSettings;
        SetMixerSettings(SoundSettingController.currentSetting);
        if ((zone = ZoneManager.Instance) != null) zone.OnZoneBuildComplete += FadeInVolume;
        else FadeInVolume();
    }

    protected override void Disabled()
    {
        SoundSettingController.OnChangesoundSetting -= SetMixerSettings;
        if (zone != null) zone.OnZoneBuildComplete -= FadeInVolume;
    }

    /// <summary>Fades from the current level, replacing any running fade; it also runs during a pause.</summary>
    private void FadeTo(float goal, float seconds)
    {
        fade?.Stop();
        float start = share;
        fade = Tween.Run(this, seconds, r =>
        {
            share = float.Lerp(start, goal, r);
            SetMixerSettings(SoundSettingController.currentSetting);
        }, ClockKind.Frame);
    }

    [Reset]
    private static void Reset() => instance = null;
}
