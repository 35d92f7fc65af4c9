using System.Diagnostics;

namespace Bench;

/// <summary>Times and medians, which one slow frame does not spoil.</summary>
internal static class Measure
{
    public static double Time(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double Median(double[] times) => times.Order().ElementAt(times.Length / 2);

    /// <summary>Runs things in turn, so that whatever else the machine does slows them all; returns the median of each.</summary>
    public static double[] InTurn(int warmUp, int rounds, params Action[] actions)
    {
        var times = actions.Select(_ => new double[rounds]).ToArray();
        for (int round = -warmUp; round < rounds; round++)
            for (int i = 0; i < actions.Length; i++)
            {
                double time = Time(actions[i]);
                if (round >= 0) times[i][round] = time;
            }
        return [.. times.Select(Median)];
    }

    /// <summary>Reports our figure, that of the bare library for the same work, and their ratio.</summary>
    public static string Beside(double ours, double bare, string unit, string what) => $"{ours:G3} {unit}, {what} {bare:G3} {unit}: {ours / bare:0.00} x";

    /// <summary>Returns the bytes that one run allocates, on average.</summary>
    public static long Garbage(int rounds, Action action)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < rounds; i++) action();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / rounds;
    }
}
