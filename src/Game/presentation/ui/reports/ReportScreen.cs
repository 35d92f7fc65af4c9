using Localization;

/// <summary>What the pause and the death screen share: a report on the run, a column of buttons beside it, and a yes/no question.</summary>
public abstract partial class ReportScreen : Component, IScreenInit, IScreenShow, IScreenDisable
{
    [TextId] protected const int GoOnText = 1200, ToStationText = 1201, StartOverText = 1202, MainMenuText = 1203, QuitText = 1204;
    [TextId] private const int messageToExit = 1205, messageToSaveRoom = 1206;

    protected MenuInput input = null!;

    private Action? PopUpAction;

    protected static bool IsInHub => ZoneManager.Instance?.ZoneConfig is { } zone && zone.name == ZonesManager.getSaveZone?.name;

    /// <summary>The way back to the hub is offered from the second chapter on, and in every zone that is no chapter, such as a god's arena.</summary>
    public virtual void Init()
    {
        if (IsInHub || StoryController.currentStory is not { } story) return;
        bool isOffChapters = ZoneManager.Instance?.ZoneConfig is { } zone && !ZonesManager.IsCommonZone(zone.name);
        if (isOffChapters || story.caseData.zoneList.currentChapter > 0) ShowButton(returnToSaveRoom);
    }

    public virtual void StartShow()
    {
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        UpdatezoneInfo();
        input.Open();
    }

    public virtual void Disable()
    {
        UnscribeAnswer();
        input.Close();
    }

    public void ReturnToSaveRoom() => Ask(GamePlayStateManager.Inst!.ReturnToSaveRoom, isExit: false);

    public void ClickYes()
    {
        SetActiveWindowAnswer(false);
        if (PopUpAction != null) Leave(PopUpAction);
    }

    public void ClickNo() => SetActiveWindowAnswer(false);

    protected override void Destroyed() => input.Close();

    protected void Ask(Action wayOut, bool isExit)
    {
        PopUpAction = wayOut;
        SetActiveWindowAnswer(true, isExit);
    }

    /// <summary>The screen stays in view while the scene fades, but takes no more input.</summary>
    protected void Leave(Action wayOut)
    {
        input.Close();
        wayOut();
    }

    /// <summary>Writes the chapter, the hero and the zone.</summary>
    protected void WriteHead()
    {
        if (StoryController.currentStory is { } story) chapterView.Says(() => ChapterLine.Of(story.caseData.zoneList.currentChapter));
        if (HeroPropertyManager.GetCurrenStorytHero() is { } hero)
        {
            heroNameview.Says(hero.fullName);
            heroPortret.sprite = hero.activePortret;
        }
        if (ZoneManager.Instance?.ZoneConfig is { } zone)
            zoneName.Says(() => LocalizationManager.Format(LocalizationInterface.dieInZone, LocalizationManager.GetText(zone.localizationZoneName)));
    }

    protected void UpdatezoneInfo() => zoneInfo.Show(ZoneManager.Instance?.playStatistic?.GetZonePlayStatistic() ?? "");

    /// <summary>The question and the buttons take turns at the keys. The selection returns to the button that asked.</summary>
    private void SetActiveWindowAnswer(bool isActive, bool isExit = false)
    {
        if (isActive)
        {
            input.Close();
            SubscribeAnswer(isExit ? messageToExit : messageToSaveRoom);
        }
        else
        {
            UnscribeAnswer();
            input.Open(buttonsGroup.currentSelectable?.Object);
        }
    }

    private void SubscribeAnswer(int question) => windowAnswer.Ask(question, ClickYes, ClickNo);

    private void UnscribeAnswer() => windowAnswer.Close();
}
