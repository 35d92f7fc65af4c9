internal sealed class AzathothPlan() : GodPlan(LegenderyInfoItemDatabase.BossesType.Azatoth)
{
    public override object? NextTarget() => World.Find<AzhathotEnemySpawner>()!.lastPiper;

    public override void ShortenClock() => World.Find<Azhathot>()!.secondsAlive = 12;
}
