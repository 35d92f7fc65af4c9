using Localization;

/// <summary>What stands in for a key hint of play on a touch screen: a label above the stick or button itself.</summary>
public sealed class TouchHint(TouchButtonSpelManager manager, TouchControl control) : Component
{
    [TextId] private const int DragText = 9087, TapText = 9088;

    private const int Height = 17, Padding = 6, Gap = 3;            // pixels

    private static readonly List<DesciptionKey> asked = [];

    private UiRect tag = null!;
    private TextView label = null!;
    private DesciptionKey? shown;

    public static void Make(TouchButtonSpelManager manager, TouchControl control)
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
        manager.controls.Add(new TouchHint(manager, control) { tag = tag.Get<UiRect>()!, label = label });
    }

    public static void Show(DesciptionKey hint) => asked.Add(hint);

    public static void Hide(DesciptionKey hint) => asked.Remove(hint);

    /// <summary>The language may have changed meanwhile.</summary>
    protected override void Enabled() => shown = null;

    protected override void LateFrame()
    {
        DesciptionKey? own = null;
        foreach (var hint in asked) if (manager.ControlOf(hint.key) == control) own = hint;
        tag.Object.SetActive(own != null && control is not TouchButtonControl { picture.enabled: false });
        if (own == null) return;
        if (shown != own) Write(own);
        float above = (control.rect.height + tag.height) / 2 + Gap * Ui.UnitsPerPixel;
        tag.anchoredPosition = TouchControl.Inside(control.rest + new Vector2(0, above), tag.size, Ui.size);
    }

    private void Write(DesciptionKey hint)
    {
        shown = hint;
        label.text = $"{LocalizationManager.GetText(control is TouchStickControl ? DragText : TapText)} {LocalizationManager.GetText(hint.description)}";
        tag.width = (Fonts.WidthOf(label.text) + 2 * Padding) * Ui.UnitsPerPixel;
    }

    [Reset]
    private static void Reset() => asked.Clear();
}
