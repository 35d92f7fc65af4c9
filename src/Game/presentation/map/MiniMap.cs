/// <summary>The map of the zone.</summary>
public sealed class MiniMap : Component
{
    public static MiniMap? Instance { get; private set; }

    public bool IsShowing { get; internal set; }

    protected override void Created() => Instance = this;

    [Reset]
    private static void Reset() => Instance = null;
}
