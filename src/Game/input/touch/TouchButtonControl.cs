/// <summary>A ring that holds a control of the virtual controller down while it is touched. Hidden, it takes no finger.</summary>
[FrameOrder(frame: Order)]
public class TouchButtonControl : TouchControl
{
    public const int Size = 40, SmallSize = 24;                     // pixels

    private static readonly Color PressedColor = Colors.Parse("ebb93f");

    public PadControl target;
    public Image picture = null!;

    /// <summary>Units by which the picture is drawn away from its rest.</summary>
    protected virtual Vector2 shift => Vector2.Zero;

    public static T Make<T>(SceneObject parent, string sprite, PadControl target, int size = Size) where T : TouchButtonControl, new()
    {
        var ring = Ring(parent, sprite, size);
        ring.takesPointer = true;
        ring.Object.Add<SeeThrough>();
        return ring.Object.Add(new T { picture = ring, target = target });
    }

    protected override bool TouchBegan(Vector2 point) => picture.enabled && rect.Contains(point) && Under(point) is [var top, ..] && top == Object;

    protected override void SubmitControlState(TouchController controller) => controller.SubmitButton(target, currentTouch != null);

    protected override void LateFrame()
    {
        Place();
        picture.color = currentTouch == null ? Color.White : PressedColor;
    }

    protected virtual void Place() => rect.anchoredPosition = rest + shift;
}
