using Localization;

/// <summary>Asks whether all progress is to be erased. The settings stay.</summary>
public sealed class UIResetProgressWindow : UIVerificationPopup
{
    [TextId] private const int QuestionText = 1460, LossText = 1461;

    private bool isReset;

    public static UIResetProgressWindow Make(SceneObject screen) => Make<UIResetProgressWindow>(screen, QuestionText, isGrave: true);

    public override void Show()
    {
        OnClickNo = Back;
        OnClickYes = ResetSave;
        details.Says(static () => LocalizationManager.GetText(LossText));
        base.Show();
    }

    private void Back() => UnscribeInput();

    private void ResetSave()
    {
        if (isReset) return;
        isReset = true;
        SaveSystem.ResetGlobalAndUserProgress();
        GameAchievemntsController.LoadData();                       // the menu reads its locks from the working flags
        UnscribeInput();
        MainMenuManager.Instance!.HideAllElements();
        SceneLoader.LoadMainMenu();
    }
}
