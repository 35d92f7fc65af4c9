/// <summary>The scene that hosts one zone at a time.</summary>
public static class GameplayScene
{
    [Scene(SceneLoader.GamePlay)]
    private static void Build()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        SceneObject.Make("LoggerConsole").Add<LoggerConsole>();
        SceneObject.Make("Input").Add<GamePlayInputHandler>();
        CameraManager.Make();
        GameplayInterface.Build();
        SceneObject.Make("GamePlayStateManager").Add<GamePlayStateManager>();
        SceneObject.Make("ZoneManager").Add<ZoneManager>();
    }
}
