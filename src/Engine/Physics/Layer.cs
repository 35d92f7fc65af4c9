namespace Engine;

/// <summary>A physics layer, known by its name. There are at most 32.</summary>
public readonly record struct Layer
{
    private static readonly List<string> names = ["Default"];

    public readonly int Index;

    private Layer(int index) => Index = index;

    public string Name => names[Index];

    public static Layer Named(string name)
    {
        int index = names.IndexOf(name);
        if (index < 0)
        {
            if (names.Count == 32) throw new InvalidOperationException($"No layer is left for {name}");
            names.Add(name);
            index = names.Count - 1;
        }
        return new(index);
    }

    public static implicit operator Layer(string name) => Named(name);

    public override string ToString() => Name;
}

/// <summary>A set of layers.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask Nothing = new(0), Everything = new(uint.MaxValue);

    public static LayerMask Of(params ReadOnlySpan<string> names)
    {
        uint bits = 0;
        foreach (var name in names) bits |= 1u << Layer.Named(name).Index;
        return new(bits);
    }

    public bool Contains(Layer layer) => (Bits >> layer.Index & 1) != 0;

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Bits | b.Bits);
    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
}
