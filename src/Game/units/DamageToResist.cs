public static class DamageToResist
{
    public static UnitStat GetUnitResistStat(DamageType type) =>
        type is >= DamageType.Physical and <= DamageType.Ice ? UnitStat.PhysicalResist + (int)type : UnitStat.None;
}
