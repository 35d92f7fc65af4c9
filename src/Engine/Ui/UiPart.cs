namespace Engine;

/// <summary>The base of all interface components. It adds the element's rectangle if that is missing.</summary>
public abstract class UiPart : Component
{
    private UiRect? own;

    public UiRect rect => own ?? throw new InvalidOperationException($"{GetType().Name} belongs to no element yet");

    internal override void Attach(SceneObject to)
    {
        base.Attach(to);
        own = to.rect ?? to.Add(new UiRect());
        own.Join(this);
    }

    /// <summary>Marks the layout as stale; does nothing before the part is on an element.</summary>
    protected void ContentChanged() => own?.MarkContent();

    /// <summary>Sets a field on which the layout depends.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        ContentChanged();
    }
}

/// <summary>A part that has a preferred size, in units.</summary>
internal interface IMeasured
{
    /// <param name="axis">0 is across, 1 is up; widths are settled before heights are asked for.</param>
    float? Wish(int axis);
}

/// <summary>Sets sizes and positions of its own element or of its children. While disabled it changes nothing.</summary>
public abstract class Arranger : UiPart
{
    internal abstract void Arrange(int axis);

    protected override void Enabled() => ContentChanged();
}

/// <summary>Overrides the size that an element asks of its group; stretching elements share the room that is left.</summary>
public sealed class LayoutWish : UiPart, IMeasured
{
    private float? ownWidth, ownHeight;

    public float? width { get => ownWidth; set => Set(ref ownWidth, value); }
    public float? height { get => ownHeight; set => Set(ref ownHeight, value); }

    public float stretchX, stretchY;

    /// <summary>Whether the group ignores the element.</summary>
    public bool isFree;

    float? IMeasured.Wish(int axis) => axis == 0 ? ownWidth : ownHeight;
}

/// <summary>Makes an element as large as its contents want.</summary>
public sealed class SizeFitter : Arranger
{
    public bool fitsWidth, fitsHeight = true;

    internal override void Arrange(int axis)
    {
        if ((axis == 0 ? fitsWidth : fitsHeight) && rect.Wish(axis) is { } wish) rect.SetLength(axis, wish);
    }
}

/// <summary>Keeps an element's width a fixed multiple of its height.</summary>
public sealed class AspectKeeper : Arranger
{
    /// <summary>Width divided by height.</summary>
    public float ratio = 1;

    /// <summary>The height follows the width, else the width follows the height.</summary>
    public bool isWidthGiven = true;

    /// <summary>Takes the ratio of the image's sprite; the sprite's longer side keeps the element's length.</summary>
    public void Follow(Image image)
    {
        if (image.spriteData is not { } data) return;
        ratio = (float)data.width / data.height;
        isWidthGiven = data.width > data.height;
        ContentChanged();
    }

    internal override void Arrange(int axis)
    {
        if (ratio <= 0) return;
        if (axis == 1 && isWidthGiven) rect.SetLength(1, rect.Length(0) / ratio);
        else if (axis == 0 && !isWidthGiven) rect.SetLength(0, rect.Length(1) * ratio);
    }
}
