namespace Engine;

/// <summary>Where masks let a view be seen.</summary>
public enum MaskUse { Everywhere, Inside, Outside }

/// <summary>
/// Whatever has a place between back and front: by layer, then by order, then who stands further up the floor lies behind. It is seen while it is switched on.
/// </summary>
public abstract class View : Component
{
    public SortingLayer sortingLayer;
    public int order;
    public Color color = Color.White;

    /// <summary>None for the common one.</summary>
    public Material? material;
    public MaskUse masked;
    internal bool isListed;

    /// <summary>Darker in the dark; switched off for what shines by itself.</summary>
    public bool isLit = true;

    protected override void Enabled() => DrawList.Add(this);
}

/// <summary>A view whose parts grow old and vanish.</summary>
public abstract class FadingView : View
{
    /// <summary>Colour at the end; none lets the own one fade.</summary>
    public Color? endColor;

    /// <param name="spent">0 when new, 1 when gone.</param>
    public Color ColorAt(float spent) => Color.Lerp(color, endColor ?? new Color(color.R, color.G, color.B, (byte)0), spent);
}
