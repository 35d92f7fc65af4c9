/// <summary>Decides in each frame which canvases of the HUD are on: none without the battle screen or during a camera cut-scene.</summary>
public sealed class GameplayUIView : Component
{
    public static GameplayUIView? Inst { get; private set; }

    public Canvas rootView = null!, ammoView = null!;

    /// <summary>Sticks and buttons of a touch screen.</summary>
    public Canvas? touchView;
    public UIBattleScreen screen = null!;

    private bool isActive = true;

    private MicroMap? map => screen.microMap;
    private Canvas? mapview => map?.canvas;

    public static void SetActiveView(bool isActive)
    {
        if (Inst is not { exists: true } view) return;
        view.isActive = view.rootView.enabled = isActive;
        view.touchView?.enabled = isActive;
    }

    protected override void Created() => Inst = this;

    protected override void LateFrame()
    {
        bool isShown = isActive && screen.isShow;
        rootView.enabled = ammoView.enabled = isShown;
        mapview?.enabled = isShown && map!.isShowing;
        if (touchView is { } touch && touch.enabled != isShown) touch.enabled = isActive;
    }

    [Reset]
    private static void Reset() => Inst = null;
}
