/// <summary>The hero alone in the arena, in a window of 1920 x 1080.</summary>
public abstract class StageTests
{
    private protected TestGame game = null!;

    protected PlayerStatsManager Stats => game.Hero.playerStatsManager!;

    [SetUp]
    public void BeginPlay()
    {
        game = TestGame.InRoom();
        game.Run(1);                                                // the picture opens
    }

    [TearDown]
    public void EndPlay()
    {
        Resize(1920, 1080);
        game.Dispose();
    }

    protected static void Resize(int width, int height)
    {
        Display.Current.SetSize(width, height, fullScreen: false);
        Ui.window = new(width, height);
    }

    /// <summary>The pictures that are switched on below an element.</summary>
    protected static List<Image> Pictures(SceneObject below) => below.GetAllBelow<Image>().FindAll(image => image.enabled);
}
