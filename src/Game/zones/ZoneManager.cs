/// <summary>Runs the zone in play.</summary>
public sealed class ZoneManager : Component
{
    public static ZoneManager? Instance { get; private set; }

    public Room? actualRoom;

    /// <summary>What comes and goes often in this zone.</summary>
    public ObjectsPool ZoneObjectPool { get; } = new();

    protected override void Created() => Instance = this;

    protected override void Started() => GameInitializer.InitGame();

    protected override void Destroyed()
    {
        if (Instance == this) Instance = null;
    }

    [Reset]
    private static void Reset() => Instance = null;
}
