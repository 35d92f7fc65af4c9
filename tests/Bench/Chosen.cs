namespace Bench;

/// <summary>The measures that were named on the command line, or all of them.</summary>
internal static class Chosen
{
    public static string[] names = [];

    private static readonly List<string> all = [];

    public static void Run(string name, Action measure)
    {
        all.Add(name);
        if (names.Length == 0 || names.Contains(name)) measure();
    }

    /// <summary>Called after the last measure. Returns the exit code.</summary>
    public static int End()
    {
        string[] unknown = [.. names.Except(all)];
        if (unknown.Length == 0) return 0;
        System.Console.Error.WriteLine($"There is no {string.Join(", ", unknown)}. There are {string.Join(", ", all)}.");
        return 2;
    }
}
