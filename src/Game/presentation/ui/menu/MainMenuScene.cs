/// <summary>The main menu over the harbour at night.</summary>
internal static class MainMenuScene
{
    [Scene(SceneLoader.MainMenu)]
    private static void Build()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        SceneObject.Make("LoggerConsole").Add<LoggerConsole>();
        Talvex.Install();
        var root = SceneInterface.Make();
        HarbourView.Make(root);
        var title = TitleScreen.Make(root);
        root.Add<MainMenuManager>(screens =>
        {
            screens.interfaceRoot = root;
            screens.elements.Add(new(MainMenuManager.StartGame, title));
            screens.elements.Add(new(MainMenuManager.MainMenu, title));
        });
        Template.Get("Audio/SoundManager").Make();                  // after the menu, which loads the settings
    }
}
