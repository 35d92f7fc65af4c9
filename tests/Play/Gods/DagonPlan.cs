using GamePlayEvents;

internal sealed class DagonPlan() : GodPlan(LegenderyInfoItemDatabase.BossesType.Dagon)
{
    public override object? NextTarget() => World.Find<DagonRadioController>() is { isUnlocked: true } radio
        ? radio.Get<UseRoomObjectEventTrigger>()
        : Nearest<DagonCrystal>(crystal => !crystal.isBroken);
}
