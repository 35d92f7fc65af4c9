using GamePlayEvents;

internal sealed class CthulhuPlan() : GodPlan(LegenderyInfoItemDatabase.BossesType.Cthulhu)
{
    public override int GearChapter => Gear.LastFullChapter;

    public override object? NextTarget() => Nearest<CthulhuCrystal>(crystal => crystal is { isCovered: false, isBroken: false })
        ?? Nearest<CultistNpc>(guard => !guard.isSpawnedEnemy) ?? (object?)Nearest<UseRoomObjectEventTrigger>(tube => !tube.isUsed);

    public override void ShortenClock() => World.Find<Cthulhu>()!.secondsAlive = 25;
}
