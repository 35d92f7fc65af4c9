/// <summary>The main menu over the harbour at night.</summary>
internal static class MainMenuScene
{
    private const float WaterLine = .57f;                           // share of the height, from below
    private static readonly Vector2 AtLeft = new(0, WaterLine), AtRight = new(1, WaterLine);

    [Scene(SceneLoader.MainMenu)]
    private static void Build()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        SceneObject.Make("LoggerConsole").Add<LoggerConsole>();
        Talvex.Install();
        var root = SceneInterface.Make();
        Harbour(root);
        var title = TitleScreen.Make(root);
        root.Add<MainMenuManager>(screens =>
        {
            screens.interfaceRoot = root;
            screens.elements.Add(new(MainMenuManager.StartGame, title));
            screens.elements.Add(new(MainMenuManager.MainMenu, title));
        });
        Template.Get("Audio/SoundManager").Make();                  // after the menu, which loads the settings
    }

    /// <summary>Behind all screens; drawn for pictures of any size.</summary>
    private static void Harbour(SceneObject root)
    {
        var view = Widgets.Screen("Harbour", root).Object;
        view.SiblingIndex = 0;
        foreach (var (layer, place) in new[] { ("Sky", AtRight), ("Sea", AtRight), ("Sleeper", AtRight), ("Town", AtLeft), ("Cliff", AtRight) })
            Widgets.Mark(view, "Menu/" + layer, 0, 0, place);
    }
}
