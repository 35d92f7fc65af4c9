using System.Collections;

/// <summary>Gives hits weight: game time stops for a few frames, and the camera jolts when an enemy dies.</summary>
public sealed class HitPause : Component
{
    private const float OnHit = .03f, OnKill = .06f, OnHero = .08f; // seconds
    private const float Rest = .25f;                                // seconds after a pause in which lesser hits cause none, so that rapid fire doesn't stutter
    private const float ShakeForce = 1, ShakeTime = .08f;           // seconds

    private Routine? pause;
    private float lastLength, restsUntil;

    /// <summary>Null in scenes without fights.</summary>
    public static HitPause? Instance => World.Find<HitPause>();

    /// <summary>Called when a unit has lost health to a blow, a shot or a blast.</summary>
    public void Feel(Unit victim)
    {
        float length = victim.type == UnitType.Player ? OnHero : victim.isDead ? OnKill : OnHit;
        if (victim is { type: UnitType.Enemy, isDead: true }) CameraManager.Instance?.Shake(ShakeForce, ShakeTime);
        if (Clock.frameNow < restsUntil && length <= lastLength) return;
        lastLength = length;
        restsUntil = Clock.frameNow + length + Rest;
        pause?.Stop();
        pause = StartRoutine(Hold(length));
    }

    private IEnumerator Hold(float seconds)
    {
        Clock.Hold(this, 0);
        try { yield return Wait.RealSeconds(seconds); }
        finally { Clock.Release(this); }
    }
}
