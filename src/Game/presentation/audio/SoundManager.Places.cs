/// <summary>Single sounds of things that have no voice of their own.</summary>
public sealed partial class SoundManager
{
    /// <summary>One of the sounds, at a place of the world.</summary>
    public static void PlayAt(Vector2 place, IReadOnlyList<SoundClip> clips, float volume = 1) =>
        Instance?.GetAudioSource().SetClip(clips).SetVolume(volume).SetPosition(place).Play();

    public static void PlayAt(Vector2 place, SoundClip? clip, float volume = 1) =>
        Instance?.GetAudioSource().SetClip(clip).SetVolume(volume).SetPosition(place).Play();

    /// <summary>Goes round for as long as the scene lasts, wherever the picture goes.</summary>
    public void PlayAmbience(SoundClip? clip)
    {
        if (CameraView.Main is { } ear) GetAudioSource().SetClip(clip).SetType(Sounds.AudioType.Environment).SetLoop(true).TrackSceneObject(ear.Object).Play();
    }
}
