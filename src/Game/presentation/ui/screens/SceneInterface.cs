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
        UIDescriptionInputPanel.Make(root);
        SceneObject.Make("Cursor").Add<UICursorView>();
        UIFade.Make(Color.Black);
        return root;
    }
}
