using Localization;

/// <summary>The last step of a new story: the heroes in a ring, one of them in the light. Choosing begins his prologue or opens his chapters.</summary>
public sealed partial class UISelectHeroesScreen : Component, IScreenInit, IScreenShow, IScreenDisable
{
    [TextId] private const int ReplaceText = 1142;

    private readonly DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private readonly DesciptionKey selectButtonDescription = new(ActionDescriptionInputType.Use, LocalizationInterface.choose);

    private MenuInput input = null!;
    private bool isCanSelectHero;

    public HeroType selectHero { get; private set; }

    private ZonesDatabase Zones => ZonesManager.databaseManager!.GetDatabaseOfHero(selectHero);

    public void Init()
    {
        CheckDestroyPortret();
        CreatePortrets();
        PutInFront(portrets[0]);
        descriptionPanel.SetDescription(currentPortret.heroProperty, IsUnlockhero(currentPortret.heroProperty));
        Offer(currentPortret.heroProperty);
        UpdatePosition();
    }

    public void StartShow()
    {
        ShowChapterList(false);
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(selectButtonDescription);     // first, so that its place is left of Back
        input.Open();
        CheckSelectHero();
        swipeController.isActive = true;
    }

    public void Disable()
    {
        input.Close();
        UIDescriptionInputPanel.instance?.HideDescriptions(selectButtonDescription);
        if (goButton.isSelected) Selection.Select(null);
        replaceQuestion.Close();
        swipeController.isActive = false;
    }

    public void Back()
    {
        Disable();
        UIFade.SimpleFadeInOut(static () => MainMenuManager.Instance!.ShowUIElement(MainMenuManager.SelectDifficulty));
    }

    public void Play()
    {
        if (!input.isOpen || isMove) return;
        if (disableGoButtonImage.isActive)
        {
            UISoundsManager.Instance?.PlayRefuse();
            return;
        }
        GameAchievemntsController.LoadData();
        if (ZonesDatabase.IsLockZone(Zones.prologResources)) StartGame(ZonesList.Prologue);
        else ShowStoryChapter();
    }

    /// <summary>Returns whether the story begins, or is about to begin after a question.</summary>
    /// <param name="firstIndexZone">-1 is the prologue.</param>
    public bool StartGame(int firstIndexZone)
    {
        var progress = UserProfileController.profile!.globalHeroProgress.GetOrAddHeroesProgress(currentPortret.heroProperty);
        progress.firstChapterZone = firstIndexZone;
        if (!isCanSelectHero) return false;
        if (StoryController.isCanContinue) AskToReplace(() => Begin(progress));
        else Begin(progress);
        return true;
    }

    public void HideStoryChapter() => StartShow();

    protected override void Destroyed() => Disable();

    private static bool IsUnlockhero(HeroProperty record) => UserProfileController.profile!.globalHeroProgress.IsUnlocked(record.heroType) || !record.isLock;

    /// <summary>There is one story at a time, so a new one ends the one that could be continued.</summary>
    private void AskToReplace(Action begin)
    {
        Disable();
        chapterStories.Disable();
        var story = UserProfileController.profile!.story!;
        replaceQuestion.details.Says(() => StorySummary.Of(story));
        replaceQuestion.Ask(ReplaceText, begin, chapterStories.Object.isActive ? chapterStories.TakeKeys : StartShow);
    }

    private void Begin(HeroProgress progress)
    {
        ZonesDatabase.UnlockZone(Zones.prologResources);
        Disable();
        GlobalInputManager.SetActiveCursor(CursorType.None);
        UIFade.AfterBlack(() =>
        {
            MainMenuManager.Instance!.HideAllElements();
            StoryController.CreateAndStartNewStory(progress, UISelectDifficultyScreen.currentSelectDifficulty);
        });
    }

    private void Offer(HeroProperty record)
    {
        isCanSelectHero = IsUnlockhero(record);
        CheckSelectHero();
    }

    private void CheckSelectHero()
    {
        disableGoButtonImage.SetActive(!isCanSelectHero);
        goButton.Object.SetActive(isCanSelectHero);
        if (!input.isOpen) return;
        if (isCanSelectHero) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(selectButtonDescription);
        else UIDescriptionInputPanel.instance?.HideDescriptions(selectButtonDescription);
        Selection.Select(isCanSelectHero ? goButton.Object : null);
    }

    private void ShowStoryChapter()
    {
        Disable();
        UIFade.SimpleFadeInOut(() =>
        {
            ShowChapterList(true);
            chapterStories.FillData(this, Zones);
        });
    }

    private void ShowChapterList(bool isShown)
    {
        chapterStories.Object.SetActive(isShown);
        stage.opacity = isShown ? 0 : 1;
    }
}
