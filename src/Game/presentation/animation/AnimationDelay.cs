using System.Collections;

/// <summary>Delays the animator's start at random, so that equal objects don't move in step.</summary>
public sealed class AnimationDelay : Component
{
    /// <summary>The longest delay, in seconds.</summary>
    public float delayRange = 2;
    public Animator? animator;

    private Routine? delay;

    protected override void Enabled()
    {
        animator ??= Get<Animator>();
        delay?.Stop();
        if (animator != null) delay = StartRoutine(Delay(animator));
    }

    private IEnumerator Delay(Animator delayed)
    {
        delayed.enabled = false;
        yield return Wait.Seconds(GameRandom.common.Float(0, delayRange));  // must not draw from the zone's random stream
        delayed.enabled = true;
    }
}
