/// <summary>A range of real numbers.</summary>
public record struct MinMaxHelperF(float min, float max)
{
    /// <summary>Draws from the common stream, so that it changes nothing in a zone that is being built.</summary>
    public readonly float Draw() => GameRandom.common.Float(min, max);
}
