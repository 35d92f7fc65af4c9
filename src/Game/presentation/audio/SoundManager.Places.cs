/// <summary>One-shot sounds for objects without a source of their own.</summary>
public sealed partial class SoundManager
{
    /// <summary>Set by the template.</summary>
    private AudioSource ambienceSource = null!;

    /// <summary>Plays one of the clips at a world position.</summary>
    public static void PlayAt(Vector2 place, IReadOnlyList<SoundClip> clips, float volume = 1) =>
        Instance?.GetAudioSource().SetClip(clips).SetVolume(volume).SetPosition(place).Play();

    public static void PlayAt(Vector2 place, SoundClip? clip) =>
        Instance?.GetAudioSource().SetClip(clip).SetPosition(place).Play();

    /// <summary>Loops a non-positional sound for as long as the scene lasts.</summary>
    public void PlayAmbience(SoundClip? clip)
    {
        ambienceSource.clip = clip;
        ambienceSource.Play();
    }
}
