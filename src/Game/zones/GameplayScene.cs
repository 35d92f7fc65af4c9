/// <summary>The scene that hosts one zone at a time.</summary>
public static class GameplayScene
{
    [Scene(SceneLoader.GamePlay)]
    private static void Build()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        SceneObject.Make("LoggerConsole").Add<LoggerConsole>();
        SceneObject.Make("GameplayUIManager").Add<GameplayUIManager>();
        SceneObject.Make("GamePlayStateManager").Add<GamePlayStateManager>();
        SceneObject.Make("ZoneManager").Add<ZoneManager>();
    }
}
