/// <summary>How the pieces of furnished rooms sound, by the path of their template. Fires and waters need no entry.</summary>
public sealed class PieceSounds
{
    private const string Path = "Audio/PieceSounds";

    /// <summary>Flat pieces on which steps sound different.</summary>
    public required Dictionary<string, FloorType> underfoot;

    /// <summary>Pieces that sound while the hero is in their room.</summary>
    public required Dictionary<string, SoundClips> loops;

    public static PieceSounds All => Resources.Load<PieceSounds>(Path)!;

    public void AddTo(SceneObject piece, string path)
    {
        if (underfoot.TryGetValue(path, out var floor)) piece.Underfoot(floor);
        if (loops.TryGetValue(path, out var loop)) piece.Sounding(loop);
    }
}
