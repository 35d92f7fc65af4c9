internal sealed class IcehouseErrand() : Errand("p3", "CrackedFlute")
{
    public override Step[] Steps => [In("Icehouse", player => player.Use("Props/Icehouse/Penguin"))];
}
