internal sealed class WellheadErrand() : Errand("g4", "GoatBell")
{
    private const string Well = "Props/Wellhead/Well";

    public override Step[] Steps =>
    [
        In("Wellhead", Turn),
        WrongIn("Wellhead", player => player.Use(Well).Answer("Not yet").Enter("Luggage")),
        In("Wellhead", Turn),
        In("Wellhead", Turn),
    ];

    private static void Turn(ErrandPlayer player) => player.Use(Well).Answer("Turn the winch");
}
