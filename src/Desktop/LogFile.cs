using Engine;

namespace Desktop;

/// <summary>Writes the log to the console and to a file in the user's folder; the file of the last run is kept beside it.</summary>
internal sealed class LogFile : IDisposable
{
    private readonly StreamWriter? file;

    public LogFile(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            var path = Path.Combine(folder, "log.txt");
            if (File.Exists(path)) File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true);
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
        file?.Dispose();
    }

    private void Write(LogEntry entry)
    {
        var line = entry.Type == LogType.Info ? entry.Message : $"{entry.Type}: {entry.Message}";
        if (entry.Type == LogType.Info) System.Console.WriteLine(line);
        else System.Console.Error.WriteLine(entry.Type == LogType.Exception ? entry.Stack : line);
        file?.WriteLine(entry.Stack == "" ? line : $"{line}\n{entry.Stack}");
    }
}
