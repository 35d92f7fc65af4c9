using System.Collections;
using Localization;

/// <summary>While a save can't be read, the menu says so and offers no story: none could be continued or saved.</summary>
public sealed partial class UIMainMenuScreen
{
    [TextId] private const int UnreadText = 1806;
    private const float LookEvery = 1;                              // seconds of real time

    private TextView unreadInfo = null!;
    private Routine? waiting;

    private void CheckSaves()
    {
        if (FileSaveSystem.unread.Length > 0) GameInitializer.ReadHeldProfile();
        waiting = StartRoutine(WaitForSaves());
        ShowUnread(FileSaveSystem.unread);
    }

    /// <summary>Shows the menu anew when held saves are free or given up, or when others come, with a drive or from another computer.</summary>
    private IEnumerator WaitForSaves()
    {
        bool isHeld = FileSaveSystem.unread.Length > 0;
        do yield return Wait.RealSeconds(LookEvery);
        while (isHeld ? !FileSaveSystem.isUnreadFree : FileSaveSystem.unread.Length == 0);
        Screens.ShowUIElement(MainMenuManager.MainMenu);
    }

    private void ShowUnread(string[] files)
    {
        newGameButton.SetActive(files.Length == 0);
        unreadInfo.Object.parent!.SetActive(files.Length > 0);
        unreadInfo.Says(() => $"{LocalizationManager.GetText(UnreadText)}\n{FileSaveSystem.folder}\n{string.Join(", ", files)}");
    }

    [ScreenSample(SceneLoader.MainMenu, "MainMenu/SaveInUse")]
    private static void ShowWithoutSaves()
    {
        Screens.ShowUIElement(MainMenuManager.MainMenu);
        var menu = World.Find<UIMainMenuScreen>()!;
        menu.ShowUnread([FileSaveSystem.USER_SETTING_FILE_NAME, FileSaveSystem.USER_PROGRESS_FILE_NAME, FileSaveSystem.USER_STORY_FILE_NAME]);
        menu.SetActiveContinueButton(false);
        menu.input.Open();
    }
}
