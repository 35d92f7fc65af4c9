using System.Collections;

/// <summary>One remark on a tag whose tail points at the speaker. It follows its anchor, then switches itself off.</summary>
public sealed class UIUnitMessage : Component
{
    private const int WidestText = 150, Side = 5, End = 3, TailHeight = 5, TailInset = 7, Margin = 2;      // pixels
    private const float LetterSeconds = .02f;

    public TextView textView = null!;

    private Image tag = null!, tail = null!;
    private Vector2 tip;

    public SceneObject? anchor { get; private set; }

    /// <summary>The text's shadow, which light bubbles do without.</summary>
    public bool shadow
    {
        get => textView.style == TextStyle.Shadow;
        set => textView.style = value ? TextStyle.Shadow : TextStyle.Plain;
    }

    /// <summary>The tag and its tail in pixels of the picture, y upwards.</summary>
    public Rectangle area { get; private set; }

    [Template("UI/UnitMessage")]
    private static SceneObject Build()
    {
        var made = new SceneObject("Remark");
        var panel = made.Add<UIUnitMessage>();
        made.Add<UiRect>().Span();
        panel.tag = Widgets.Tag(made, 0, 0, 0, 0, Spot.LowerLeft).Get<Image>()!;
        panel.tag.takesPointer = false;
        panel.tag.rect.pivot = Spot.LowerLeft;
        panel.tail = Widgets.Mark(panel.tag.Object, "Ui/Tag_Tail", 0, 0, Spot.LowerLeft);
        panel.textView = panel.tag.Object.Element<TextView>("Text", text =>
        {
            text.style = TextStyle.Shadow;
            text.align = Spot.Middle;
            text.takesPointer = false;
            text.rect.Span();
            text.rect.extraSize = -2 * new Vector2(Side, End) * Ui.UnitsPerPixel;
        });
        return made;
    }

    /// <param name="timeShow">Seconds of game time.</param>
    public void SetText(string text, float timeShow, SceneObject anchor, Color color)
    {
        this.anchor = anchor;
        textView.text = text;
        textView.color = color;
        float width = TextWidth();
        tag.rect.size = new Vector2(width, textView.HeightFor(width)) + 2 * new Vector2(Side, End) * Ui.UnitsPerPixel;
        StopRoutines();
        StartRoutine(Follow(Clock.now + timeShow));
    }

    /// <summary>Stands over its anchor, and is pushed into the picture as far as its tail still reaches the speaker.</summary>
    public void StandOverAnchor()
    {
        if (anchor is not { exists: true } || CameraView.main is not { } camera) return;
        tip = Vector2.Round(Ui.FromWindow(camera.ToScreen(anchor.position)) / Ui.UnitsPerPixel);
        var size = Vector2.Round(tag.rect.size / Ui.UnitsPerPixel).ToPoint();
        int left = Math.Max(Margin, Math.Min((int)tip.X - size.X / 2, Ui.pixels.X - Margin - size.X));
        left = Math.Clamp(left, (int)tip.X + TailInset - size.X, (int)tip.X - TailInset);
        int height = size.Y + TailHeight;
        int bottom = Math.Clamp(Ui.pixels.Y - Margin - height, (int)tip.Y - height, (int)tip.Y);
        area = new(left, bottom, size.X, height);
        Place();
    }

    public void StandAbove(UIUnitMessage other)
    {
        area = area with { Y = other.area.Y + other.area.Height };
        Place();
    }

    protected override void Started()
    {
        bool isLight = PlatfromConfig.isOptimizedMessageTextBuble;
        if (isLight) shadow = false;
        textView.isBestFit = !isLight;
    }

    private void Place()
    {
        tag.rect.anchoredPosition = new Vector2(area.X, area.Y + TailHeight) * Ui.UnitsPerPixel;
        tail.rect.anchoredPosition = new((tip.X - area.X) * Ui.UnitsPerPixel, 0);
    }

    /// <summary>The least width at which the text takes no more lines than at the widest, so that no word hangs alone.</summary>
    private float TextWidth()
    {
        const float widest = WidestText * Ui.UnitsPerPixel, step = 4 * Ui.UnitsPerPixel;
        if (textView.neededWidth <= widest) return textView.neededWidth;
        float height = textView.HeightFor(widest);
        float width = widest;
        while (width > widest / 2 && textView.HeightFor(width - step) <= height) width -= step;
        return width;
    }

    private IEnumerator Follow(float end)
    {
        float start = Clock.frameNow;                             // a freeze would leave it half typed
        while (Clock.now < end && anchor is { exists: true, isActiveInScene: true })
        {
            textView.shownLength = PlatfromConfig.isOptimizedMessageTextBuble ? int.MaxValue : 1 + (int)((Clock.frameNow - start) / LetterSeconds);
            StandOverAnchor();
            yield return null;
        }
        Object.SetActive(false);
    }
}
