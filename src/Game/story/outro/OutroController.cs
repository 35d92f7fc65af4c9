using System.Collections;

/// <summary>The steps of the outro, which its scene calls in turn: the eyes open, the view rises, two messages come, a button leads to the menu.</summary>
public sealed class OutroController : Component
{
    public required Animator cthulhu, cloud, cam;
    public required TextView firstMessage;

    /// <summary>The tag on which the first message stands; it comes and goes with it.</summary>
    public required Image firstGround;
    public required GroupOpacity secondMessage;
    public required UISelectionInputGroup groupButtons;

    /// <summary>Seconds: the fades in game time, the wait in real time.</summary>
    public float timeFadeFirstText = 2, timeWaitFirstText = 4, timeFadeSecondText = 2;

    private MenuInput input = null!;

    public void ActivateCthulhu()
    {
        cthulhu.SetTrigger("OpenEyes");
        cloud.enabled = true;
    }

    public void MoveToEnd() => cam.SetTrigger("MoveToEnd");

    public void ShowFirstMessage() => StartRoutine(FadeFirstMessage());

    public void ShowSecondMessage() => StartRoutine(FadeSecondMessage());

    public void LoadMainMenu()
    {
        if (!input.isOpen) return;
        input.Close();
        SceneLoader.LoadMainMenu();
    }

    protected override void Created()
    {
        GameInitializer.InitGame();
        input = new(groupButtons, MenuKey.Choose(groupButtons));
        SetFirstOpacity(0);
        secondMessage.opacity = 0;
        GlobalInputManager.SetActiveCursor(CursorType.None);
        if (!Config.debug.editor) Log.Info("Analytics event: showOutro");
    }

    protected override void Disabled() => input.Close();

    private IEnumerator FadeFirstMessage()
    {
        yield return Tween.Steps(timeFadeFirstText, SetFirstOpacity, ClockKind.Game);
        yield return Wait.RealSeconds(timeWaitFirstText);
        yield return Tween.Steps(timeFadeFirstText, share => SetFirstOpacity(1 - share), ClockKind.Game);
    }

    private void SetFirstOpacity(float opacity) => firstMessage.color = firstGround.color = new(Color.White, opacity);

    private IEnumerator FadeSecondMessage()
    {
        yield return Tween.Steps(timeFadeSecondText, share => secondMessage.opacity = share, ClockKind.Game);
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        input.Open();
    }
}
