/// <summary>Vibrates the controller when the hero loses health.</summary>
public sealed class VibrationUnitPlayerHandler : Component
{
    /// <summary>Losses up to this share of the limit cause no vibration.</summary>
    private const float LeastShare = .21f;

    /// <summary>The loss of health that causes full vibration.</summary>
    public float damageLimit = 5;
    public float timeVibration = .15f;                              // seconds
    private float currentHp;
    private UnitStatContainer? health;

    protected override void Started()
    {
        health = PlayerManager.instancePlayer?.playerStatsManager?.health;
        if (health == null) return;
        health.OnChange += Feel;
        currentHp = health.Value;
    }

    protected override void Destroyed()
    {
        if (health != null) health.OnChange -= Feel;
    }

    private void Feel(float newHp)
    {
        float share = (currentHp - newHp) / damageLimit;
        if (share > LeastShare) GlobalInputManager.Vibration(share, timeVibration);
        currentHp = newHp;
    }
}
