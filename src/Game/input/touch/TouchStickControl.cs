/// <summary>A stick on the screen. A finger that lands in its area but beside its ring brings the ring there, until it is lifted.</summary>
[FrameOrder(frame: Order)]
public sealed class TouchStickControl : TouchControl
{
    public const int Size = 64, KnobSize = 27;                      // pixels

    /// <summary>Width and height of the area, in percent of the picture.</summary>
    public static readonly Vector2 AreaSize = new(50, 90);

    private const float KnobRange = 22 * Ui.UnitsPerPixel, LowerDeadZone = .1f, UpperDeadZone = .9f;

    private static readonly Color RestingKnob = Color.White with { A = 140 };

    /// <summary>The area's lower left corner, in percent of the picture.</summary>
    public Vector2 areaCorner;

    private StickTarget target;
    private Image knob = null!;
    private Vector2 middle, tilt;

    protected override bool mayRest => target == StickTarget.LeftStick;

    public static TouchStickControl Make(SceneObject parent, string knobSprite, StickTarget target)
    {
        var ring = Ring(parent, "Ui/Touch_Stick", Size).Object;
        var knob = Widgets.Mark(ring, knobSprite, 0, 0, Spot.Middle);
        knob.Object.Add<SeeThrough>(glass => glass.shape = new(-KnobSize / 2, -KnobSize / 2, KnobSize, KnobSize));
        return ring.Add(new TouchStickControl { target = target, knob = knob });
    }

    protected override bool TouchBegan(Vector2 point)
    {
        var at = point / Ui.size / Percent - areaCorner;
        bool isOnRing = Vector2.Distance(point, rest) <= rect.width / 2;
        if (!isOnRing && (at.X < 0 || at.Y < 0 || at.X >= AreaSize.X || at.Y >= AreaSize.Y) || Under(point).Exists(IsTaken)) return false;
        middle = isOnRing ? rest : point;
        return true;
    }

    protected override void TouchMoved(Vector2 point)
    {
        tilt = (point - middle) / KnobRange;
        if (tilt.LengthSquared() > 1) tilt.Normalize();
    }

    protected override void SubmitControlState(TouchController controller)
    {
        if (currentTouch != null) controller.SubmitStick(target, tilt, LowerDeadZone, UpperDeadZone);
    }

    protected override void LateFrame()
    {
        bool isHeld = currentTouch != null;
        rect.anchoredPosition = isHeld ? middle : rest;
        knob.rect.anchoredPosition = isHeld ? tilt * KnobRange : Vector2.Zero;
        knob.color = isHeld ? Color.White : RestingKnob;
    }

    /// <summary>A ring, a button, or what is dragged, such as the console's list.</summary>
    private static bool IsTaken(SceneObject element) =>
        element.Get<TouchButtonControl>() != null || element.GetAbove<IClickNotice>() != null || element.GetAbove<IDragNotice>() != null;
}
