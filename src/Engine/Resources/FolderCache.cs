namespace Engine;

/// <summary>Keeps what was read from a folder of the game's own files for the life of the process, or until another folder is asked for.</summary>
public sealed class FolderCache<T>(Func<T> read) where T : class
{
    private sealed record Kept(string Folder, T Value);

    private readonly Lock reading = new();
    private Kept? kept;

    public T Of(string wanted)
    {
        if (kept is { } known && known.Folder == wanted) return known.Value;
        lock (reading)                                              // another thread may be reading ahead
        {
            if (kept?.Folder != wanted) kept = new(wanted, read());
            return kept.Value;
        }
    }
}
