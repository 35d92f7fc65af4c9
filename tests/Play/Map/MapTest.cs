/// <summary>A zone with its map, and the ways in which tests explore it.</summary>
public abstract class MapTest
{
    protected const string Marsh = "Marsh_Detective_2";

    private protected TestGame game = null!;

    protected static MiniMap Map => MiniMap.Instance!;

    protected List<Room> Rooms => game.Zone.roomCatalog;

    protected Room FinalRoom => Rooms.Find(room => room.roomType == RoomType.Final)!;

    [TearDown]
    public void EndPlay() => game.Dispose();

    protected void Begin(string zone = Marsh, int seed = 3) => game = TestGame.InZone(zone, seed);

    /// <summary>Jumps into a room, whose enemies come.</summary>
    protected void Enter(Room room)
    {
        game.Zone.JumpToRoom(room);
        game.Hero.invulnerability.Hold(this);
        game.Run(1);
        game.Hero.invulnerability.Release(this);
    }

    /// <summary>The room counts as visited and cleared.</summary>
    protected static void Clear(Room room)
    {
        room.RemoveMonsters();
        room.isVisited = true;
    }

    protected void KillAll()
    {
        const int Generations = 4;                                  // some foes split or leave young when they die
        for (int i = 0; i < Generations; i++)
        {
            game.Room.KillAllEnemies();
            game.Run(2);
        }
        game.Run(Map.updateTime * 2);
    }
}
