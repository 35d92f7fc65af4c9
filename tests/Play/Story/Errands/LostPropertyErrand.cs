internal sealed class LostPropertyErrand() : Errand("d3", "Elephant_Gun")
{
    private const string Counter = "Props/LostProperty/Counter";

    public override Step[] Steps =>
    [
        WrongIn("LostProperty", player => player.Use(Counter).Answer("Not mine")),
        In("LostProperty", player => player.Use(Counter).Answer("I shall wait").Wait(4).Fight()),
    ];
}
