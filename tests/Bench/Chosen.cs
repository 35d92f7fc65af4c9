namespace Bench;

/// <summary>The measures that were named on the command line, or all of them.</summary>
internal static class Chosen
{
    public static string[] names = [];

    public static void Run(string name, Action measure)
    {
        if (names.Length == 0 || names.Contains(name)) measure();
    }
}
