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
        return Write(files);
    }

    /// <summary>True as soon as the new state counts. An old file that another program still holds is replaced at the next write or start.</summary>
    private static bool Write(List<(string Name, string Text)> files)
    {
        try
        {
            if (files.Find(static file => IsUnread(file.Name)).Name is { } name) throw new IOException($"{name} is not replaced before it has been read");
            Insist(Finish);
            files.RemoveAll(static file => TryLoad(file.Name, out var old) && old == file.Text);      // each write waits for the disk
            if (files.Count == 0) return true;
            foreach (var (file, text) in files) WriteBeside(file, text);
            WriteBeside(Unfinished, string.Join('\n', files.Select(f => f.Name)));
            Insist(static () => Replace(Unfinished));
        }
        catch (Exception fault) when (IsRefusal(fault))
        {
            Log.Error(fault.Message);
            return false;
        }
        foreach (var (file, _) in files) unread.Remove(file);
        Recover();
        return true;
    }

    /// <summary>Ends what a crash or another program has interrupted; called before the files are read.</summary>
    public static void Recover()
    {
        try { Finish(); }
        catch (Exception fault) when (IsRefusal(fault)) { Log.Warning(fault.Message); }
    }

    /// <summary>Renames the new files that still wait. Every write begins with this, and fails as long as this fails.</summary>
    private static void Finish()
    {
        string list = Path.Combine(folder, Unfinished);
        if (!File.Exists(list)) return;
        foreach (string name in ReadWaiting(list))
            if (IsBelowFolder(name) && IsThere(new(PathOf(name) + Beside))) Replace(name);
        File.Delete(list);
    }

    /// <summary>The path that holds a file's text: its own, or the new file beside it while that still waits to be renamed.</summary>
    private static string CurrentFile(string name)
    {
        string file = PathOf(name), list = Path.Combine(folder, Unfinished);
        return File.Exists(list) && File.Exists(file + Beside) && ReadWaiting(list).Contains(name) ? file + Beside : file;
    }

    /// <summary>A link or a huge file is no list of ours, and would fill the memory.</summary>
    private static string[] ReadWaiting(string list) =>
        new FileInfo(list) is { LinkTarget: null, Length: <= MostBytes } ? File.ReadAllLines(list) : [];

    private static bool IsBelowFolder(string name) => !Path.IsPathRooted(name) && !name.Contains("..", StringComparison.Ordinal) && !name.Contains('\0');
}
