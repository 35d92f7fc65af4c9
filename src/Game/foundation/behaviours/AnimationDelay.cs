using System.Collections;

/// <summary>Lets the animator begin a little later, so that equal things don't move in step.</summary>
public sealed class AnimationDelay : Component
{
    /// <summary>Seconds at most.</summary>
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
        yield return Wait.Seconds(GameRandom.Common.Float(0, delayRange));  // the zone's own stream must not notice
        delayed.enabled = true;
    }
}
