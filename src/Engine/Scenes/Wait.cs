using System.Collections;

namespace Engine;

/// <summary>The waits that a routine may yield, besides null (one frame), another routine, or an enumerator.</summary>
public sealed class Wait
{
    internal enum Kind { Frames, Seconds, EndOfFrame, Until }

    internal readonly Kind kind;
    internal readonly float amount;
    internal readonly ClockKind clock;
    internal readonly Func<bool>? condition;

    private Wait(Kind kind, float amount = 0, ClockKind clock = ClockKind.Game, Func<bool>? condition = null)
    {
        this.kind = kind;
        this.amount = amount;
        this.clock = clock;
        this.condition = condition;
    }

    public static readonly Wait EndOfFrame = new(Kind.EndOfFrame);
    public static Wait Frames(int count) => new(Kind.Frames, count);
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);
    public static Wait RealSeconds(float seconds) => new(Kind.Seconds, seconds, ClockKind.Frame);
    public static Wait Until(Func<bool> condition) => new(Kind.Until, condition: condition);

    /// <summary>A routine that waits for this, and then acts.</summary>
    public IEnumerator Then(Action? action)
    {
        yield return this;
        action?.Invoke();
    }
}
