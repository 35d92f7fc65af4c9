/// <summary>A roll at drawn intervals that breaks off a chase, a stance or a volley.</summary>
/// <param name="interval">Seconds between two rolls.</param>
/// <param name="chance">Percents.</param>
public sealed class Interruption(RangedFloat interval, int chance)
{
    private float timePassed, nextInterruptTime;

    public void Restart() => Postpone(GetInterruptTime());

    /// <summary>The next roll comes in so many seconds.</summary>
    public void Postpone(float seconds)
    {
        timePassed = 0;
        nextInterruptTime = seconds;
    }

    /// <summary>Advances the timer by one frame; true when it has run out and the roll succeeds.</summary>
    public bool CheckInterrupt()
    {
        timePassed += Clock.delta;
        if (timePassed < nextInterruptTime) return false;
        Restart();
        return RandomHelper.Dice(chance);
    }

    private float GetInterruptTime() => interval.random;
}
