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

    /// <summary>Units further down the floor than its object that it counts as standing; below 0 it lies behind.</summary>
    public float nearer;
    public Color color = Color.White;

    /// <summary>None for the common one.</summary>
    public Material? material;
    public MaskUse masked;
    internal bool isListed;

    /// <summary>Darker in the dark; switched off for what shines by itself.</summary>
    public bool isLit = true;

    /// <summary>Lies right before another view, or right behind it, wherever on it its object is.</summary>
    public void Join(View other, bool isBehind = false)
    {
        const float Beside = .02f;                                  // units
        sortingLayer = other.sortingLayer;
        order = other.order;
        nearer = Object.position.Y - other.Object.position.Y + other.nearer + (isBehind ? -Beside : Beside);
    }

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
