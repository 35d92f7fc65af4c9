/// <summary>A range of which one value is drawn each time.</summary>
public record struct RangedFloat(float minValue, float maxValue)
{
    public readonly float random => RandomHelper.Float(minValue, maxValue);
}
