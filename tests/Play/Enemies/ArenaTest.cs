/// <summary>The hero alone in the arena, in a lane that is free from wall to wall.</summary>
public abstract class ArenaTest : GameTest
{
    protected static readonly Vector2 lane = new(11, 4.5f);

    private protected override TestGame StartGame()
    {
        var arena = TestGame.InRoom();
        arena.Hero.Object.position = lane;
        return arena;
    }
}
