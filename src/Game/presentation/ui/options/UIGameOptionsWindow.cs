/*
 * Offers two links, one to the brightness screen and one to a layout panel chosen by the current
 * input device. The brightness screen opens on top of this page, and isBelowGammaScreen remembers
 * that until the next Show, which saves the graphics settings. Both layout panels are built once
 * in Make and switched on and off; HidePanels clears them whenever the page is shown or hidden.
 */
using Localization;
using Options;

/// <summary>The first page of the options: it shows the layout of the controller or the touch screen, and leads to the brightness.</summary>
public sealed class UIGameOptionsWindow : UIOptionTemplate
{
    [TextId] private const int LayoutText = 1450;

    /// <summary>
    /// Clears the two rows: they start 8 pixels down and take 2 * 26, so they end at 60. With the
    /// layout's 140 the panel ends at 216, inside the well's 218.
    /// </summary>
    private const int PanelTop = OptionWidgets.Top + 76;            // pixels

    private readonly DesciptionKey backButtonDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private UIOptionTemplate gammaScreen = null!;
    private SceneObject joystickSetting = null!, touchSetting = null!;
    private UISelectionInputGroup buttonsGroup = null!;
    private MenuInput input = null!;
    private bool isBelowGammaScreen;

    public static UIGameOptionsWindow Make(SceneObject window, UIOptionTemplate gammaScreen, SceneObject screen)
    {
        var page = OptionWidgets.Page<UIGameOptionsWindow>(window);
        var own = page.Object;
        var rows = OptionWidgets.Rows(own);
        page.gammaScreen = gammaScreen;
        page.buttonsGroup = own.Add<UISelectionInputGroup>(group => group.isE = true);
        page.buttonsGroup.InitSelectGroup(
            OptionWidgets.Link(rows, OptionWidgets.BrightnessText, page.ShowGammaScreen),
            OptionWidgets.Link(rows, LayoutText, page.OpenInputSetting));
        page.input = new(page.buttonsGroup, MenuKey.Choose(page.buttonsGroup), MenuKey.Back(page.OnBack, page.backButtonDescription));
        page.joystickSetting = ControllerLayout.Make(own, PanelTop);
        // Made under the screen, not under the page, so switching the page off doesn't hide it;
        // Hide has to do that itself.
        page.touchSetting = UITouchOptionConfigManager.Make(screen);
        return page;
    }

    /// <summary>This page has no Apply and asks no question, so a brightness that was set from here is saved on return.</summary>
    public override void Show()
    {
        Object.SetActive(true);
        HidePanels();
        input.Open(buttonsGroup.currentSelectable?.Object);
        if (isBelowGammaScreen) GraphicsSettingController.SaveCurrentSetting();
        isBelowGammaScreen = false;
    }

    public override void Hide(bool isDisableOject)
    {
        input.Close();
        HidePanels();
        if (isDisableOject) Object.SetActive(false);
    }

    public void OnBack()
    {
        // With the controller layout open, the first Back only puts it away and the next one
        // leaves the page.
        if (joystickSetting.isActive) joystickSetting.SetActive(false);
        else CloseCurrentOption();
    }

    public void OpenInputSetting()
    {
        // Both go first, so a panel opened for another device doesn't stay beside the new one.
        HidePanels();
        (GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch ? touchSetting : joystickSetting).SetActive(true);
    }

    public void ShowGammaScreen()
    {
        root!.OpenOption(gammaScreen, isDisableOldObject: false);
        // Makes the next Show save. Without it, a brightness set from here would not be saved on
        // return.
        isBelowGammaScreen = true;
    }

    private void HidePanels()
    {
        joystickSetting.SetActive(false);
        touchSetting.SetActive(false);
    }
}
