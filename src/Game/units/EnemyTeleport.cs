/// <summary>The beam in which an enemy comes or goes; it returns to the zone's pool by itself.</summary>
public sealed class EnemyTeleport : ClipListener
{
    public void OnAnimEnd() => ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(OnAnimEnd)) OnAnimEnd();
    }

    [Template("Effects/EnemyTeleport")]
    private static SceneObject Build() => ShortVisual.Build("TeleportFlash", beam =>
    {
        ShortVisual.Shine(beam, ShortVisual.Violet, radius: 2.2f);
        beam.Add<EnemyTeleport>();
    });
}

/// <summary>The beam that an enemy keeps for its own teleports: it plays a sound, reports when its owner is hidden, and deactivates itself.</summary>
public sealed class EnemyTeleportationViewEffect : ClipListener
{
    public SoundClips? sound = "Effects/Teleport";
    private Action? finishAction;

    public void SetFinishAction(Action? callback) => finishAction = callback;

    public void StartEffect()
    {
        if (sound != null) SoundManager.Instance?.GetAudioSource().SetClip(sound).SetType(Sounds.AudioType.SFX).SetPosition(Object.position).Play();
    }

    public void FinishEffect()
    {
        var finish = finishAction;
        finishAction = null;
        finish?.Invoke();
        Object.SetActive(false);
    }

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(StartEffect)) StartEffect();
        if (name == nameof(FinishEffect)) FinishEffect();
    }

    [Template("Effects/EnemyTeleportView")]
    private static SceneObject Build() => ShortVisual.Build("TeleportFlash", beam => beam.Add<EnemyTeleportationViewEffect>());
}
