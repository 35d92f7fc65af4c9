/// <summary>Whole percents of a damage type that never arrive.</summary>
public sealed class DamageResist
{
    public DamageType type;
    public int value;
}
