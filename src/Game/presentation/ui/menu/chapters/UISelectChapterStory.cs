using System.Collections;
using Localization;

/// <summary>A hero's prologue and chapters, with the photograph and text of the selected one. It serves the choice of heroes and the Station.</summary>
public sealed partial class UISelectChapterStory : Component, IScreenDisable
{
    public const string Element = "SelectChapter";

    /// <summary>The Station's answers; the choice of heroes is called directly.</summary>
    public Action<int>? OnPlay;
    public Action? OnClose;

    private readonly DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private readonly DesciptionKey selectButtonDescription = new(ActionDescriptionInputType.Use, LocalizationInterface.choose);
    private readonly List<UIChapterStoryItem> chaptersPool = [];

    private MenuInput input = null!;
    private UISelectHeroesScreen? parentScreen;
    private ZonesDatabase zones = null!;

    /// <summary>-1 is the prologue.</summary>
    public int currentZone { get; private set; }

    private UIChapterStoryItem getChapterItem => chaptersPool.Take(() => chapterItem.Make<UIChapterStoryItem>(parentChapters.Object));

    /// <summary>The list fills one frame later, so that the key which opened it means nothing in it.</summary>
    public void FillData(UISelectHeroesScreen? parentScreen, ZonesDatabase zones)
    {
        this.zones = zones;
        StartRoutine(WaitAction(() => Fill(parentScreen)));
    }

    public void SelectZone(int zone)
    {
        currentZone = zone;
        var entry = zone == ZonesList.Prologue ? zones.prologResources : zones.zonesResources[zone];
        zoneImage.sprite = entry.ico;
        nameZone.Says(entry.idLocName);
        descriptionZone.Says(entry.idLocDescription);
    }

    /// <summary>The list keeps its keys when the start is refused.</summary>
    public void Play()
    {
        if (!input.isOpen || parentScreen?.StartGame(currentZone) == false) return;
        Unscribe();
        if (parentScreen == null) OnPlay?.Invoke(currentZone);
    }

    /// <summary>Goes on with the selected row after a question that was answered with no.</summary>
    public void TakeKeys() => input.Open(seletionGroup.currentSelectable?.Object);

    public void CloseWindow()
    {
        if (!input.isOpen) return;
        Unscribe();
        if (parentScreen != null) parentScreen.HideStoryChapter();
        else OnClose?.Invoke();
    }

    public void Disable()
    {
        StopRoutines();
        Unscribe();
    }

    protected override void Disabled() => Unscribe();

    private void Unscribe() => input?.Close();

    private static IEnumerator WaitAction(Action callback)
    {
        yield return null;
        callback();
    }

    private void Fill(UISelectHeroesScreen? parent)
    {
        parentScreen = parent;
        foreach (var item in chaptersPool) item.Object.SetActive(false);
        List<Selectable> buttons = [AddEntry(ZonesList.Prologue, zones.prologResources).button];
        foreach (var (index, zone) in zones.zonesResources.TakeWhile(static zone => zone != null).Index())
            if (AddEntry(index, zone) is { isLock: false } open) buttons.Add(open.button);
        parentChapters.Resize();
        SelectZone(ZonesList.Prologue);
        seletionGroup.InitSelectGroup([.. buttons]);
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        input.Open();
    }

    private UIChapterStoryItem AddEntry(int index, ZoneConfigResources zone)
    {
        var item = getChapterItem;
        item.Init(this, index, zone);
        return item;
    }

    private void FollowKeys(Selectable row) => SelectZone(row.Get<UIChapterStoryItem>()!.indexChapter);
}
