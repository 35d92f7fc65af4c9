/// <summary>An object that can be thrown and then takes effect where it lands.</summary>
public interface IThrowable
{
    /// <summary>Throws it from the hero's hand.</summary>
    /// <param name="direction">A unit vector.</param>
    /// <param name="distance">The distance in units.</param>
    void Throw(Vector2 direction, float distance);

    /// <param name="time">Seconds in the air; 0 uses the default.</param>
    /// <param name="pbHeight">The arc's height in units; 0 uses the default.</param>
    void Throw(Vector2 direction, float distance, Vector2 position, float time, float pbHeight);
}
