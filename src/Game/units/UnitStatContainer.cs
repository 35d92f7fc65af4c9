/// <summary>The view of one stat that weapons, agents and gauges hold.</summary>
public sealed class UnitStatContainer(UnitStatsManager manager, UnitStat statType)
{
    public readonly UnitStat StatType = statType;

    /// <summary>Raised with the clamped total.</summary>
    public event Action<float>? OnChange;

    public float Value => manager.GetStatTotalValue(StatType, unclamped: false);
    [Established] public float ValueUnclamped => manager.GetStatTotalValue(StatType, unclamped: true);
    public float ValueUnmodified => manager.GetStatMainValue(StatType);

    public void Refresh() => OnChange?.Invoke(Value);
}
