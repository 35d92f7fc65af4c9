namespace Engine;

/// <summary>
/// Moves a content that is larger than the element. Positions run from 0 to 1 over what is hidden: 0 is left and below, 1 right and above.
/// </summary>
public sealed class ScrollView : UiPart, IDragNotice, IWheelNotice
{
    private const float Near = .01f;
    private Vector2 last = new(float.NaN);

    /// <summary>Raised with the position in the first frame and after every change.</summary>
    public event Action<Vector2> Changed = delegate { };

    /// <summary>The element that scrolls; it is a child of the viewport.</summary>
    public UiRect content = null!;

    /// <summary>The element that shows the content; null means the scroll view itself.</summary>
    public UiRect? viewport;

    public bool scrollsX, scrollsY = true;

    /// <summary>The content may leave its bounds.</summary>
    public bool isFree;

    /// <summary>Units for one notch of the wheel.</summary>
    public float wheelStep = 16 * Ui.UnitsPerPixel;

    /// <summary>
    /// Optional bars, set once: their sliders move the content, and hide when nothing is hidden. They follow it through <see cref="Changed"/>.
    /// </summary>
    public Slider? barX { get; set { field = value; value?.Changed += to => positionX = to; } }
    public Slider? barY { get; set { field = value; value?.Changed += to => positionY = to; } }

    public UiRect view => viewport ?? rect;

    public Vector2 position
    {
        get => new(positionX, positionY);
        set => (positionX, positionY) = (value.X, value.Y);
    }

    public float positionX { get => Read(0); set => Move(0, value); }
    public float positionY { get => Read(1); set => Move(1, value); }

    /// <summary>Units of the content that do not fit.</summary>
    public Vector2 hidden => Vector2.Max(Vector2.Zero, extent - view.size);

    private Vector2 extent => content.size * content.scale;

    /// <summary>True in a frame in which the pointer moves or clicks on the element. What it has come to must not slip away below it.</summary>
    public static bool IsTouched(UiRect element) => element.Contains(Ui.pointer)
        && (Devices.pointerMove != Vector2.Zero || Devices.WasPressed(PointerButton.Left) || Devices.WasReleased(PointerButton.Left));

    /// <summary>Moves the content just as far as needed to show one of its elements, unless the pointer has just come to that.</summary>
    public void Show(UiRect element, float room = 0)
    {
        if (IsTouched(element)) return;
        var (size, scale) = (element.size, content.scale.Y);
        float middle = (element.position.Y - view.position.Y) + size.Y * scale * (.5f - element.pivot.Y) + view.size.Y * (view.pivot.Y - .5f);
        float half = size.Y * scale / 2 + room, reach = view.size.Y / 2;
        float move = middle + half > reach ? reach - middle - half : middle - half < -reach ? -reach - middle + half : 0;
        if (move != 0) Shift(new(0, move));
    }

    public void OnDragBegin(PointerEvent pointer) { }
    public void OnDragEnd(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) Shift(new(scrollsX ? pointer.move.X : 0, scrollsY ? pointer.move.Y : 0));
    }

    public void OnWheel(PointerEvent pointer)
    {
        float way = -pointer.wheel * wheelStep;
        if (wheelStep != 0) Shift(scrollsY ? new(0, way) : new(-way, 0));
    }

    protected override void LateFrame()
    {
        if (!isFree) Shift(Vector2.Zero);
        barX?.Object.SetActive(hidden.X > Near);
        barY?.Object.SetActive(hidden.Y > Near);
        if (last == position) return;
        last = position;
        Changed(last);
    }

    /// <summary>The offset of the content's lower left corner from the viewport's.</summary>
    private Vector2 offset => content.position - content.pivot * extent - (view.position - view.pivot * view.size);

    private float Read(int axis)
    {
        var (free, offset) = (hidden, this.offset);
        var (length, at) = axis == 0 ? (free.X, offset.X) : (free.Y, offset.Y);
        return length <= Near ? 1 - axis : -at / length;
    }

    private void Move(int axis, float value)
    {
        var (free, offset) = (hidden, this.offset);
        if (axis == 0 && free.X > Near) Shift(new(-value * free.X - offset.X, 0));
        if (axis == 1 && free.Y > Near) Shift(new(0, -value * free.Y - offset.Y));
    }

    private void Shift(Vector2 way)
    {
        if (!isFree)
        {
            var (free, offset) = (extent - view.size, this.offset);
            if (scrollsX) way.X = Kept(offset.X + way.X, free.X, isUpper: false) - offset.X;
            if (scrollsY) way.Y = Kept(offset.Y + way.Y, free.Y, isUpper: true) - offset.Y;
        }
        if (MathF.Abs(way.X) > Near || MathF.Abs(way.Y) > Near) content.anchoredPosition += way;
    }

    /// <summary>Clamps an offset; content that fits is aligned left and top.</summary>
    private static float Kept(float offset, float free, bool isUpper) => free <= 0 ? (isUpper ? -free : 0) : Math.Clamp(offset, -free, 0);
}
