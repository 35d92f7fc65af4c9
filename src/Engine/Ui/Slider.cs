namespace Engine;

/// <summary>A value within a range, set by dragging or clicking.</summary>
public sealed class Slider : Selectable, IDragNotice
{
    private float own, least, most = 1;

    public event Action<float> Changed = delegate { };

    public bool isVertical;

    /// <summary>Pixels at both ends of the element that the middle of the knob never enters.</summary>
    public int margin;

    public float minValue { get => least; set { least = value; this.value = own; } }
    public float maxValue { get => most; set { most = value; this.value = own; } }

    public float value
    {
        get => own;
        set
        {
            value = Math.Clamp(value, least, Math.Max(least, most));
            if (own == value) return;
            own = value;
            Changed(own);
        }
    }

    /// <summary>The value as a share of the range, 0 to 1.</summary>
    public float share { get => most > least ? (own - least) / (most - least) : 0; set => this.value = least + (most - least) * value; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnDragBegin(PointerEvent pointer) { }
    public void OnDrag(PointerEvent pointer) => Follow(pointer);
    public void OnDragEnd(PointerEvent pointer) { }

    private void Follow(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left || !isUsable) return;
        var (size, edge) = (rect.size, margin * Ui.UnitsPerPixel);
        var at = rect.Object.ToLocal(pointer.place) + size * rect.pivot;
        float length = (isVertical ? size.Y : size.X) - 2 * edge;
        if (length > 0) share = Math.Clamp(((isVertical ? at.Y : at.X) - edge) / length, 0, 1);
    }
}
