using System.Collections;
using System.Globalization;
using GamePlayEvents;

/// <summary>
/// An audience with the god who overslept. Each numbered answer wakes him by one step and leads to the dialogue of that number; the fourth step kills.
/// It holds the hero's input from its start until he leaves the zone or dies.
/// </summary>
public sealed class TsathogguaController : Component, IAnswerCallback
{
    public const string Fade = "Fade";
    public const float FadeSeconds = 1.5f;

    private const string StepKey = "State";
    private const int DeadlyStep = 4;
    private const float InTheDark = 1, BeforeDialogue = 2;          // seconds
    private const float CameraSpeed = 2;

    public required GamePlayEvent startDialog;
    public required GamePlayEvent[] dialogs;

    /// <summary>The hero's still figure before the god.</summary>
    public required SceneObject doll;
    public required Animator animator;

    /// <summary>The scene has started.</summary>
    public bool isActivate;
    public int stepBoss;

    private readonly Cutscene cutscene = new();
    private Action? specialEndAnim;

    public void StartCatSacene()
    {
        if (isActivate) return;
        isActivate = true;
        DisablePlayerInput();
        cutscene.SpareHero();
        StartRoutine(Opening());
    }

    public void Call(string message)
    {
        DisablePlayerInput();
        if (NumberOf(message) is { } number) PlayStepForDie(number);
        else if (message == Fade) UIFade.Instance.FadeIn(Color.Black, null, FadeSeconds);
    }

    public bool Understands(string message) => message == Fade || NumberOf(message) >= 0;

    /// <summary>The event at the end of each step's clip.</summary>
    public void EndSpecialAnim() => specialEndAnim?.Invoke();

    public void FinishedDialogue() => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);

    public void PlayerDie()
    {
        Release();
        PlayerManager.instancePlayer?.HardDie();
    }

    public void ShowHeroDoll()
    {
        doll.SetActive(true);
        var hero = PlayerManager.instancePlayer!;
        hero.Object.position += doll.position - hero.Feet;
        cutscene.HideHero();
    }

    public void StartDialog() => WaitToAction(BeforeDialogue, () => startDialog.Run(this));

    public void PlayStepForDie(int indexDialogue)
    {
        if (stepBoss + 1 < DeadlyStep && (uint)indexDialogue >= dialogs.Length)
        {
            Log.Error($"{Object.name} has no dialogue {indexDialogue}");
            BreakOff();
            return;
        }
        PlayAnimationStep();
        if (stepBoss < DeadlyStep) specialEndAnim = () => WaitToAction(BeforeDialogue, () => dialogs[indexDialogue].Run(this));
        else
        {
            cutscene.Follow(Object, CameraSpeed);
            specialEndAnim = PlayerDie;
        }
    }

    public void PlayAnimationStep()
    {
        animator.SetInteger(StepKey, stepBoss++);
        StartRoutine(ResetAnimKey());
    }

    public void WaitToAction(float seconds, Action? action) => StartRoutine(IEWaitToAction(seconds, action));

    protected override void Disabled() => BreakOff();

    private static int? NumberOf(string message) =>
        int.TryParse(message, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : null;

    private static IEnumerator IEWaitToAction(float seconds, Action? action) => Wait.Seconds(seconds).Then(action);

    private void DisablePlayerInput() => cutscene.Begin();

    private IEnumerator Opening()
    {
        yield return UIFade.ToBlack();
        yield return Wait.Seconds(InTheDark);
        ShowHeroDoll();
        yield return UIFade.Back();
        StartDialog();
    }

    private IEnumerator ResetAnimKey()
    {
        yield return null;
        yield return null;
        animator.SetInteger(StepKey, -1);
    }

    /// <summary>He is the zone's only way out, so a scene that is cut short can begin again.</summary>
    private void BreakOff()
    {
        StopRoutines();
        Release();
        isActivate = false;
        stepBoss = 0;
        specialEndAnim = null;
        animator.ResetParameters();
    }

    private void Release()
    {
        cutscene.End();
        doll.SetActive(false);
    }
}
