namespace Forge;

/// <summary>One clip of a piece that moves.</summary>
/// <param name="Flag">The animator's flag that plays it; null for the piece's rest.</param>
/// <param name="Seconds">Of the whole clip.</param>
/// <param name="Draw">Gets the share of the clip that has passed. A clip that plays once ends on 1.</param>
/// <param name="Sound">Played where the piece stands, each time the clip begins.</param>
internal sealed record Act(string? Flag, int Frames, float Seconds, Action<Canvas, float> Draw, bool Loops = true, string? Sound = null)
{
    /// <summary>Events of the clip, raised when it begins and when it has ended.</summary>
    public string? Begins { get; init; }
    public string? Ends { get; init; }

    public float ShareAt(int frame) => (Loops ? frame : frame + 1f) / Frames;
}
