using System.Collections;
using Localization;

/// <summary>Once a run, on a platform with saved games, the menu offers to take over the progress from the cloud.</summary>
public sealed partial class UIMainMenuScreen
{
    [TextId] private const int WaitText = 1119, ReplaceText = 1120;

    private const float CloudSeconds = 2;                           // of real time, for each of the two requests
    private const float BlinkSeconds = .4f;
    private const int WaitOrder = 10, WaitWidth = 260, WaitHeight = 44, WaitTop = 18;

    private static bool isCloudAsked;

    private SceneObject waitCloudWindow = null!;
    private MenuInput waitInput = null!;
    private Question loadSaveRequest = null!;
    private GlobalPlayerProgress? _progress;
    private StoryData? _story;
    private bool isLoadedSave, isOfferDue;

    private TextView viewSaveFileData => loadSaveRequest.details;

    public void LoadSaves() => CloudSaveManager.TakeOver(_progress, _story);

    public void CloseWindowWaitLoad() => DisableWaitLoadSave();

    private void MakeCloudWindows()
    {
        waitCloudWindow = Widgets.WindowScreen("WaitCloud", Object, WaitOrder).Object;
        waitCloudWindow.SetActive(false);
        var window = Widgets.Window(waitCloudWindow, WaitWidth, WaitHeight);
        Widgets.Text(window, Theme.WindowPadding, WaitTop, WaitWidth - 2 * Theme.WindowPadding, "", Theme.Strong, Spot.Upper).Says(WaitText);
        Widgets.Mark(window, "Lamps/Lantern_0", 0, 0, Spot.Upper).Object
            .Add(new UIImageAnimation { sprites = ["Lamps/Lantern_1", "Lamps/Lantern_Flare0"], timeDelay = BlinkSeconds });
        waitInput = new(null, MenuKey.Back(CloseWindowWaitLoad, new(ActionDescriptionInputType.Back, LocalizationInterface.back)));
        loadSaveRequest = Question.Make(Object);
        loadSaveRequest.isGrave = true;
    }

    private void CheckCloud()
    {
        if (isOfferDue) Offer();
        if (isCloudAsked || CloudSaveManager.service is NoSavedGames || FileSaveSystem.unread.Length > 0) return;
        isCloudAsked = true;
        input.Close();
        waitCloudWindow.SetActive(true);
        waitInput.Open();
        StartRoutine(WaitFetchSaveFiles());
    }

    private IEnumerator WaitFetchSaveFiles()
    {
        CloudSaveManager.FetchSaveFata();
        yield return Wait.RealSeconds(CloudSeconds);
        if (!CloudSaveManager.isHaveSave)
        {
            DisableWaitLoadSave();
            yield break;
        }
        StartRoutine(TimeOut());                                    // first, because the answer may come inside the next call
        CloudSaveManager.TryLoadSave(LoadCloudSaveDataCallback);
    }

    private IEnumerator TimeOut()
    {
        yield return Wait.RealSeconds(CloudSeconds);
        if (!isLoadedSave) DisableWaitLoadSave();
    }

    /// <summary>An answer that comes while another screen is shown is offered on the return to the menu.</summary>
    private void LoadCloudSaveDataCallback(CloudSaveManager.SaveFileMeta saveFile, GlobalPlayerProgress progress, StoryData story)
    {
        if (!exists) return;
        isLoadedSave = isOfferDue = true;
        Log.Info("start replecate cloud save data");
        _progress = progress;
        _story = story;
        viewSaveFileData.text = saveFile.Describe(LocalizationInterface.loadSaveFileRequest);
        if (isShown) Offer();
        StopRoutines();
    }

    private void Offer()
    {
        isOfferDue = false;
        input.Close();
        waitInput.Close();
        loadSaveRequest.Ask(ReplaceText, LoadSaves, ReturnToButtons);
    }

    private void DisableWaitLoadSave()
    {
        if (waitInput.isOpen) ReturnToButtons();
    }

    private void ReturnToButtons()
    {
        CloseCloudWindows();
        input.Open();
    }

    private void CloseCloudWindows()
    {
        waitInput.Close();
        waitCloudWindow.SetActive(false);
        loadSaveRequest.Close();
    }

    [ScreenSample(SceneLoader.MainMenu, "MainMenu/CloudSave")]
    private static void ShowOffer() =>
        World.Find<UIMainMenuScreen>()!.LoadCloudSaveDataCallback(
            new(new(1926, 11, 2), "Lullmouth"), UserProfileController.profile!.globalHeroProgress, SampleStory());

    [Reset]
    private static void Reset() => isCloudAsked = false;
}
