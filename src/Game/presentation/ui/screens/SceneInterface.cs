/// <summary>What every scene with an interface has: pointer, keys and selection, the strip of hints, the cover of fades.</summary>
public static class SceneInterface
{
    /// <summary>The root of all screens. The picture opens from black.</summary>
    public static SceneObject Make()
    {
        var root = Widgets.Screen("Interface").Object;
        root.Add<MainUIManager>();
        root.Add<UiEvents>();
        root.Add<InputModuleActionAdapter>();
        root.Add<EventSystemSelectController>();
        root.Add<UISoundsManager>();
        root.Add<UIScaleCanvasHelper>();
        UIDescriptionInputPanel.Make(root);
        SceneObject.Make("Cursor").Add<UICursorView>();
        UIFade.Make(Color.Black);
        return root;
    }

    /// <summary>Builds the scene's announced screens and overlays below the root, and the switcher that shows them.</summary>
    public static T AddScreens<T>(SceneObject root, string scene) where T : ScreenSwitcher, new()
    {
        var elements = SceneParts.BuildInterface(scene, root);
        var screens = root.Add<T>(switcher =>
        {
            switcher.interfaceRoot = root;
            switcher.elements.AddRange(elements);
        });
        if (ScreenSample.Find(Game.Options.screen) is { } sample && sample.scene == scene) screens.StartRoutine(sample.OpenAsAsked(screens));
        return screens;
    }
}
