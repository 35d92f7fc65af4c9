using Options;

/// <summary>The page of the screen: full screen, vertical sync, the resolution and the way to the brightness.</summary>
public sealed class UIGraphicWindow : SettingsPage
{
    [TextId] private const int FullScreenText = 1440, VSyncText = 1441, ResolutionText = 1442, OnText = 1443, OffText = 1444;

    private const int ListLeft = 190;                               // pixels

    public UIGammaSettingScreen gammaScreen = null!;
    public DropDownInputHandler resolutionDropDown = null!;
    public Dropdown resolutions = null!;

    private SwitchView fullscrenActive = null!, VSyncActive = null!;

    public int indexResolutionValue
    {
        set
        {
            if (value == Setting.indexResolution) return;
            Setting.indexResolution = value;
            GraphicsSettingController.SetScreenResalution(GraphicsSettingController.resolutions[value], Setting.isFullScreen);
            SetSaveChanges(false);
        }
    }

    public float brightnessValue
    {
        set
        {
            if (value == Setting.brightness) return;
            Setting.brightness = value;
            GraphicsSettingController.SetCurrentBrightness();
            SetSaveChanges(false);
        }
    }

    private static GraphicSettingData Setting => GraphicsSettingController.currentSetting!;

    /// <param name="screen">The brightness opens over all of it.</param>
    public static UIGraphicWindow Make(SceneObject window, UIVerificationPopup popup, SceneObject screen)
    {
        var page = OptionWidgets.Page<UIGraphicWindow>(window);
        var rows = OptionWidgets.Rows(page.Object);
        page.Build(popup);
        page.buttonsGroup.isE = true;
        page.fullscrenActive = page.AddSwitch(rows, FullScreenText, page.ChangeFullScreen);
        page.VSyncActive = page.AddSwitch(rows, VSyncText, page.ChangeVSync);
        page.buttonsGroup.buttons.Add(OptionWidgets.Link(rows, OptionWidgets.BrightnessText, page.ShowGammaScreen).Object);
        page.AddResolutions(rows);
        page.gammaScreen = UIGammaSettingScreen.Make(screen, page);
        return page;
    }

    public void ChangeVSync()
    {
        Setting.isVSync = !Setting.isVSync;
        VSyncActive.Show(Setting.isVSync);
        GraphicsSettingController.AppendCurrentSetting();
        SetSaveChanges(false);
    }

    public void ChangeFullScreen()
    {
        Setting.isFullScreen = !Setting.isFullScreen;
        GraphicsSettingController.AppendCurrentSetting();
        fullscrenActive.Show(Setting.isFullScreen);
        SetSaveChanges(false);
    }

    public void ShowGammaScreen()
    {
        SaveSetting();
        root!.OpenOption(gammaScreen, isDisableOldObject: false);
    }

    public void ShowResolutionDropDown()
    {
        SaveSetting();
        resolutionDropDown.OnSubmit();
    }

    public override void ResetToDefault()
    {
        GraphicsSettingController.ResetToDefulSetting();
        ViewCurrentSetting();
        SetSaveChanges(false);
    }

    public override void SaveSetting()
    {
        SaveCurrentSetting();
        SetSaveChanges(true);
    }

    public override void RessetToSaveSetting() => GraphicsSettingController.RestoreAndAppendSaveSetting();

    protected override void SaveCurrentSetting() => GraphicsSettingController.SaveCurrentSetting();

    protected override void Enabled()
    {
        SetSaveChanges(true);
        Setting.isFullScreen = Display.Current.isFullScreen;        // the window manager may have ended it
        InitResolutions();
    }

    protected override void ViewCurrentSetting()
    {
        fullscrenActive.Show(Display.Current.isFullScreen);
        VSyncActive.Show(Setting.isVSync);
        resolutions.value = Setting.indexResolution;
    }

    /// <param name="isSave">True when nothing is left to apply.</param>
    private void SetSaveChanges(bool isSave) => SetActiveApplyButton(!isSave);

    private void InitResolutions() => resolutions.options = [.. GraphicsSettingController.resolutions.Select(mode => $"{mode.width}×{mode.height}")];

    private SwitchView AddSwitch(SceneObject rows, int nameId, Action change)
    {
        var row = OptionWidgets.Row(rows, "", change).Says(nameId);
        buttonsGroup.buttons.Add(row.Object);
        var word = row.Object.Element<TextView>("Value", view =>
        {
            view.style = TextStyle.Shadow;
            view.wraps = false;
        });
        return new(OptionWidgets.Lamp(row), word);
    }

    private void AddResolutions(SceneObject rows)
    {
        const int top = (OptionWidgets.RowHeight - Theme.ButtonHeight) / 2;
        resolutions = ControlRow.Make(rows, ResolutionText, row => Widgets.Dropdown(row, ListLeft, top, [], changed: index => indexResolutionValue = index));
        resolutions.rect.pivot = Spot.Left;                         // the direction keys look for it below the middle of the rows
        resolutions.rect.Put(ListLeft, top, resolutions.rect.width / Ui.UnitsPerPixel, Theme.ButtonHeight);
        resolutionDropDown = DropDownInputHandler.AddTo(resolutions, ShowResolutionDropDown);
        buttonsGroup.buttons.Add(resolutions.Object);
    }

    /// <summary>A lamp and the word On or Off.</summary>
    private sealed class SwitchView(Image lamp, TextView word)
    {
        public void Show(bool isOn)
        {
            lamp.enabled = isOn;
            word.color = isOn ? Theme.Text : Theme.Quiet;
            word.Says(isOn ? OnText : OffText);
        }
    }
}
