/// <summary>Shakes the picture.</summary>
public sealed class QuestShakeCameraEffect : Component
{
    public float force = 1;

    /// <summary>Seconds.</summary>
    public float time = .2f;

    /// <summary>
    /// Reads force and time at each call; without a camera manager nothing happens.
    /// </summary>
    public void Shake() => CameraManager.Instance?.Shake(force, time);
}
