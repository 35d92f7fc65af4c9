namespace Desktop;

/// <summary>Asks the system which language the player speaks. The runtime doesn't know: it treats all countries alike.</summary>
internal static class SystemLanguage
{
    private static readonly string[] variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    /// <summary>Returns a code such as "de"; an empty one, or "C", where none is set.</summary>
    public static string Find()
    {
        if (!OperatingSystem.IsLinux()) return Sdl.Language;
        var locale = Array.Find(Array.ConvertAll(variables, Environment.GetEnvironmentVariable), static value => !string.IsNullOrEmpty(value));
        return (locale ?? "").Split('_', '.', '@')[0];
    }
}
