/// <summary>A touch screen shows no key hints, so the map offers what can be clicked in them as buttons at its foot.</summary>
public sealed class MapTouchButtons : Component
{
    private const int Width = 100, Gap = 4;                         // pixels

    /// <summary>
    /// Keyed by hint because LateFrame needs the hint's key to tell the jump button from the
    /// others.
    /// </summary>
    private readonly Dictionary<DesciptionKey, Button> buttons = [];
    private MiniMap map = null!;

    public static void Make(SceneObject screen, MiniMap map, params DesciptionKey[] hints)
    {
        var strip = Widgets.Tag(screen, 0, 0, 0, 0, name: "TouchStrip");
        var row = screen.Element<HorizontalGroup>("TouchButtons", line =>
        {
            line.rect.pivot = Spot.LowerLeft;
            line.rect.Put(Theme.Edge, -1, 0, 0, Spot.LowerLeft);
            line.gap = Gap * Ui.UnitsPerPixel;
            line.sizeAlong = ChildSize.Own;
            line.Object.Add<SizeFitter>(fitter => fitter.fitsWidth = true);
        });
        // The ground starts with no size and takes its measure from the row; sharing the row's
        // pivot makes both extend from the same corner.
        var ground = strip.Get<UiRect>()!;
        ground.pivot = row.rect.pivot;
        strip.Add(new UIResizeElement { source = row.rect, target = ground, yLowestLimit = Theme.ButtonHeight * Ui.UnitsPerPixel });
        var own = row.Object.Add(new MapTouchButtons { map = map });
        foreach (var hint in hints)
        {
            var button = own.buttons[hint] = Widgets.Button(row.Object, 0, 0, Width, "", hint.onClick).Says(hint.description);
            button.isSelectedByPointing = false;
            // Hidden until LateFrame has checked the input device and the map, so no button
            // depends on the state at building time.
            button.Object.SetActive(false);
        }
    }

    protected override void LateFrame()
    {
        bool isTouch = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
        foreach (var (hint, button) in buttons)
        {
            bool isJump = hint.key == ActionDescriptionInputType.Jump;
            // Worked out anew each frame, so a change of device or page needs no event. On touch
            // with the map showing but IsShowingJumpButton false, the jump button goes and the
            // others stay.
            button.Object.SetActive(isTouch && map.IsShowing && (!isJump || map.IsShowingJumpButton));
        }
    }
}
