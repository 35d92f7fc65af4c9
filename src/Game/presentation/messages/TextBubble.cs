using System.Collections;

/// <summary>A short text at a world position: it is typed out on a ground that grows, rises, waits and fades, and can then be reused.</summary>
[FrameOrder(late: -1)]                                              // before the remarks, which make way for it
public sealed class TextBubble : Component
{
    private const float upshift = 50;                               // units that it rises
    private const float textSpeed = .03f, ReadSeconds = 1;          // seconds a letter, which is two frames at 60 a second; seconds
    private const float iniScale = .75f;                            // of the ground; letters would lose their shape
    private const int Side = 4, GroundHeight = 10;                  // pixels

    /// <summary>Pixels that its one line can fill.</summary>
    public const int Width = 240;

    /// <summary>Pixels above its place that it and the next one of a column need.</summary>
    public const int Headroom = Rise + 2 * Theme.LineHeight;

    /// <summary>Pixels.</summary>
    public const int Rise = (int)(upshift / Ui.UnitsPerPixel);

    private Image ground = null!;
    private TextView label = null!;
    private UiRect rectTransform = null!;
    private SeeThrough glass = null!;
    private Vector2 worldPosition;
    private Color color;
    private int groundWidth;                                        // pixels

    public string text => label.text;

    /// <summary>Its ground at its full size, in pixels of the picture, y upwards.</summary>
    public Rectangle area
    {
        get
        {
            var foot = (rectTransform.lowerLeftAnchor * Ui.size + rectTransform.anchoredPosition) / Ui.UnitsPerPixel;
            return new((int)foot.X - groundWidth / 2, (int)foot.Y, groundWidth, GroundHeight);
        }
    }

    /// <summary>Inactive until it is wanted.</summary>
    public static TextBubble Make(SceneObject layer)
    {
        var view = layer.Child("Bubble", own =>
        {
            own.Add<UiRect>();
            own.SetActive(false);
        });
        return view.Add<TextBubble>(bubble =>
        {
            bubble.rectTransform = view.Get<UiRect>()!;
            bubble.rectTransform.pivot = Spot.Lower;
            bubble.rectTransform.size = new Vector2(Width, Theme.LineHeight) * Ui.UnitsPerPixel;
            bubble.glass = view.Add<SeeThrough>(glass => glass.margin = 0);         // it begins right over a head
            bubble.ground = view.Element<Image>("Ground", image =>
            {
                image.takesPointer = false;
                image.rect.lowerLeftAnchor = image.rect.upperRightAnchor = image.rect.pivot = Spot.Middle;
            });
            bubble.label = view.Element<TextView>("Text", text =>
            {
                text.style = PlatfromConfig.isOptimizedMessageTextBuble ? TextStyle.Plain : TextStyle.Outline;
                text.align = Spot.Lower;
                text.takesPointer = false;
                text.rect.Span();
            });
        });
    }

    /// <summary>Starts the bubble, or restarts it when it is still showing.</summary>
    /// <param name="risen">The share of its rise that it skips, because the column that it joins has made it already.</param>
    public void Init(string text, Vector2 worldPosition, Color color, float risen = 0)
    {
        StopRoutines();
        this.worldPosition = worldPosition;
        label.text = text;
        label.shownLength = 0;
        rectTransform.anchoredPosition = new(0, upshift * risen);
        SetColor(color);
        StandOverPlace();
        StartRoutine(Type(text));
        var full = new Vector2(label.neededWidth + 2 * Side * Ui.UnitsPerPixel, GroundHeight * Ui.UnitsPerPixel);
        groundWidth = (int)full.X / Ui.UnitsPerPixel;
        glass.shape = new((Width - groundWidth) / 2, 0, groundWidth, GroundHeight);
        Tween.Run(this, Config.textBubbleGrowTime, share => ground.rect.size = full * float.Lerp(iniScale, 1, share));
        if (risen < 1)
            Tween.Run(this, Config.textBubbleTTL * (1 - risen), share => rectTransform.anchoredPosition = new(0, upshift * float.Lerp(risen, 1, share)));
    }

    public void SetColor(Color color)
    {
        this.color = color;
        SetOpacity(1);
    }

    protected override void LateFrame() => StandOverPlace();

    private void StandOverPlace()
    {
        if (CameraView.main is not { } camera) return;
        rectTransform.lowerLeftAnchor = rectTransform.upperRightAnchor = Ui.FromWindow(camera.ToScreen(worldPosition)) / Ui.size;
    }

    private void SetOpacity(float share)
    {
        label.color = new(color, share);
        ground.color = new(Theme.Ink, share * Theme.HintsOpacity / byte.MaxValue);
    }

    private IEnumerator Type(string text)
    {
        if (!PlatfromConfig.isOptimizedMessageTextBuble)
        {
            var typewriter = new Typewriter(text, textSpeed);
            while (!typewriter.complete)
            {
                if (typewriter.Update()) label.shownLength = typewriter.textPointer;
                yield return null;
            }
        }
        label.shownLength = int.MaxValue;
        yield return Wait.Seconds(ReadSeconds);
        yield return Tween.Steps(Config.textBubbleFadeOutTime, share => SetOpacity(1 - share));
        Object.SetActive(false);
    }
}
