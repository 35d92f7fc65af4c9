namespace Engine;

/// <summary>Several files that belong to one state are replaced as one.</summary>
public static partial class Storage
{
    /// <summary>Names the files that are being replaced. From the moment it is there, the new state counts.</summary>
    private const string Unfinished = "Unfinished.txt";

    private static List<(string Name, string Text)>? gathered;

    /// <summary>
    /// What is written inside is replaced together when it ends: a crash at any moment leaves all of the old files or all of the new ones.
    /// False when it failed, or when the writer says so; then all old files are there.
    /// </summary>
    public static bool Together(Func<bool> writes)
    {
        var files = gathered = [];
        try
        {
            if (!writes()) return false;
        }
        finally { gathered = null; }
        files.RemoveAll(file => Read(file.Name) == file.Text);      // each write waits for the disk
        if (files.Count == 0) return true;
        try
        {
            foreach (var (name, text) in files) WriteBeside(name, text);
            WriteBeside(Unfinished, string.Join('\n', files.Select(f => f.Name)));
            Replace(Unfinished);
            Finish();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Exception(fault);
            Forget();
            return false;
        }
    }

    /// <summary>Ends what a crash has interrupted; called before the files are read.</summary>
    public static void Recover()
    {
        try
        {
            if (Exists(Unfinished)) Finish();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Exception(fault); }
    }

    private static void Finish()
    {
        var names = File.ReadAllLines(Path.Combine(Folder, Unfinished));
        foreach (var file in Directory.GetFiles(Folder, "*" + Beside, SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(Folder, file)[..^Beside.Length].Replace('\\', '/');
            if (names.Contains(name)) Replace(name);
        }
        File.Delete(Path.Combine(Folder, Unfinished));
    }

    /// <summary>The files beside are about to be written anew: they must not count any more.</summary>
    private static void Forget()
    {
        try { File.Delete(Path.Combine(Folder, Unfinished)); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Exception(fault); }
    }
}
