namespace Engine;

/// <summary>A set of layers.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask Nothing = new(0), Everything = new(uint.MaxValue);

    public static LayerMask Of(params ReadOnlySpan<Layer> layers)
    {
        uint bits = 0;
        foreach (var layer in layers) bits |= 1u << layer.Index;
        return new(bits);
    }

    public bool Contains(Layer layer) => (Bits >> layer.Index & 1) != 0;

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Bits | b.Bits);
    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
}
