/// <summary>Shows the number of frames in the last second of play. It survives scene loads.</summary>
public sealed class UIFrameRate : Component
{
    private const int Order = 800, Left = 6, Top = 27, Width = 60;  // pixels
    private static UIFrameRate? registered;

    private Canvas canvas = null!;
    private TextView frameview = null!;
    private float counterSecond;
    private int counterFrame;

    public static UIFrameRate Inst => registered is { exists: true } counter ? counter : Make();

    public bool isShown => canvas.enabled;

    public void SetActiveFrameView() => canvas.enabled = !canvas.enabled;

    protected override void Created()
    {
        if (registered is { exists: true } other && other != this) Object.Destroy();
        else registered = this;
    }

    /// <summary>Counts frames, except during a pause.</summary>
    protected override void Frame()
    {
        counterSecond += Clock.delta;
        counterFrame++;
        if (counterSecond < 1) return;
        frameview.text = counterFrame.ToString();
        counterSecond = 0;
        counterFrame = 0;
    }

    private static UIFrameRate Make()
    {
        var screen = Widgets.Screen("FrameRate", order: Order);
        World.Keep(screen.Object);
        screen.enabled = false;
        var view = Widgets.Text(screen.Object, Left, Top, Width, "", Theme.Strong, style: TextStyle.Outline);
        return screen.Object.Add<UIFrameRate>(counter =>
        {
            counter.canvas = screen;
            counter.frameview = view;
        });
    }

    [Reset]
    private static void Reset() => registered = null;
}
