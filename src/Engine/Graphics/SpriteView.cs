namespace Engine;

/// <summary>Where a picture lies between back and front, known by name. Layers are ordered as they were first set.</summary>
public readonly record struct SortingLayer : IComparable<SortingLayer>
{
    private static readonly List<string> names = ["Default"];

    public readonly int Index;

    private SortingLayer(int index) => Index = index;

    public string Name => names[Index];

    /// <summary>All names from back to front; set once, before any picture is made.</summary>
    public static void SetAll(params string[] backToFront)
    {
        names.Clear();
        names.Add("Default");
        names.AddRange(backToFront);
    }

    public static SortingLayer Named(string name) =>
        names.IndexOf(name) is >= 0 and var index ? new(index) : throw new ArgumentException($"There is no sorting layer {name}");

    public static implicit operator SortingLayer(string name) => Named(name);

    public int CompareTo(SortingLayer other) => Index.CompareTo(other.Index);
}

/// <summary>Shows one picture of a page at the object's place.</summary>
public class SpriteView : Component
{
    /// <summary>Name on its page; empty shows nothing.</summary>
    public string sprite = "";
    public Color color = Color.White;
    public bool flipX, flipY;
    public SortingLayer sortingLayer;
    public int order;
}
