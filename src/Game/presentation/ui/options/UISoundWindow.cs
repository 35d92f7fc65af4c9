using Options;

/// <summary>The page of the four volumes. The mixer follows while a slider moves.</summary>
public sealed class UISoundWindow : SettingsPage
{
    [TextId] private const int VolumeText = 1430, MusicText = 1431, SfxText = 1432, EnvironmentText = 1433;

    private const float sliderStep = .05f;
    private const int SliderLeft = 122, SliderWidth = 176;          // pixels

    private Slider volume = null!, music = null!, sfx = null!, environment = null!;
    private List<SceneObject> sliders = [];
    private NavigationList navigationList = null!;
    private SceneObject? currentSelectableSlider;

    /// <summary>The direction keys drive the sliders instead of the group.</summary>
    public bool isActiveGroup { get; private set; }

    public float volumeValue { set => Write(ref Setting.volume, value); }
    public float musicValue { set => Write(ref Setting.music, value); }
    public float sfxValue { set => Write(ref Setting.sfx, value); }
    public float environmentValue { set => Write(ref Setting.environment, value); }

    private static SoundSettingData Setting => SoundSettingController.currentSetting!;

    public static UISoundWindow Make(SceneObject window, UIVerificationPopup popup)
    {
        var page = OptionWidgets.Page<UISoundWindow>(window);
        var rows = OptionWidgets.Rows(page.Object);
        page.Build(popup);
        page.volume = MakeSlider(rows, VolumeText, value => page.volumeValue = value);
        page.music = MakeSlider(rows, MusicText, value => page.musicValue = value);
        page.sfx = MakeSlider(rows, SfxText, value => page.sfxValue = value);
        page.environment = MakeSlider(rows, EnvironmentText, value => page.environmentValue = value);
        page.buttonsGroup.InitSelectGroup(page.volume, page.music, page.sfx, page.environment);
        page.sliders = [.. page.buttonsGroup.buttons];
        return page;
    }

    public override void Show()
    {
        base.Show();
        navigationList = new() { connections = sliders };
        EventSystemSelectController.OnChangedSelect += CheckSwitchOption;
        CheckSwitchOption(Selection.Current);
    }

    public override void Hide(bool isDisableOject)
    {
        EventSystemSelectController.OnChangedSelect -= CheckSwitchOption;
        if (isActiveGroup) DeactivateSlidersGroup();
        base.Hide(isDisableOject);
    }

    public void ChangesSettings()
    {
        SoundSettingController.AppendCurrentSetting();
        SetActiveApplyButton(true);
    }

    public override void ResetToDefault()
    {
        SoundSettingController.ResetToDefulSetting();
        ViewCurrentSetting();
        SetActiveApplyButton(true);
    }

    public override void SaveSetting()
    {
        if (isNotSaveChanges) SaveCurrentSetting();
        SetActiveApplyButton(false);
    }

    public override void RessetToSaveSetting() => SoundSettingController.RestoreAndAppendSaveSetting();

    /// <summary>A phone saves without a question.</summary>
    public override bool IsCanHide()
    {
        if (CurrentPlatformTypeHelper.isMobile) SaveSetting();
        return base.IsCanHide();
    }

    protected override void SaveCurrentSetting() => SoundSettingController.SaveCurrentSetting();

    protected override void ViewCurrentSetting()
    {
        volume.value = Setting.volume;
        music.value = Setting.music;
        sfx.value = Setting.sfx;
        environment.value = Setting.environment;
    }

    private static Slider MakeSlider(SceneObject rows, int nameId, Action<float> changed) => ControlRow.Make(rows, nameId, row =>
        Widgets.Slider(row, SliderLeft, (OptionWidgets.RowHeight - Theme.SliderHeight) / 2, SliderWidth, 0, changed, OptionWidgets.Percent));

    private void Write(ref float level, float value)
    {
        if (level == value) return;
        level = value;
        ChangesSettings();
    }

    /// <summary>The keys go on from the slider that is lit, also when the pointer has lit it.</summary>
    private void CheckSwitchOption(SceneObject? selected)
    {
        if (selected == null || !sliders.Contains(selected)) return;
        currentSelectableSlider = selected;
        if (!isActiveGroup) ActivateSlidersGroup();
    }

    private void ActivateSlidersGroup()
    {
        isActiveGroup = true;
        buttonsGroup.DisableGroup(isUnselectCurrentElement: false);
        GlobalInputManager.getInterfaceActions?.OnMove += MoveSliders;
    }

    private void DeactivateSlidersGroup()
    {
        isActiveGroup = false;
        GlobalInputManager.getInterfaceActions?.OnMove -= MoveSliders;
        if (Object.isActiveInScene) buttonsGroup.EnableGroup();
    }

    private void MoveSliders(Direction4 direction)
    {
        if (currentSelectableSlider is not { } current) return;
        if (Selection.Current is { } lit && lit != current) Selection.Select(current);      // the mouse has lit a button beside the page
        else if (direction is Direction4.Up or Direction4.Down)
        {
            currentSelectableSlider = navigationList.GetConnectionObject(current, AngleHelper.Direction2EulerZ(direction)) ?? current;
            Selection.Select(currentSelectableSlider);
        }
        else OptionWidgets.Step(current.Get<Slider>()!, direction, sliderStep);
    }
}
