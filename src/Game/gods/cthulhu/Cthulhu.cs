/// <summary>He is the fight's clock: with each fifth of it he wakes a little more, and with the last the night is over.</summary>
public sealed class Cthulhu : GodClock
{
    private const int Steps = 5;

    public required Animator animator;

    /// <summary>Seconds that a broken crystal gives back.</summary>
    public float destroyScrystalSecondsFine = 20;

    private CthulhuController controller = null!;

    /// <summary>The last fifth that was reached. Time given back doesn't lower it.</summary>
    public int currentStep { get; private set; }

    public float secondsToNextStep => (currentStep + 1) * secondsAlive / Steps - elapsed;

    public void Init(CthulhuController controller)
    {
        this.controller = controller;
        animator.clock = ClockKind.Frame;                           // he moves while the game is frozen
        animator.SetInteger("Step", 0);
        StartClock();
    }

    public void DestroyCrystal() => GiveBack(destroyScrystalSecondsFine);

    public void ShowNextAnim()
    {
        animator.SetInteger("Step", currentStep);
        animator.SetTrigger("Next");
    }

    public void Die()
    {
        StopClock();
        animator.SetTrigger("Shogot");
    }

    /// <summary>Called at the end of each step's clip.</summary>
    public void ReturnCameraToPlayer()
    {
        if (!isAlive) return;
        if (currentStep < Steps) controller.CameraMoveToPlayer();
        else controller.PlayerEndGameOver();
    }

    protected override void OnTick()
    {
        int step = (int)(elapsed / (secondsAlive / Steps));
        if (step <= currentStep) return;
        currentStep = step;
        if (step < Steps) controller.ShowCthulhuAnim();
        else controller.PlayerStartGameOver();
    }
}
