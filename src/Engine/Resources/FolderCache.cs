namespace Engine;

/// <summary>Keeps what was read from a folder of the game's own files for the life of the process, or until another folder is asked for.</summary>
public sealed class FolderCache<T>(Func<T> read) where T : class
{
    private string? folder;
    private T? value;

    public T Of(string wanted)
    {
        if (value != null && folder == wanted) return value;
        value = read();
        folder = wanted;
        return value;
    }
}
