namespace GamePlayEvents;

/// <summary>Shakes the picture.</summary>
public sealed class CameraShakeEvents : GamePlayEvent
{
    public float shakeForce = 1;

    /// <summary>Seconds.</summary>
    public float shakeDuration;

    public override void Run(object? sender) => CameraManager.Instance?.Shake(shakeForce, shakeDuration);
}

/// <summary>Plays one of its sounds at the sender's place.</summary>
public sealed class PlaySoundEvent : GamePlayEvent
{
    public SoundClips sounds = new();

    public override void Run(object? sender) => SoundManager.PlayAt(PlaceOf(sender), sounds);
}
