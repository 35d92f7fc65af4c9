namespace Play;

/// <summary>The hero alone in the arena, in a lane that is free from wall to wall.</summary>
public abstract class ArenaTest
{
    protected static readonly Vector2 lane = new(11, 4.5f);

    private protected TestGame game = null!;

    [SetUp]
    public void Begin()
    {
        game = TestGame.InRoom();
        game.Hero.Object.position = lane;
    }

    [TearDown]
    public void End() => game.Dispose();
}
