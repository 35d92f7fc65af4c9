using Engine;

namespace Desktop;

/// <summary>Writes the log to the console and to a file in the user's folder; the file of the last run is kept beside it.</summary>
internal sealed class LogFile : IDisposable
{
    private readonly StreamWriter? file;
    private readonly Lock writing = new();                          // the files are checked on another thread
    private readonly Func<bool> isShown;

    /// <param name="isShown">While it is false, only the file is written.</param>
    public LogFile(string folder, Func<bool> isShown)
    {
        this.isShown = isShown;
        try
        {
            Directory.CreateDirectory(folder);
            var path = Path.Combine(folder, "log.txt");
            if (File.Exists(path)) File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true);
            File.Delete(path);                                      // a link that leads to no file yet would let the log make one there
            file = new StreamWriter(path) { AutoFlush = true };
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            System.Console.Error.WriteLine($"The log can't be written to {folder}: {fault.Message}");
        }
        Log.Written += Write;
        AppDomain.CurrentDomain.UnhandledException += (_, last) => { if (last.ExceptionObject is Exception fault) Log.Exception(fault); };
    }

    public void Dispose()
    {
        Log.Written -= Write;
        try { file?.Dispose(); }
        catch (IOException) { /* the disk is full, and the console has told all */ }
    }

    private void Write(LogEntry entry)
    {
        var line = entry.type == LogType.Info ? entry.message : $"{entry.type}: {entry.message}";
        if (isShown())
        {
            if (entry.type == LogType.Info) System.Console.WriteLine(line);
            else System.Console.Error.WriteLine(entry.type == LogType.Exception ? entry.stack : line);
        }
        lock (writing) file?.WriteLine(entry.stack == "" ? line : $"{line}\n{entry.stack}");       // last, because it fails on a full disk
    }
}
