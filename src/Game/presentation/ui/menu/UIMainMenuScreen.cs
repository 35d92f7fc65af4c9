using StorePlatfroms;

/// <summary>The main menu: goes on with the saved story or leads to a new one. A button is shown only where it leads somewhere.</summary>
public sealed partial class UIMainMenuScreen : Component, IScreenShow, IScreenDisable
{
    private const float ExitSeconds = 1;

    public SoundClips mainMenuMusic = "Music/Menu";

    private MenuInput input = null!;
    private bool isShown, isPlaysound;

    private static MainMenuManager Screens => MainMenuManager.Instance!;

    public void StartShow()
    {
        isShown = true;
        CheckSaves();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        versionView.text = "version " + Game.Version;
        ShowAvailableButtons();
        SetActiveContinueButton(StoryController.isCanContinue);
        Selection.Select(newGameButton);
        input.Open();
        inputGroup.OnSelectItem -= ChangeButton;
        inputGroup.OnSelectItem += ChangeButton;
        lampController.OnLamp();
        if (!isPlaysound) SoundManager.Instance?.StartMusic(mainMenuMusic[RandomHelper.Index(mainMenuMusic.Count)]);
        isPlaysound = true;
        CheckCloud();
    }

    public void Disable()
    {
        isShown = false;
        waiting?.Stop();
        inputGroup.OnSelectItem -= ChangeButton;
        input.Close();
        CloseCloudWindows();
    }

    public void Continue()
    {
        Disable();
        GlobalInputManager.SetActiveCursor(CursorType.None);
        UIFade.AfterBlack(static () =>
        {
            Screens.HideAllElements();
            StoryController.ContinueStory();
        });
    }

    public void NewStory()
    {
        Disable();
        UIFade.SimpleFadeInOut(static () =>
        {
            Screens.InitAllelements();
            Screens.ShowUIElement(MainMenuManager.SelectDifficulty);
        });
    }

    public void ShowOptions() => Screens.ShowUIElement(MainMenuManager.Options);

    public void ShowCredits()
    {
        Disable();
        Screens.ShowCreditsScreen();
    }

    public void ShowAchievementUI() => StorePlatformManager.ShowAchievementUI();

    public void Exit()
    {
        Disable();
        UIFade.Instance.FadeIn(Color.Black, Game.Exit, ExitSeconds);
    }

    /// <summary>The profile in memory stays until the next start.</summary>
    public void ClearSave() => Console.SaveCommands.DeleteAllSaveFile();

    public void OpenConsole() => World.Find<Talvex>()?.SetActiveViewConsole(true);

    protected override void Destroyed() => Disable();

    private void ChangeButton(Selectable button) => lampController.Special();

    private void ShowAvailableButtons()
    {
        achievementsButton.SetActive(StorePlatformManager.hasAchievementUI);
        developerButtons.SetActive(Config.debug.debug);
    }

    private void SetActiveContinueButton(bool isActive)
    {
        continueButton.SetActive(StoryController.isCanContinue);
        FillDataContinueDetail();
        windowRect.height = isActive ? activeHeight : baseHeight;
        float opacity = baseBlick;
        foreach (var blick in blickImages.Where(static image => image.Object.isActiveInScene))
        {
            blick.color = new(Color.White, opacity);
            opacity -= fadingCoff;
        }
    }

    private void FillDataContinueDetail()
    {
        continueDetailsInfo.enabled = StoryController.isCanContinue;
        if (StoryController.isCanContinue && UserProfileController.profile?.story is { } story) continueDetailsInfo.text = StorySummary.Of(story);
    }
}
