/// <summary>The game's own pointer.</summary>
public sealed class UICursorView : Component
{
    public static UICursorView? Instance { get; private set; }

    /// <summary>What is drawn now.</summary>
    public CursorType state { get; private set; }

    public static void SetStateView(CursorType type)
    {
        if (Instance is { Exists: true } view) view.state = type;
    }

    protected override void Created() => Instance = this;

    [Reset]
    private static void Reset() => Instance = null;
}
