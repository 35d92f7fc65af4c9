namespace Engine;

/// <summary>Several files that belong to one state are replaced as one.</summary>
public static partial class Storage
{
    /// <summary>Names the files that are being replaced. From the moment it is there, the new state counts.</summary>
    private const string Unfinished = "Unfinished.txt";

    private static List<(string Name, string Text)>? gathered;

    /// <summary>
    /// What is written inside is replaced together when it ends: after a crash or a failure at any moment, all files read as the old ones or all
    /// as the new ones. Returns false when it failed, or when the writer says so.
    /// </summary>
    public static bool Together(Func<bool> writes)
    {
        var files = gathered = [];
        try
        {
            if (!writes()) return false;
        }
        finally { gathered = null; }
        try
        {
            Finish();
            files.RemoveAll(file => Read(file.Name) == file.Text);  // each write waits for the disk
            if (files.Count == 0) return true;
            foreach (var (name, text) in files) WriteBeside(name, text);
            WriteBeside(Unfinished, string.Join('\n', files.Select(f => f.Name)));
            Replace(Unfinished);
            Finish();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error(fault.Message);
            return false;
        }
    }

    /// <summary>Ends what a crash or a failure has interrupted; called before the files are read.</summary>
    public static void Recover()
    {
        try { Finish(); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Error(fault.Message); }
    }

    /// <summary>Renames the new files that still wait. Every write begins with this, and fails as long as this fails.</summary>
    private static void Finish()
    {
        string list = Path.Combine(folder, Unfinished);
        if (!File.Exists(list)) return;
        foreach (string name in File.ReadAllLines(list))
            if (IsBelowFolder(name) && File.Exists(PathOf(name) + Beside)) Replace(name);
        File.Delete(list);
    }

    /// <summary>The path that holds a file's text: its own, or the new file beside it while that still waits to be renamed.</summary>
    private static string CurrentFile(string name)
    {
        string file = Path.Combine(folder, name), list = Path.Combine(folder, Unfinished);
        try
        {
            file = PathOf(name);
            return File.Exists(list) && File.Exists(file + Beside) && File.ReadAllLines(list).Contains(name) ? file + Beside : file;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error(fault.Message);
            return file;
        }
    }

    private static bool IsBelowFolder(string name) => !Path.IsPathRooted(name) && !name.Contains("..", StringComparison.Ordinal) && !name.Contains('\0');
}
