/// <summary>Writes some values into one line of the log, for debugging.</summary>
public static class DebugHelper
{
    [Established] public static void _(params object?[] args) => Log(args);

    public static void Log(params object?[] args) => Engine.Log.Info(string.Join(" : ", args));
}
