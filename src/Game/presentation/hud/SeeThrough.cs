/// <summary>
/// Turns a part of the HUD glassy while the hero, a foe or loot is behind it. It begins to when one comes near, and stays so for a moment,
/// so that it doesn't flicker in a fight.
/// </summary>
[FrameOrder(late: 10)]                                              // after whatever moves it
public sealed class SeeThrough : Component
{
    private const float FadeSeconds = .2f, CalmSeconds = .3f, SettleSeconds = .2f;      // real time

    /// <summary>Its opacity then; less for what is drawn in several layers.</summary>
    public float glassy = .4f;

    /// <summary>Pixels around it in which somebody is about to be behind it.</summary>
    public int margin = 10;

    /// <summary>What it covers, in pixels from the upper left corner of its element; null for the element itself.</summary>
    public Rectangle? shape;

    /// <summary>Whether it also hides something else that has to be seen.</summary>
    public Func<bool>? hidesMore;

    /// <summary>The only picture that turns glassy; null for the whole element.</summary>
    public Graphic? ground;

    private GroupOpacity? group;
    private UiRect rect = null!;
    private float opacity = 1, busyUntil, changedAt = float.NegativeInfinity;

    /// <summary>Its opacity changes, or has just done so.</summary>
    public bool isFading => Clock.realNow < changedAt + SettleSeconds;

    protected override void Created() => rect = Get<UiRect>()!;

    protected override void LateFrame()
    {
        var area = rect.area;
        if (shape is { } part) area = part with { X = area.X + part.X, Y = area.Y + part.Y };
        bool isCovering = FiguresInView.AreBehind(area);
        area.Inflate(margin, margin);
        if (isCovering || FiguresInView.AreBehind(area) || hidesMore?.Invoke() == true) busyUntil = Clock.realNow + CalmSeconds;
        float step = Clock.frameDelta / FadeSeconds * (Clock.realNow < busyUntil ? -1 : 1);
        Show(isCovering ? glassy : Math.Clamp(opacity + step, glassy, 1));
    }

    private void Show(float wanted)
    {
        if (wanted == opacity) return;
        opacity = wanted;
        changedAt = Clock.realNow;
        if (ground != null) ground.color = new(ground.color, opacity);
        else (group ??= Object.Add<GroupOpacity>()).opacity = opacity;
    }
}
