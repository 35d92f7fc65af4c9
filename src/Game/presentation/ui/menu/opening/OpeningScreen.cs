using Sounds;

/// <summary>Logos and intro, which are seen once, before the main menu.</summary>
public abstract class OpeningScreen : Component, IScreenShow
{
    public abstract void StartShow();

    protected static void PlaySound(SoundClip? clip, AudioType type) =>
        SoundManager.Instance?.GetAudioSource().SetClip(clip).SetType(type).SetPosition(CameraView.main?.Object.position ?? default).Play();
}
