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
