using System.Collections;
using Localization;

/// <summary>Offers to replace the profile with a saved game from the cloud.</summary>
public sealed class UIICloudChecker : Component
{
    private const float LongestWait = 4;                            // seconds of real time
    [TextId] private const int savedElsewhere = 533;

    public SceneObject? back, notSaveWindow, requestLoadSaveWindow;
    public TextView? viewSaveFileData;

    private GlobalPlayerProgress? _progress;
    private StoryData? _story;
    private CloudSaveManager.SaveFileMeta? _saveFile;
    private Routine? waiting;

    private bool isLoadedSave => _saveFile != null;

    public void CheckSave()
    {
        if (CloudSaveManager.isHaveSave) TryLoadFile();
        else ShowNoFoundSave();
    }

    public void ShowNoFoundSave()
    {
        back?.SetActive(true);
        notSaveWindow?.SetActive(true);
    }

    public void TryLoadFile()
    {
        back?.SetActive(true);
        if (isLoadedSave)
        {
            LoadCloudSaveDataCallback(_saveFile!, _progress!, _story!);
            return;
        }
        waiting = StartRoutine(WaitForSave());                      // the answer may come inside the next call
        CloudSaveManager.TryLoadSave(LoadCloudSaveDataCallback);
    }

    public void LoadCloudSaveDataCallback(CloudSaveManager.SaveFileMeta saveFile, GlobalPlayerProgress progress, StoryData story)
    {
        Log.Info("start replecate cloud save data");
        _saveFile = saveFile;
        _progress = progress;
        _story = story;
        viewSaveFileData?.text = $"{LocalizationManager.GetText(savedElsewhere)}\n{RichText.Escape(saveFile.deviceName)}\n{saveFile.shownDate}";
        requestLoadSaveWindow?.SetActive(true);
        waiting?.Stop();
    }

    /// <summary>Overwrites progress and story without a further question.</summary>
    public void LoadSaves()
    {
        if (UserProfileController.profile is not { } profile || !isLoadedSave) return;
        profile.globalHeroProgress = _progress!;
        profile.story = _story;
        Game.SaveGame();
        MainMenuManager.Instance?.HideAllElements();
        SceneLoader.LoadMainMenu();
    }

    public void Close()
    {
        back?.SetActive(false);
        notSaveWindow?.SetActive(false);
        requestLoadSaveWindow?.SetActive(false);
        waiting?.Stop();
    }

    private IEnumerator WaitForSave()
    {
        yield return Wait.RealSeconds(LongestWait);
        if (!isLoadedSave) Close();
    }
}
