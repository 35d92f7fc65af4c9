/// <summary>How much the random tests do: a little in every run, and much under <c>./test --soak HOURS</c>, which also prints their figures.</summary>
internal static class Soak
{
    public const int Seeds = 6;

    /// <summary>Of all seeds together; 0 in the short run.</summary>
    public static readonly double Hours =
        double.Parse(Environment.GetEnvironmentVariable("TEST_HOURS") ?? "0", System.Globalization.CultureInfo.InvariantCulture);

    public static void Report(string row)
    {
        if (Hours > 0 && Environment.GetEnvironmentVariable("TEST_TABLE") is { } table) File.AppendAllLines($"{table}.{Environment.ProcessId}", [row]);
    }
}
