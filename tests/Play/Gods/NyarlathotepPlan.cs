internal sealed class NyarlathotepPlan() : GodPlan(LegenderyInfoItemDatabase.BossesType.Nyarlothotep)
{
    public override bool HasClock => false;

    public override object? NextTarget() => Nearest<NyarlothotepAltar>(lantern => lantern is { isCovered: false, isBroken: false });
}
