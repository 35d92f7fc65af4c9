using ZoneGeneration;

/// <summary>The scene that hosts one zone at a time: that of the story, or the zone or room that the command line names.</summary>
public static class GameplayScene
{
    /// <summary>At a hero's pace it trails him by half a unit, so that he sees nearly as much before him as behind him.</summary>
    private const float CameraFollowSpeed = 8;

    [Scene(SceneLoader.GamePlay)]
    private static void Build()
    {
        var asked = Game.Options;
        BuildServices();
        CameraManager.Make().cameraFollowSpeed = CameraFollowSpeed;
        if (asked.room != null && StoryController.currentStory == null) TryOut(RoomNames.Get(RoomNames.Find(asked.room)));
        SceneParts.Build<SceneServiceAttribute>(SceneLoader.GamePlay);
        SceneInterface.AddScreens<GameplayUIManager>(SceneInterface.Make(), SceneLoader.GamePlay);
        SceneObject.Make("ZoneGenerator").Add<ZoneGenerator>(generator =>
        {
            generator.useSeed = asked.seed != null;
            generator.seed = asked.seed ?? 0;
        });
        SceneObject.Make("ZoneManager").Add<ZoneManager>(zone =>
        {
            zone.debugZone = asked.zone == null ? ZoneManager.editorRoomTestMission : Resources.Load<ZoneConfig>(ZoneConfig.PathOf(asked.zone));
            zone.gameDifficultyDatabase = Resources.Load<GameDifficultyDatabase>(GameDifficultyDatabase.path);
        });
    }

    /// <summary>Builds the services that the hero needs for movement, combat and sound.</summary>
    internal static void BuildServices()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        SceneObject.Make("LoggerConsole").Add<LoggerConsole>();
        Talvex.Install();
        SceneObject.Make("Input").Add<GamePlayInputHandler>();
        SceneObject.Make("GamePlayStateManager").Add<GamePlayStateManager>();
        SceneObject.Make("PlayerManager").Add<PlayerManager>(players => players.parasiteNPC = Template.Get("Effects/SlugParasiteNPC"));
        Template.Get("Zones/PathMaps").Make();
        Template.Get("Audio/SoundManager").Make();
        Template.Get("Effects/Spawner").Make();
    }

    private static void TryOut(RoomConfig room)
    {
        SceneObject.Make("RoomTestSceneIndicator").Add<RoomTestSceneIndicator>(indicator => indicator.room = room);
        SceneObject.Make("DebugDrawHelper").Add(new DebugDrawHelper { isEditor = true });
    }
}
