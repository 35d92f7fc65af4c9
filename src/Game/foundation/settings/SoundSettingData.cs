namespace Options;

/// <summary>Levels of sound, each from 0 to 1.</summary>
public sealed class SoundSettingData
{
    public float volume = .5f, music = 1, sfx = 1, environment = 1;

    public static SoundSettingData GetDeffultSetting() => new();

    public SoundSettingData Copy() => (SoundSettingData)MemberwiseClone();

    public override string ToString() => $"Volume : {volume}\n Music : {music}\n SFX : {sfx}\n Environment : {environment}";
}
