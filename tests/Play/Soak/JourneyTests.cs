using System.Diagnostics;
using NUnit.Framework.Internal;

/// <summary>Whatever a player does between two loads, he loses nothing that was saved, gets nothing twice, and can go on.</summary>
public sealed class JourneyTests
{
    private const int ShortJourney = 40, LongJourney = 200, StepsInAnHour = 3000;
    private const int MostSecondsToShorten = 60;

    private sealed record Outcome(List<Journey.Deed> Deeds, string Diary, int Loads, string? Fault);

    /// <summary>The long run makes one journey after another.</summary>
    [Test]
    public void Random_play_of_whole_stories_loses_and_doubles_nothing([Range(1, Soak.Seeds)] int seed)
    {
        int length = Soak.Hours > 0 ? LongJourney : ShortJourney, steps = 0, loads = 0;
        for (int journey = seed; steps == 0 || steps < Soak.Hours * StepsInAnHour / Soak.Seeds; journey += Soak.Seeds)
        {
            var chance = new RandomStream(journey);
            var outcome = Play(journey, player =>
            {
                while (player.Deeds.Count < length) player.GoOn(chance);
            });
            if (outcome.Fault != null) Assert.Fail($"Seed {journey}: {Shorten(journey, outcome)}");
            steps += outcome.Deeds.Count;
            loads += outcome.Loads;
        }
        Soak.Report($"Stories {seed}  {steps} steps, {loads} loads");
    }

    private static Outcome Play(int seed, Action<Journey> play)
    {
        using var apart = new TestExecutionContext.IsolatedContext();   // or each failed replay would fail the test again
        using var journey = new Journey(seed);
        string? fault = null;
        try { play(journey); }
        catch (Exception thrown) { fault = $"{thrown.Message}\n{thrown.StackTrace}"; }
        return new(journey.Deeds, string.Join('\n', journey.Diary), journey.Loads, fault);
    }

    /// <summary>Leaves out ever smaller parts of the way while it still ends in a fault, which may become another one.</summary>
    private static string Shorten(int seed, Outcome outcome)
    {
        var watch = Stopwatch.StartNew();
        for (int part = outcome.Deeds.Count / 2; part > 0; part /= 2)
            for (int from = outcome.Deeds.Count - 1 - part; from >= 0 && watch.Elapsed.TotalSeconds < MostSecondsToShorten; from -= part)
            {
                List<Journey.Deed> rest = [.. outcome.Deeds.Take(from), .. outcome.Deeds.Skip(from + part)];
                var shorter = Play(seed, player => rest.ForEach(player.Do));
                if (shorter.Fault != null) outcome = shorter;
            }
        return $"{outcome.Fault}\nafter {outcome.Deeds.Count} steps:\n{outcome.Diary}";
    }
}
