/*
 * Runs the time limit of the fight and passes the ends of his clips on to the controller. Init
 * hands over the controller and starts the clock, so it must come before any clip that reports
 * back. Scenes in the controller call WakeUp, Turn and PlayGameOverPlayer; the clips raise names
 * that OnClipEvent turns into method calls, and these let the waiting scene go on. Once time has
 * run out, playerIsGameOver holds back the reports of the earlier clips.
 */
using System.Globalization;

/// <summary>The harbour master: his clock and his clips. Nothing can hurt him; each broken crystal puts closing time off.</summary>
public sealed class Dagon : GodClock
{
    private const string StateKey = "State", ArousedKey = "IsAroused";
    private const int Asleep = 0, Awake = 1, Turned = 2;

    public required Animator animator;

    /// <summary>Shown when he dies. Its clip leads to <see cref="FinishDie"/>.</summary>
    public required SceneObject submarine;
    public required UnitSFX sfx;

    /// <summary>Seconds that a broken crystal gives back.</summary>
    public float destroyScrystalSecondsFine = 20;

    private DagonController controller = null!;
    private int currentanimState = Asleep;
    private bool playerIsGameOver;

    public void Init(DagonController controller)
    {
        this.controller = controller;
        StartClock();
    }

    public void DestroyCrystal() => GiveBack(destroyScrystalSecondsFine);

    public void WakeUp()
    {
        animator.SetTrigger(nameof(WakeUp));
        SetState(Awake);
    }

    public void Turn()
    {
        animator.SetTrigger(nameof(Turn));
        SetState(Turned);
    }

    public void PlayGameOverPlayer() => animator.SetFlag(ArousedKey, true);

    public void Die()
    {
        StopClock();
        healthViewer.BossDie();
        // He can die with time left, so the bar is emptied by hand.
        healthViewer.UpdateHp(0);
        submarine.SetActive(true);
    }

    // ---- called by clips

    public void Screem(float time)
    {
        CameraManager.Instance?.Shake(1, time);
        ScreamSFX();
    }

    public void ScreamSFX() => sfx.PlaySound(Sounds.SoundClipType.Hit);

    public void ReturnToPlayer()
    {
        if (!playerIsGameOver) controller.ReturnToPlayer();
    }

    public void UnlockPriest()
    {
        if (!playerIsGameOver) controller.MoveToPriest();
    }

    public void EndPlayerGameOver() => controller.PlayerEndGameOver();

    public void FinishDie() => controller.FinshKillDagon();

    protected override void Created() => animator.Raised += OnClipEvent;

    /// <summary>He keeps his pose, and doesn't play the way into it again.</summary>
    protected override void Enabled()
    {
        animator.ResetTrigger(nameof(WakeUp));
        animator.ResetTrigger(nameof(Turn));
        SetState(currentanimState);
    }

    protected override void OnTick()
    {
        // The flag makes the loss come once: later ticks stop here, even if time is given back.
        if (playerIsGameOver || elapsed < secondsAlive) return;
        playerIsGameOver = true;
        controller.PlayerStartGameOver();
    }

    private void SetState(int state) => animator.SetInteger(StateKey, currentanimState = state);

    private void OnClipEvent(string name)
    {
        // "Screem 0.8" splits into two parts and calls Screem(0.8f); the invariant culture reads
        // the point alike on every machine. A name that fits no case is ignored.
        switch (name.Split(' '))
        {
            case [nameof(Screem), var seconds]: Screem(float.Parse(seconds, CultureInfo.InvariantCulture)); break;
            case [nameof(ReturnToPlayer)]: ReturnToPlayer(); break;
            case [nameof(UnlockPriest)]: UnlockPriest(); break;
            case [nameof(EndPlayerGameOver)]: EndPlayerGameOver(); break;
        }
    }
}
