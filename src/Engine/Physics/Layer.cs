namespace Engine;

/// <summary>A physics layer. The default value is the layer "Default".</summary>
public readonly record struct Layer
{
    public const int Most = 32;

    [SurvivesReset] private static readonly List<string> names = ["Default"];

    public readonly int index;

    private Layer(int index) => this.index = index;

    public string name => names[index];

    /// <summary>Takes the next free index. The game calls it once for each of its layers and keeps the result, so no name can be misspelt.</summary>
    public static Layer Define(string name)
    {
        if (names.Contains(name)) throw new ArgumentException($"The layer {name} is defined twice");
        if (names.Count == Most) throw new InvalidOperationException($"No layer is left for {name}");
        names.Add(name);
        return new(names.Count - 1);
    }

    public override string ToString() => name;
}
