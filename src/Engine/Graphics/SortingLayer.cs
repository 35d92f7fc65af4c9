namespace Engine;

/// <summary>How a sorting layer relates to the room's floor.</summary>
public enum Standing
{
    /// <summary>Lies on the floor: contact shadows fall on it.</summary>
    Ground,

    /// <summary>Stands on the floor: the lower border of a room hides its feet.</summary>
    Upright,

    /// <summary>Flies or shines above everything in the room.</summary>
    Above,
}

/// <summary>A named sorting layer.</summary>
public readonly record struct SortingLayer : IComparable<SortingLayer>
{
    private const string First = "Default";
    [SurvivesReset] private static readonly List<(string Name, Standing Standing)> all = [(First, Standing.Ground)];

    public readonly int index;

    private SortingLayer(int index) => this.index = index;

    public string name => all[index].Name;

    public Standing standing => all[index].Standing;

    /// <summary>Sets all layer names from back to front; call it once, before any view is made. "Default" lies behind them.</summary>
    public static void SetAll(string[] ground, string[] upright, string[] above)
    {
        all.Clear();
        all.Add((First, Standing.Ground));
        all.AddRange(ground.Select(name => (name, Standing.Ground)));
        all.AddRange(upright.Select(name => (name, Standing.Upright)));
        all.AddRange(above.Select(name => (name, Standing.Above)));
    }

    public static SortingLayer Named(string name) =>
        all.FindIndex(l => l.Name == name) is >= 0 and var index ? new(index) : throw new ArgumentException($"There is no sorting layer {name}");

    public static implicit operator SortingLayer(string name) => Named(name);

    public int CompareTo(SortingLayer other) => index.CompareTo(other.index);

    public override string ToString() => name;
}
