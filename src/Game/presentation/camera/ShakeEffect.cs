/// <summary>Throws the camera to and fro beside its rig. It calms down in the last quarter of its time.</summary>
public sealed class ShakeEffect(SceneObject transform)
{
    private const float LeastJitter = .001f;                        // to the left and below; the other way it is twice the magnitude

    /// <summary>Units.</summary>
    public float shakeMagnitude = .1f;

    private bool isShake;
    private float timeWork, timeWorked;                             // seconds

    /// <param name="force">Ignored.</param>
    public void Shake(float force, float time)
    {
        timeWork = time;
        timeWorked = 0;
        isShake = true;
    }

    public void Stop()
    {
        timeWorked = 0;
        isShake = false;
        transform.localPosition = default;
    }

    public void Update()
    {
        if (!isShake || Clock.scale == 0) return;
        if (timeWorked >= timeWork)
        {
            Stop();
            return;
        }
        timeWorked += Clock.delta;
        float strength = (1 - Math.Clamp(4 * timeWorked / timeWork - 3, 0, 1)) * shakeMagnitude;
        transform.localPosition = new Vector2(Jitter(), Jitter()) * strength;
    }

    private static float Jitter() => 2 * GameRandom.common.Float() - LeastJitter;
}
