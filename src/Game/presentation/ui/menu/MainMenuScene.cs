/// <summary>The main menu over the harbour at night. Its screens and further services announce themselves.</summary>
internal static class MainMenuScene
{
    [Scene(SceneLoader.MainMenu)]
    private static void Build()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        SceneObject.Make("LoggerConsole").Add<LoggerConsole>();
        Talvex.Install();
        SceneParts.Build<SceneServiceAttribute>(SceneLoader.MainMenu);
        SceneInterface.AddScreens<MainMenuManager>(SceneInterface.Make(), SceneLoader.MainMenu);
        Template.Get("Audio/SoundManager").Make();                  // after the menu, which loads the settings
    }
}
