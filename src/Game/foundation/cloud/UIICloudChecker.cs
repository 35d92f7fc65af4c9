using System.Collections;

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
        viewSaveFileData?.text = saveFile.Describe(savedElsewhere);
        requestLoadSaveWindow?.SetActive(true);
        waiting?.Stop();
    }

    public void LoadSaves() => CloudSaveManager.TakeOver(_progress, _story);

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
