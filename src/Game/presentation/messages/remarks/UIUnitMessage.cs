using System.Collections;

/// <summary>
/// One remark on a tag whose tail points at the speaker. It follows its anchor, then switches itself off. It stands above the speaker's head,
/// and below his feet where it would cover his face.
/// </summary>
public sealed class UIUnitMessage : Component
{
    private const int WidestText = 150, Side = 5, End = 3, TailHeight = 5, TailInset = 7, Margin = 2;      // pixels
    private const int HalfBody = 14, BelowBossBar = 34;             // pixels

    public TextView textView = null!;

    private Image tag = null!, tail = null!;
    private Vector2 tip;
    private bool isBelow, stacksDown;
    private SceneObject? anchor;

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

    /// <summary>Stands over its anchor, and is pushed into the picture. It leaves the picture together with a speaker who does.</summary>
    public void StandOverAnchor()
    {
        if (anchor is not { exists: true } || CameraView.main is not { } camera) return;
        Vector2 Seen(Vector2 place) => Vector2.Round(Ui.FromWindow(camera.ToScreen(place)) / Ui.UnitsPerPixel);
        var (head, feet) = (Seen(anchor.Get<AnchorInView>()?.head ?? anchor.position), Seen(FeetOf(anchor)));
        bool isSeen = head.X >= 0 && head.X <= Ui.pixels.X && head.Y >= 0 && head.Y <= Ui.pixels.Y;
        var over = isSeen ? head : Seen(anchor.position);
        var size = Vector2.Round(tag.rect.size / Ui.UnitsPerPixel).ToPoint();
        int left = Math.Max(Margin, Math.Min((int)over.X - size.X / 2, Ui.pixels.X - Margin - size.X));
        if (!isSeen) left = Math.Clamp(left, (int)over.X + TailInset - size.X, (int)over.X - TailInset);
        int height = size.Y + TailHeight;
        int bottom = Math.Clamp(Ceiling(left, size.X) - height, (int)over.Y - height, (int)over.Y);
        area = new(left, bottom, size.X, height);

        bool coversHim = area.Intersects(new((int)head.X - HalfBody, (int)feet.Y, 2 * HalfBody, (int)(head.Y - feet.Y)));
        isBelow = coversHim && feet.Y >= height + Margin;
        if (isBelow) area = area with { Y = (int)feet.Y - height };
        if (isBelow && anchor.GetAbove<UnitEnemy>() == null && PlayerManager.instancePlayer is { } hero)     // he stands there to listen
        {
            var (hat, boots) = (Seen(hero.HeadPosition), Seen(hero.Feet));
            if (area.Intersects(new((int)hat.X - HalfBody, (int)boots.Y, 2 * HalfBody, (int)(hat.Y - boots.Y)))) area = area with { Y = (int)boots.Y - height };
        }
        stacksDown = isBelow || !isSeen && over.Y > Ui.pixels.Y / 2;
        tip = isBelow ? feet : head;
        Place();
    }

    /// <summary>Moves out of the other's way, away from the speaker, but not out of the picture's top.</summary>
    public void StandBeside(UIUnitMessage other)
    {
        stacksDown |= other.area.Bottom + area.Height > Ceiling(area.X, area.Width);
        area = area with { Y = stacksDown ? other.area.Y - area.Height : other.area.Bottom };
        Place();
    }

    protected override void Started()
    {
        bool isLight = PlatfromConfig.isOptimizedMessageTextBuble;
        if (isLight) shadow = false;
        textView.isBestFit = !isLight;
    }

    /// <summary>The line below which a tag stays clear of the picture's edge, and of a boss's bar.</summary>
    internal static int Ceiling(int left, int width) =>
        Ui.pixels.Y - (UIBossHealth.Inst is { isSeen: true } && new Rectangle(left, 0, width, 1).Intersects(UIBossHealth.Columns) ? BelowBossBar : Margin);

    private static Vector2 FeetOf(SceneObject anchor)
    {
        if (anchor.parent is not { } speaker) return anchor.position;
        if (speaker.Get<UnitEnemy>()?.Feet is { } feet) return feet;
        return speaker.GetBelow<SpriteView>() is { } picture ? new(speaker.position.X, picture.bounds.min.Y) : speaker.position;
    }

    /// <summary>The tail is left out where it couldn't reach the speaker, who may be out of sight or far to the side.</summary>
    private void Place()
    {
        var edge = isBelow ? Spot.UpperLeft : Spot.LowerLeft;
        tag.rect.anchoredPosition = new Vector2(area.X, area.Y + (isBelow ? 0 : TailHeight)) * Ui.UnitsPerPixel;
        tail.sprite = isBelow ? "Ui/Tag_TailUp" : "Ui/Tag_Tail";
        tail.rect.lowerLeftAnchor = tail.rect.upperRightAnchor = edge;
        tail.rect.anchoredPosition = new((tip.X - area.X) * Ui.UnitsPerPixel, 0);
        tail.enabled = tip.X >= area.X + TailInset && tip.X <= area.Right - TailInset && (isBelow ? area.Bottom >= tip.Y : tip.Y <= area.Y + TailHeight);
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
        while (Clock.now < end && anchor is { exists: true, isActiveInScene: true })
        {
            StandOverAnchor();
            yield return null;
        }
        Object.SetActive(false);
    }
}
