/// <summary>The resistance to a damage type, in whole percents.</summary>
public sealed class DamageResist
{
    public DamageType type;
    public int value;
}
