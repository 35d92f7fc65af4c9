namespace Engine;

public enum LogType { Info, Warning, Error, Exception }

public readonly record struct LogEntry(LogType type, string message, string stack);

/// <summary>The global log. Each entry is passed to the listeners; one that throws or logs is not called again for that entry.</summary>
public static class Log
{
    public static event Action<LogEntry> Written = delegate { };
    private static bool handing;

    public static void Info(string message) => Write(LogType.Info, message, "");
    public static void Warning(string message) => Write(LogType.Warning, message, "");
    public static void Error(string message) => Write(LogType.Error, message, Environment.StackTrace);
    public static void Exception(Exception fault) => Write(LogType.Exception, $"{fault.GetType().Name}: {fault.Message}", fault.ToString());

    private static void Write(LogType type, string message, string stack)
    {
        if (handing) return;
        handing = true;
        try
        {
            foreach (var listener in Delegate.EnumerateInvocationList(Written))
                try { listener(new(type, message, stack)); }
                catch (Exception) { /* a log that fails must not take the game with it */ }
        }
        finally { handing = false; }
    }
}
