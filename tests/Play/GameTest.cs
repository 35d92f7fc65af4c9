/// <summary>Base of the fixtures whose tests all begin alike: each test gets a fresh game, which is disposed afterwards.</summary>
public abstract class GameTest
{
    private protected TestGame game = null!;

    [SetUp]
    public void Begin()
    {
        game = null!;
        game = StartGame();
    }

    /// <summary>Where no game could be started, the reason is the test's result, and not what fails here.</summary>
    [TearDown]
    public void End() => game?.Dispose();

    private protected abstract TestGame StartGame();
}
