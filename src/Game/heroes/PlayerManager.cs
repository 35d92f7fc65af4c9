/// <summary>Knows the current hero.</summary>
public sealed class PlayerManager : Component
{
    public static UnitPlayer? instancePlayer;

    [Reset]
    private static void Reset() => instancePlayer = null;
}
