namespace Engine;

/// <summary>Anything that makes an element look, measure, arrange or answer. It brings the element's rectangle along.</summary>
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

    /// <summary>What this part wants may have changed; before it belongs to an element nobody asks.</summary>
    protected void ContentChanged() => own?.MarkContent();

    /// <summary>Sets a field on which the layout depends.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        ContentChanged();
    }
}

/// <summary>What knows how long it would like to be, in units.</summary>
internal interface IMeasured
{
    /// <param name="axis">0 is across, 1 is up; widths are settled before heights are asked for.</param>
    float? Wish(int axis);
}

/// <summary>Sets sizes and places of its own element or of the children. Switched off it leaves all as it is.</summary>
public abstract class Arranger : UiPart
{
    internal abstract void Arrange(int axis);

    protected override void Enabled() => ContentChanged();
}

/// <summary>The size an element asks of its group, in place of what its contents want; a stretch shares what is left over.</summary>
public sealed class LayoutWish : UiPart, IMeasured
{
    private float? ownWidth, ownHeight;

    public float? width { get => ownWidth; set => Set(ref ownWidth, value); }
    public float? height { get => ownHeight; set => Set(ref ownHeight, value); }

    public float stretchX, stretchY;

    /// <summary>The group passes the element over.</summary>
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

    internal override void Arrange(int axis)
    {
        if (ratio <= 0) return;
        if (axis == 1 && isWidthGiven) rect.SetLength(1, rect.Length(0) / ratio);
        else if (axis == 0 && !isWidthGiven) rect.SetLength(0, rect.Length(1) * ratio);
    }
}
