/// <summary>Flies when somebody throws it, and does there what it does.</summary>
public interface IThrowable
{
    /// <summary>From the hero's hand.</summary>
    /// <param name="direction">Of length 1.</param>
    /// <param name="distance">Units.</param>
    void Throw(Vector2 direction, float distance);

    /// <param name="time">Seconds in the air; 0 for the usual ones.</param>
    /// <param name="pbHeight">Units that the arc rises; 0 for the usual ones.</param>
    void Throw(Vector2 direction, float distance, Vector2 position, float time, float pbHeight);
}
