/*
 * Sets a world step over 2000 objects whose Frame hook is empty against 2000 direct calls of an
 * empty method, which shows what the engine spends on calling hooks.
 */
using Engine;

namespace Bench;

/// <summary>What a frame costs in which nobody does anything.</summary>
public static class FrameBench
{
    private const int Objects = 2000, WarmUp = 3000, Rounds = 200;

    public static void Run()
    {
        World.Reset();
        // The delegates are made once, beforehand, so the bare side times nothing but the calls.
        Action[] calls = [.. Enumerable.Range(0, Objects).Select(_ => (Action)SceneObject.Make("Idle").Add<Idle>().Rest)];
        var times = Measure.InTurn(WarmUp, Rounds, () => World.Step(1 / 60f), () => { foreach (var call in calls) call(); });
        System.Console.WriteLine($"a frame of {Objects} objects with an empty hook: {Measure.Beside(times[0], times[1], "ms", "bare calls")} (below 0.1 ms)");
        World.Reset();
    }

    private sealed class Idle : Component
    {
        public void Rest() { }

        protected override void Frame() { }
    }
}
