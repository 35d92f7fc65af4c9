/// <summary>Mixes the requests for controller vibration: the strongest active one drives the motor.</summary>
public sealed class VibrationHandler(Action<float> OnVibrate)
{
    private readonly List<VibrateItem> vibratesPool = new(10);

    /// <summary>Times are seconds of real time.</summary>
    public sealed record VibrateItem(float startTime, float lifeTime, float intensity);

    /// <summary>The strongest request, the earliest among equals; null when there is none.</summary>
    public VibrateItem? getMaxIntesityItem
    {
        get
        {
            VibrateItem? best = null;
            foreach (var item in vibratesPool) if (item.intensity > (best?.intensity ?? 0)) best = item;
            return best;
        }
    }

    public void Vibrate(float intensity, float lifeTimeSc) => vibratesPool.Add(new(Clock.realNow, lifeTimeSc, intensity));

    /// <summary>Sets the motor in every frame, also to 0.</summary>
    public void Update()
    {
        vibratesPool.RemoveAll(static item => item.startTime + item.lifeTime < Clock.realNow);
        OnVibrate(getMaxIntesityItem?.intensity ?? 0);
    }
}
