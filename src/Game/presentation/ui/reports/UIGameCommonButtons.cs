/// <summary>The actions of the buttons that leave a zone without a question and without saving.</summary>
public sealed class UIGameCommonButtons : Component
{
    private static GamePlayStateManager State => GamePlayStateManager.Inst!;

    public void RestartGamePlay() => State.RestartGamePlay();

    public void Exit() => FadeOutAnd(State.Exit);

    public void ReturnMainMenu() => FadeOutAnd(SceneLoader.LoadMainMenu);

    public void ReturnToButtleScreen() => GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);

    private static void FadeOutAnd(Action leave)
    {
        if (!State.LeaveAfterFade(leave)) return;
        State.SetPause(false);
        Sounds.TypeMixerContainer.Instance?.FadeOutVolume(UIFade.TransitionTime);
    }
}
