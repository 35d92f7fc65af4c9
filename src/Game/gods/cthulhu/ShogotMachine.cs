using System.Collections;
using GamePlayEvents;

/// <summary>The pump that hangs a shoggoth over Cthulhu's head. The camera looks at its object, and it works once.</summary>
public sealed class ShogotMachine : Component
{
    private const float CameraSpeed = 1;
    private const float Pause = 1.5f;                               // seconds before it starts, and after the drop

    public required GodFight fight;

    /// <summary>Switched off at rest.</summary>
    public required Animator machine;
    public required GamePlayEvent dropShogot;

    private bool isStarted, hasDropped;

    public void ActivateMachine()
    {
        if (isStarted) return;
        isStarted = true;
        fight.Play(Pump());
    }

    /// <summary>Called by its clip.</summary>
    public void DropShogot()
    {
        hasDropped = true;
        dropShogot.Run(this);
    }

    [Established] public void WaitToAction(float seconds, Action action) => StartRoutine(Wait.Seconds(seconds).Then(action));

    private IEnumerator Pump()
    {
        yield return fight.TakeInput();
        yield return fight.Show(Object, CameraSpeed);
        yield return Wait.Seconds(Pause);
        machine.enabled = true;
        machine.SetTrigger("Pump");
        while (!hasDropped) yield return null;
        yield return Wait.Seconds(Pause);
    }
}
