/// <summary>The input hub as after start-up, with a hero at the middle of the picture and somebody who plays.</summary>
internal sealed class InputWorld
{
    private const float FrameSeconds = 1 / 60f;

    public readonly UnitPlayer hero;
    public readonly GamePlayInputHandler handler;
    public UnitStateInput? record;

    public InputWorld(HeroType heroType = HeroType.Detective, string keyBindings = "")
    {
        Marked.Include(typeof(GlobalInputManager).Assembly);
        World.Reset();
        global::Game.NameSortingLayers();
        UserProfileController.profile = new() { setting = new() { keyBindings = keyBindings }, globalHeroProgress = GlobalPlayerProgress.GetDefaultData() };
        GlobalInputManager.Initialize();
        SceneObject.Make("Time").Add<GlobalTime>();
        SceneObject.Make("Camera").Add<CameraView>();
        SceneObject.Make("Cursor").Add<UICursorView>();
        hero = StandInHero.Make(default, heroType);
        SceneObject.Make("State").Add<GamePlayStateManager>().EnableInput();
        handler = SceneObject.Make("Input").Add<GamePlayInputHandler>();
        handler.OnUnitInput += input => record = input;
        Step();
    }

    public PlayerActionKey keys => GlobalInputManager.getPlayerActionKey!;
    public InterfaceActionsKeys menu => GlobalInputManager.getInterfaceActions!;

    /// <summary>Plays a frame and returns what the hero was told in it.</summary>
    public UnitStateInput Step()
    {
        World.Step(FrameSeconds);
        return record!;
    }
}
