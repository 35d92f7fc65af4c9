using System.Collections;

namespace Engine;

/// <summary>Changes something smoothly over a time and ends exactly at the end.</summary>
public static class Tween
{
    /// <param name="change">Gets the share of the time that has passed, 0 to 1; 1 comes exactly once, last.</param>
    public static Routine Run(Component owner, float seconds, Action<float> change, ClockKind clock = ClockKind.Game, Action? end = null) =>
        owner.StartRoutine(Steps(seconds, change, clock, end));

    /// <summary>Rises with the time from 0 to the length, falls back to 0, and so on.</summary>
    public static float PingPong(float time, float length) => length - MathF.Abs(time % (2 * length) - length);

    /// <summary>The same as <see cref="Run"/> as steps, to be awaited inside a routine.</summary>
    public static IEnumerator Steps(float seconds, Action<float> change, ClockKind clock = ClockKind.Game, Action? end = null)
    {
        for (float passed = 0; passed < seconds; passed += Clock.DeltaOn(clock))
        {
            change(passed / seconds);
            yield return null;
        }
        change(1);
        end?.Invoke();
    }
}
