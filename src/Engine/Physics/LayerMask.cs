/*
 * Packs a set of layers into 32 bits, one for each layer index.
 */
namespace Engine;

/// <summary>A set of layers.</summary>
public readonly record struct LayerMask(uint bits)
{
    public static readonly LayerMask Nothing = new(0), Everything = new(uint.MaxValue);

    public static LayerMask Of(params ReadOnlySpan<Layer> layers)
    {
        uint bits = 0;
        // Layers 0 and 3 give 1 | 8 = 9; no layers give Nothing.
        foreach (var layer in layers) bits |= 1u << layer.index;
        return new(bits);
    }

    public bool Contains(Layer layer) => (bits >> layer.index & 1) != 0;

    /// <summary>
    /// Also sets the bits of indices that no layer has taken yet.
    /// </summary>
    public static LayerMask operator ~(LayerMask mask) => new(~mask.bits);
}
