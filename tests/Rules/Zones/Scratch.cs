/*
 * Plans each zone from the content folder with seeds 0 to 999 and sums up what the planner did:
 * rollbacks, room counts, corridors, time taken and door areas whose obligatory room is absent
 * from the plan. The loop over seeds fills counters that start afresh for each zone and end as one
 * line of text. The test closes with Assert.Fail, so the report is read as the failure message.
 */
using ZoneGeneration;
public sealed class Scratch : ZoneContent
{
    [Test]
    public void Count()
    {
        var lines = new List<string>();
        foreach (var zone in Zones)
        {
            int missing = 0, named = 0, rolls = 0, most = 0, rooms = 0, low = 99, high = 0, extra = 0, bent = 0; var example = "";
            var watch = new System.Diagnostics.Stopwatch(); double worst = 0, total = 0; int worstSeed = 0;
            for (int seed = 0; seed < 1000; seed++)
            {
                watch.Restart();
                var plan = ZonePlanner.Plan(zone, seed);
                // Seed 0 counts towards the mean but can't be the worst, since a first call may
                // also pay for JIT compilation.
                double ms = watch.Elapsed.TotalMilliseconds; total += ms; if (ms > worst && seed > 0) (worst, worstSeed) = (ms, seed);
                rolls += plan.rollbackCounter; most = Math.Max(most, plan.rollbackCounter); rooms += plan.rooms.Count; low = Math.Min(low, plan.rooms.Count); high = Math.Max(high, plan.rooms.Count);
                extra += plan.corridors.Count(c => c.isAdditional); bent += plan.corridors.Count(c => c.IsBent);
                foreach (var r in plan.rooms) foreach (var a in r.config.doorAreas.Where(a => a.obligRoom != null)) { named++; if (!plan.IsRoomPlanned(a.obligRoom!)) { missing++; example += $" {seed}:{r}"; } }
            }
            lines.Add($"{zone.name}: named {named}, missing {missing} ({example[..Math.Min(200, example.Length)]}); rollbacks {rolls}, most {most}; rooms {low}-{high}, mean {rooms / 1000f}; added corridors {extra / 1000f}, bent {bent / 1000f}; mean {total / 1000:0.00} ms, worst {worst:0.0} (seed {worstSeed})");
        }
        Assert.Fail(string.Join("\n", lines));
    }
}
