using Localization;

/// <summary>A map of missions for the main menu, seen with --screen GlobalMap. No button leads here: the game offers its chapters as a list.</summary>
public sealed class UIGlobalMap : Component, IScreenShow, IScreenDisable
{
    private const string Element = "GlobalMap";
    private const int PlayTop = 274, PlayWidth = 146;               // pixels

    public required UIMapController mapController;
    public required UIZoneInfo zoneInfo;

    private SceneObject playButton = null!;
    private MenuInput input = null!;

    public void StartShow()
    {
        zoneInfo.Object.SetActive(false);
        playButton.SetActive(false);
        mapController.CheckProgressPin();
        input.Open();
    }

    public void Disable() => input.Close();

    public void SelectPin(UIPin? pin)
    {
        if (pin == null) return;
        zoneInfo.Object.SetActive(true);
        if (pin.misisonMap is { } mission) zoneInfo.SetInfo(ZonesManager.GetZoneOfChapter(mission.missionIndex));
        playButton.SetActive(true);
        if (!pin.button.isSelected) pin.button.Select();
    }

    public void ShowMainMenu() => MainMenuManager.Instance!.ShowUIElement(MainMenuManager.MainMenu);

    /// <summary>A confirmed pin leads nowhere; the storage is at the Station.</summary>
    public void ShowStorage() { }

    protected override void Enabled()
    {
        UIPin.OnClickPin += SelectPin;
        UIPin.OnSubmitPin += ShowStorage;
    }

    protected override void Disabled()
    {
        UIPin.OnClickPin -= SelectPin;
        UIPin.OnSubmitPin -= ShowStorage;
    }

    private static void BeginStory()
    {
        MainMenuManager.Instance!.InitAllelements();
        MainMenuManager.Instance.ShowUIElement(MainMenuManager.SelectDifficulty);
    }

    [Screen(SceneLoader.MainMenu, Element)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.Screen(Element, root, deafTime: Widgets.DeafToTaps);
        var table = MapTable.Make(canvas.Object);
        var screen = canvas.Object.Add(new UIGlobalMap { mapController = UIMapController.Make(table), zoneInfo = UIZoneInfo.Make(table) });
        var config = MapConfig.getAllMapConfigs[0];
        screen.mapController.BuildPins(config, config.pins.Select((pin, index) => new MissionMap(pin, index)));

        var play = Widgets.Button(table, MapTable.SideLeft + (MapTable.SideWidth - PlayWidth) / 2, PlayTop, PlayWidth, "", BeginStory);
        screen.playButton = play.Says(UISelectChapterStory.BeginText).Object;
        var group = canvas.Object.Add<UISelectionInputGroup>(buttons => buttons.isE = true);
        group.InitSelectGroup([.. screen.mapController.pins.Select(pin => pin.button), play]);
        screen.input = new(group, MenuKey.Back(screen.ShowMainMenu, new(ActionDescriptionInputType.Back, LocalizationInterface.back)));
        return canvas;
    }
}
