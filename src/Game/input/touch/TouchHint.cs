using Localization;

/// <summary>What stands in for a key hint of play on a touch screen: a label above the stick or button itself.</summary>
public sealed class TouchHint : Component
{
    [TextId] private const int DragText = 9087, TapText = 9088;

    private const int Height = 17, Padding = 6, Gap = 3;            // pixels

    private static readonly List<DesciptionKey> asked = [];

    private TouchButtonSpelManager manager = null!;
    private UiRect tag = null!;
    private TextView label = null!;
    private DesciptionKey? shown;

    public static void Make(TouchButtonSpelManager manager)
    {
        var tag = Widgets.Tag(manager.controls, 0, 0, 0, Height, Spot.LowerLeft, "Hint");
        tag.Get<Image>()!.takesPointer = false;
        tag.SetActive(false);
        var label = tag.Element<TextView>("Text", view =>
        {
            view.rect.Span();
            view.align = Spot.Middle;
            view.color = Theme.Lit;
            view.wraps = false;
        });
        manager.controls.Add(new TouchHint { manager = manager, tag = tag.Get<UiRect>()!, label = label });
    }

    /// <summary>Of several hints the latest is seen.</summary>
    public static void Show(DesciptionKey hint) => asked.Add(hint);

    public static void Hide(DesciptionKey hint) => asked.Remove(hint);

    /// <summary>The language may have changed meanwhile.</summary>
    protected override void Enabled() => shown = null;

    protected override void LateFrame()
    {
        var control = asked.Count > 0 ? manager.ControlOf(asked[^1].key) : null;
        tag.Object.SetActive(control is TouchStickControl or TouchButtonControl { picture.enabled: true });
        if (control == null) return;
        if (shown != asked[^1]) Write(shown = asked[^1], control is TouchStickControl ? DragText : TapText);
        float above = (control.rect.height + tag.height) / 2 + Gap * Ui.UnitsPerPixel;
        tag.anchoredPosition = TouchControl.Inside(control.rest + new Vector2(0, above), tag.size, Ui.size);
    }

    private void Write(DesciptionKey hint, int gesture)
    {
        label.text = $"{LocalizationManager.GetText(gesture)} {LocalizationManager.GetText(hint.description)}";
        tag.width = (Fonts.WidthOf(label.text) + 2 * Padding) * Ui.UnitsPerPixel;
    }

    [Reset]
    private static void Reset() => asked.Clear();
}
