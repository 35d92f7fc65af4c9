using GamePlayEvents;

internal sealed class DagonPlan() : GodPlan(LegenderyInfoItemDatabase.BossesType.Dagon)
{
    public override int GearChapter => Gear.LastFullChapter;

    public override object? NextTarget() => World.Find<DagonRadioController>() is { isUnlocked: true } radio
        ? radio.Get<UseRoomObjectEventTrigger>()
        : Nearest<DagonCrystal>(crystal => crystal is { isCovered: false, isBroken: false });
}
