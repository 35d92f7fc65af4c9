/// <summary>The actions of the buttons that leave a zone without a question and without saving.</summary>
public sealed class UIGameCommonButtons : Component
{
    private static GamePlayStateManager State => GamePlayStateManager.Inst!;

    public void RestartGamePlay() => State.RestartGamePlay();

    public void Exit() => FadeOutAnd(State.Exit);

    public void ReturnMainMenu() => FadeOutAnd(State.ReturnMainMenu);

    public void ReturnToButtleScreen() => GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);

    private static void FadeOutAnd(Action wayOut)
    {
        if (!State.LeaveAfterFade(wayOut)) return;
        State.SetPause(false);
        Sounds.TypeMixerContainer.Instance?.FadeOutVolume(UIFade.TransitionTime);
    }
}
