/*
 * Brings the options into one particular state for each sample, starting from the main menu. The
 * samples share Open, which shows the options, finds the wanted page and puts it on the stack;
 * they then call the page's own methods to go further. Those that return an IEnumerator let a
 * frame pass where a later step depends on it.
 */
using System.Collections;

/// <summary>Opens each page and question of the options by a name, for pictures and for the tests of all screens.</summary>
internal static class OptionSamples
{
    [ScreenSample(SceneLoader.MainMenu, "Options/Game")]
    private static void ShowGame() => Open<UIGameOptionsWindow>().OpenInputSetting();

    [ScreenSample(SceneLoader.MainMenu, "Options/Touch")]
    private static IEnumerator ShowTouchLayout()
    {
        // OpenInputSetting picks its panel by the current input device, so the device is changed
        // first and a frame passes before the page opens.
        Devices.isTouch = true;
        yield return null;
        Open<UIGameOptionsWindow>().OpenInputSetting();
    }

    [ScreenSample(SceneLoader.MainMenu, "Options/Controls")]
    private static void ShowControls() => Open<UIInputOptionsWindow>().ResetBindings();

    [ScreenSample(SceneLoader.MainMenu, "Options/NewKey")]
    private static void ShowNewKey()
    {
        var page = Open<UIInputOptionsWindow>();
        // A page without rows is left as it is, with no key asked for.
        if (page.items is [var first, ..]) page.Rebind(first);
    }

    [ScreenSample(SceneLoader.MainMenu, "Options/MissingKey")]
    private static void ShowMissingKey()
    {
        var keys = GlobalInputManager.getPlayerActionKey!;
        // Changes the shared bindings before the page opens, so the page meets them when it is
        // first shown.
        keys.Rebind(keys.up, Key.A);
        Open<UIInputOptionsWindow>().CloseOption();
    }

    [ScreenSample(SceneLoader.MainMenu, "Options/Sound")]
    private static void ShowSound() => Open<UISoundWindow>().ResetToDefault();

    [ScreenSample(SceneLoader.MainMenu, "Options/Unsaved")]
    private static void ShowUnsaved()
    {
        var page = Open<UISoundWindow>();
        page.ResetToDefault();
        page.CloseCurrentOption();
    }

    [ScreenSample(SceneLoader.MainMenu, "Options/Picture")]
    private static void ShowPicture() => Open<UIGraphicWindow>();

    [ScreenSample(SceneLoader.MainMenu, "Options/Resolution")]
    private static IEnumerator ShowResolutions()
    {
        var page = Open<UIGraphicWindow>();
        yield return null;                                          // the list opens from where the layout has put its button
        // Another option may have come to the top during the frame; the list then stays closed.
        if (page.root!.top == page) page.resolutions.Open();
    }

    [ScreenSample(SceneLoader.MainMenu, "Options/Brightness")]
    private static void ShowBrightness() => Open<UIGraphicWindow>().ShowGammaScreen();

    [ScreenSample(SceneLoader.MainMenu, "Options/Language")]
    private static void ShowLanguage() => Open<UILanguageOptionWindow>();

    [ScreenSample(SceneLoader.MainMenu, "Options/Reset")]
    private static void ShowReset() => Open<UIResetProgressWindow>();

    /// <summary>
    /// Needs a loaded main menu, as neither the manager nor the screen is checked for null. The
    /// options are shown before the screen is looked up, and the page is returned after it was
    /// opened.
    /// </summary>
    private static T Open<T>() where T : UIOptionTemplate
    {
        MainMenuManager.Instance!.ShowUIElement(MainMenuManager.Options);
        var screen = World.Find<UIOptionsScreen>()!;
        var page = screen.Page<T>();
        screen.OpenOption(page);
        return page;
    }
}
