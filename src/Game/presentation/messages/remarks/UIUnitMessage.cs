using System.Collections;

/// <summary>
/// One remark on a half-transparent tag whose tail points at the speaker. It follows its anchor, then switches itself off.
/// </summary>
public sealed class UIUnitMessage : Component
{
    private const int WidestText = 110, Side = 5, End = 3, TailHeight = 5, TailInset = 7, Margin = 2;      // pixels
    private const int HalfBody = 14, BelowBossBar = 34;             // pixels
    private const int AboveBelt = 48;                               // pixels from the picture's foot
    private const int Detour = 24;                                  // pixels that it rather goes up than down
    private const int OverHead = 14, TailReach = 24;                // pixels; a raised weapon has room below it
    private const int Leap = 30;                                    // pixels at once that the eye doesn't follow
    private const float AfterLeap = 1;                              // seconds
    private const float Glassy = .4f;                               // its opacity over a fight for which it doesn't make way

    public TextView textView = null!;

    private Image tag = null!, tail = null!;
    private GroupOpacity glass = null!;
    private Vector2 tip;
    private bool isBelow;

    /// <summary>Pixels from the speaker's head to its foot. It keeps its place as long as that is clear, or it would jump about; 0 for none yet.</summary>
    private int rise;

    /// <summary>Until then it makes way for no figures, or it would flicker in a scuffle.</summary>
    private float restsUntil;

    private SceneObject? anchor;

    /// <summary>The text's shadow on all sides, which light bubbles do without.</summary>
    public bool shadow
    {
        get => textView.style == TextStyle.Outline;
        set => textView.style = value ? TextStyle.Outline : TextStyle.Plain;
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
        panel.glass = panel.tag.Object.Add<GroupOpacity>();
        panel.tag.rect.pivot = Spot.LowerLeft;
        panel.tail = Widgets.Mark(panel.tag.Object, "Ui/Tag_Tail", 0, 0, Spot.LowerLeft);
        panel.tag.color = panel.tail.color = new(Color.White, Theme.HintsOpacity);
        panel.textView = panel.tag.Object.Element<TextView>("Text", text =>
        {
            text.style = TextStyle.Outline;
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
        float width = textView.SnugWidth(WidestText * Ui.UnitsPerPixel);
        tag.rect.size = new Vector2(width, textView.HeightFor(width)) + 2 * new Vector2(Side, End) * Ui.UnitsPerPixel;
        rise = 0;
        restsUntil = 0;
        area = default;
        tag.Object.SetActive(false);                                // until it has found its place
        StopRoutines();
        StartRoutine(Follow(Clock.now + timeShow));
    }

    /// <summary>
    /// Stands high over its speaker, or below his feet if there is no room, and clear of what is taken. It is never cut by the picture's edge:
    /// it goes with a speaker who is further outside than it is long.
    /// </summary>
    /// <param name="taken">Pixels of the picture, y upwards. Its own are added.</param>
    /// <param name="figures">The same of whoever may run into it.</param>
    public void StandClear(List<Rectangle> taken, List<Rectangle> figures)
    {
        if (anchor is not { exists: true } || CameraView.main == null) return;
        var picture = Ui.pixels;
        var (head, feet) = (PixelOf(anchor.Get<AnchorInView>()?.head ?? anchor.position), PixelOf(FeetOf(anchor)));
        bool isHeadSeen = head.X >= 0 && head.X <= picture.X && head.Y >= 0 && head.Y <= picture.Y;
        var over = isHeadSeen ? head : PixelOf(anchor.position);
        var size = Vector2.Round(tag.rect.size / Ui.UnitsPerPixel).ToPoint() + new Point(0, TailHeight);
        bool isNear = over.X > -size.X && over.X < picture.X + size.X && over.Y > -size.Y && over.Y < picture.Y + size.Y;
        tag.Object.SetActive(isNear);
        area = default;
        if (!isNear) return;

        int left = Math.Clamp((int)over.X - size.X / 2, Margin, Math.Max(Margin, picture.X - Margin - size.X));
        int highest = Ceiling(left, size.X) - size.Y;
        var place = new Rectangle(new(left, (int)over.Y + rise), size);
        var body = new Rectangle((int)head.X - HalfBody, (int)feet.Y, 2 * HalfBody, (int)(head.Y - feet.Y));
        int count = taken.Count;
        taken.Add(body);
        bool isFree = !IsTaken(place, taken) && (Clock.now < restsUntil || !IsTaken(place, figures));
        if (rise == 0 || place.Y < Margin || place.Y > highest || !isFree)
        {
            taken.AddRange(figures);
            int above = Math.Max(Margin, (int)over.Y + (isHeadSeen ? OverHead : 0));
            int before = place.Y;
            place.Y = FreeHeight(place, above, (int)feet.Y - size.Y, highest, taken);
            if (rise != 0 && Math.Abs(place.Y - before) > Leap) restsUntil = Clock.now + AfterLeap;
            rise = place.Y - (int)over.Y;
            glass.opacity = 1;
        }
        else if (Clock.now >= restsUntil) glass.opacity = 1;
        else if (IsTaken(place, figures)) glass.opacity = Glassy;
        taken.RemoveRange(count, taken.Count - count);
        taken.Add(place);
        area = place;
        isBelow = place.Y < over.Y;
        tip = isBelow ? feet : head;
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

    private static Vector2 PixelOf(Vector2 place) => Vector2.Round(Ui.FromWindow(CameraView.main!.ToScreen(place)) / Ui.UnitsPerPixel);

    /// <summary>Looks up from one height and down from another. The lower place is taken if it is much nearer, or if the picture ends above.</summary>
    private static int FreeHeight(Rectangle place, int above, int below, int highest, List<Rectangle> taken)
    {
        above = Math.Min(above, highest);
        below = Math.Min(below, highest);
        int upper = Cleared(place with { Y = above }, taken, isUpwards: true), lower = Cleared(place with { Y = below }, taken, isUpwards: false);
        bool isLowerNearer = lower >= AboveBelt && below - lower + Detour < upper - above;
        return isLowerNearer || (upper > highest && lower >= Margin) ? lower : upper;
    }

    private static bool IsTaken(Rectangle place, List<Rectangle> taken)
    {
        foreach (var other in taken) if (other.Intersects(place)) return true;
        return false;
    }

    /// <summary>The height at which a place touches nothing when it is moved up or down.</summary>
    internal static int Cleared(Rectangle place, List<Rectangle> taken, bool isUpwards)
    {
        for (int i = 0; i < taken.Count; i++)
        {
            if (!taken[i].Intersects(place)) continue;
            place.Y = isUpwards ? taken[i].Bottom : taken[i].Y - place.Height;
            i = -1;                                                 // an earlier one may be in the way now
        }
        return place.Y;
    }

    /// <summary>The tail is left out where it would point at nobody: the speaker may be out of sight, far to the side or behind others.</summary>
    private void Place()
    {
        var edge = isBelow ? Spot.UpperLeft : Spot.LowerLeft;
        tag.rect.anchoredPosition = new Vector2(area.X, area.Y + (isBelow ? 0 : TailHeight)) * Ui.UnitsPerPixel;
        tail.sprite = isBelow ? "Ui/Tag_TailUp" : "Ui/Tag_Tail";
        tail.rect.lowerLeftAnchor = tail.rect.upperRightAnchor = edge;
        tail.rect.anchoredPosition = new((tip.X - area.X) * Ui.UnitsPerPixel, 0);
        float away = isBelow ? tip.Y - area.Bottom : area.Y - tip.Y;
        tail.enabled = tip.X >= area.X + TailInset && tip.X <= area.Right - TailInset && MathF.Abs(away) <= TailReach;
    }

    private IEnumerator Follow(float end)
    {
        while (Clock.now < end && anchor is { exists: true, isActiveInScene: true })
            yield return null;
        Object.SetActive(false);
    }
}
